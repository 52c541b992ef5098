# What is installed, and the packages that tools/release makes of it: an archive with the folders "bin" and "Resources",
# which the program's own updater installs, and a Debian package, which lies in /opt and adds what a desktop looks for.

set(resources ${PROJECT_SOURCE_DIR}/resources)
install(TARGETS tessaline-video DESTINATION bin COMPONENT program)
foreach(resource IN LISTS resource_files)
    if(IS_DIRECTORY ${resources}/${resource})
        install(DIRECTORY ${resources}/${resource} DESTINATION Resources COMPONENT program)
    elseif(resource MATCHES "\\.sh$")
        install(PROGRAMS ${resources}/${resource} DESTINATION Resources COMPONENT program)
    else()
        install(FILES ${resources}/${resource} DESTINATION Resources COMPONENT program)
    endif()
endforeach()
install(DIRECTORY ${resources}/fonts/ DESTINATION Resources COMPONENT program)
install(DIRECTORY ${CMAKE_BINARY_DIR}/Resources/ DESTINATION Resources COMPONENT program
    FILES_MATCHING PATTERN "*.qm" PATTERN "DoulosSILR.ttf" PATTERN "webhelp" EXCLUDE)

file(CREATE_LINK /opt/tessaline-video/bin/tessaline-video ${CMAKE_BINARY_DIR}/command SYMBOLIC)
install(FILES ${CMAKE_BINARY_DIR}/command DESTINATION bin COMPONENT desktop RENAME tessaline-video)
install(FILES ${resources}/desktop/tessaline-video.desktop DESTINATION share/applications COMPONENT desktop)
install(FILES ${resources}/images/tessaline-video.png DESTINATION share/icons/hicolor/256x256/apps COMPONENT desktop)

# The address that users write to is the maintainer's, too.
file(STRINGS ${resources}/OnlineServices.ini email REGEX "^email=.")
string(REGEX REPLACE "^email=(.+)" " <\\1>" email "${email}")
set(CPACK_PACKAGE_CONTACT "Quorvel Software${email}")

# Packages run only on the system that they are made on, such as "debian13" or "ubuntu24.04". As a part of the Debian
# package's version, it lets that of the next system take the place of the old one.
cmake_host_system_information(RESULT system QUERY DISTRIB_ID DISTRIB_VERSION_ID)
list(JOIN system "" system)
set(CPACK_DEBIAN_PACKAGE_VERSION ${PROJECT_VERSION}+${system})

string(TIMESTAMP date "%a, %d %b %Y %H:%M:%S +0000" UTC)
file(WRITE ${CMAKE_BINARY_DIR}/changelog "tessaline-video (${CPACK_DEBIAN_PACKAGE_VERSION}) stable; urgency=medium\n\n"
    "  * Version ${PROJECT_VERSION}.\n\n -- ${CPACK_PACKAGE_CONTACT}  ${date}\n")
configure_file(${resources}/desktop/tessaline-video.1 ${CMAKE_BINARY_DIR}/tessaline-video.1 COPYONLY)
execute_process(COMMAND gzip -9nf changelog tessaline-video.1 WORKING_DIRECTORY ${CMAKE_BINARY_DIR})
install(FILES ${CMAKE_BINARY_DIR}/changelog.gz DESTINATION share/doc/tessaline-video COMPONENT desktop)
install(FILES ${CMAKE_BINARY_DIR}/tessaline-video.1.gz DESTINATION share/man/man1 COMPONENT desktop)

set(CPACK_GENERATOR TXZ DEB)
set(CPACK_PACKAGE_VERSION ${PROJECT_VERSION})
set(CPACK_PACKAGE_VENDOR "Quorvel Software")
set(CPACK_PACKAGE_DESCRIPTION_SUMMARY "analysis of the singing and speaking voice")
set(CPACK_PACKAGE_DESCRIPTION "Records, opens sound and video files, and shows waveform, spectrogram,
spectrum, pitch, overtones and vowels of a voice on one time axis.
It plays and edits the sound, and makes tones to sing to.")
set(CPACK_PACKAGE_FILE_NAME tessaline-video-${PROJECT_VERSION}-${system})
set(CPACK_INCLUDE_TOPLEVEL_DIRECTORY OFF)
set(CPACK_STRIP_FILES ON)
set(CPACK_PROJECT_CONFIG_FILE ${PROJECT_SOURCE_DIR}/cmake/PackageFolders.cmake)
set(CPACK_DEBIAN_PACKAGE_NAME tessaline-video)
set(CPACK_DEBIAN_FILE_NAME DEB-DEFAULT)
set(CPACK_DEBIAN_PACKAGE_SECTION sound)
set(CPACK_DEBIAN_PACKAGE_SHLIBDEPS ON)
# Programs and files that it looks for while it runs.
set(CPACK_DEBIAN_PACKAGE_DEPENDS "ffmpeg, curl, ca-certificates, pkexec, xdg-utils, xz-utils, fonts-sil-doulos, libgl1-mesa-dri, libasound2-plugins")
set(CPACK_DEBIAN_PACKAGE_CONTROL_EXTRA ${resources}/desktop/prerm)
include(CPack)
