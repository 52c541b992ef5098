# Read by CPack for each package: where the installed parts lie in it.
set(build ${CPACK_BUILD_SOURCE_DIRS})
list(GET build 1 build)
if(CPACK_GENERATOR STREQUAL "DEB")
    set(CPACK_PACKAGING_INSTALL_PREFIX /)
    set(CPACK_INSTALL_CMAKE_PROJECTS
        "${build};Tessaline;program;/opt/tessaline-video" "${build};Tessaline;desktop;/usr")
else()
    set(CPACK_INSTALL_CMAKE_PROJECTS "${build};Tessaline;program;/")
endif()
