# What every target of the project shares, and the shape of a test.

add_library(project_flags INTERFACE)
target_compile_options(project_flags INTERFACE -Wall -Wextra -Wshadow)
# The compiler cache sees through precompiled headers only with this.
target_compile_options(project_flags INTERFACE -fpch-preprocess)
if(TESSALINE_SANITIZE)
    target_compile_options(project_flags INTERFACE -fsanitize=address,undefined -fno-omit-frame-pointer)
    target_link_options(project_flags INTERFACE -fsanitize=address,undefined)
elseif(TESSALINE_TSAN)
    target_compile_options(project_flags INTERFACE -fsanitize=thread)
    target_link_options(project_flags INTERFACE -fsanitize=thread)
endif()

# The folders of a library, each of which lists its own sources.
set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS cmake/FolderOrder.txt)
function(add_topic_folders)
    file(STRINGS ${PROJECT_SOURCE_DIR}/cmake/FolderOrder.txt folders REGEX "^[a-z]")
    foreach(folder IN LISTS folders)
        if(EXISTS ${CMAKE_CURRENT_SOURCE_DIR}/${folder})
            add_subdirectory(${folder})
        endif()
    endforeach()
endfunction()

# All tests that need nothing but the engine.
add_custom_target(engine_tests)

# tessaline_test(NAME SOURCES… [LIBS target…] [AUDIO] [JACK] [SCREEN] [LABELS label…])
#   One QTest program. AUDIO: takes the sound server for itself. JACK: uses a JACK server. SCREEN: opens windows.
function(tessaline_test name)
    cmake_parse_arguments(arg "AUDIO;JACK;SCREEN" "" "SOURCES;LIBS;LABELS" ${ARGN})
    add_executable(${name} ${arg_SOURCES} ${arg_UNPARSED_ARGUMENTS})
    if(TESSALINE_SANITIZE)
        target_sources(${name} PRIVATE ${PROJECT_SOURCE_DIR}/tests/support/KeepLibraries.cpp)
    endif()
    target_link_libraries(${name} PRIVATE project_flags engine ${arg_LIBS} Qt5::Test)
    target_include_directories(${name} PRIVATE ${PROJECT_SOURCE_DIR}/tests)
    set_target_properties(${name} PROPERTIES RUNTIME_OUTPUT_DIRECTORY ${CMAKE_BINARY_DIR}/tests)
    target_compile_definitions(${name} PRIVATE
        TEST_DATA_DIR="${PROJECT_SOURCE_DIR}/tests/data" RESOURCE_DIR="${PROJECT_SOURCE_DIR}/resources")
    add_test(NAME ${name} COMMAND ${name})
    if(NOT arg_LIBS)
        list(APPEND arg_LABELS engine)
        add_dependencies(engine_tests ${name})
    endif()
    set_tests_properties(${name} PROPERTIES TIMEOUT 300 LABELS "${arg_LABELS}")
    set(locks)
    set(environment)
    if(arg_AUDIO)
        list(APPEND locks audio)
    else()
        # What they play would be heard by tests that listen.
        list(APPEND environment PULSE_SERVER=none)
    endif()
    if(arg_JACK)
        # Clients of equal names hinder each other while they connect, even to different servers.
        list(APPEND locks jack)
    else()
        list(APPEND environment JACK_DEFAULT_SERVER=none)
    endif()
    if(arg_SCREEN)
        # Windows of two tests would cover each other.
        list(APPEND locks screen)
    else()
        list(APPEND environment QT_QPA_PLATFORM=offscreen)
    endif()
    set_tests_properties(${name} PROPERTIES RESOURCE_LOCK "${locks}" ENVIRONMENT "${environment}")
endfunction()
