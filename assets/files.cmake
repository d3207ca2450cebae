# What the program carries in its resources.
set(ASSETS ${CMAKE_CURRENT_LIST_DIR})
set(NODE_MODULES ${ASSETS}/node_modules)
set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS ${ASSETS}/package-lock.json ${ASSETS}/icons/names.txt)
if(${ASSETS}/package-lock.json IS_NEWER_THAN ${NODE_MODULES}/.package-lock.json)
    execute_process(COMMAND npm ci --ignore-scripts --no-audit --no-fund --loglevel=error
        WORKING_DIRECTORY ${ASSETS} OUTPUT_QUIET COMMAND_ERROR_IS_FATAL ANY)
endif()

qt_add_resources(app service PREFIX / BASE ${ASSETS} FILES ${ASSETS}/service.ini)

file(STRINGS ${ASSETS}/icons/names.txt ICONS)
list(TRANSFORM ICONS REPLACE "(.+)" "${NODE_MODULES}/lucide-static/icons/\\1.svg")
qt_add_resources(app icons PREFIX /icons BASE ${NODE_MODULES}/lucide-static/icons FILES ${ICONS})

# Carried along, so that texts have the same shape and width on every computer. The weights that the program uses.
set(FONTS /usr/share/fonts/opentype/inter)
set(INTER Regular Italic Medium SemiBold Bold BoldItalic ExtraBold)
list(TRANSFORM INTER REPLACE "(.+)" "${FONTS}/Inter-\\1.otf")
qt_add_resources(app fonts PREFIX /fonts BASE ${FONTS} FILES ${INTER} OPTIONS --no-compress)

# What web pages can load.
qt_add_resources(app pages PREFIX /pages BASE ${ASSETS}/pages
    FILES ${ASSETS}/pages/bridge.js ${ASSETS}/pages/browser-return.html ${ASSETS}/pages/captcha.html ${ASSETS}/pages/sample.html
        ${ASSETS}/pages/sample.js)
qt_add_resources(app hls PREFIX /pages BASE ${NODE_MODULES}/hls.js/dist FILES ${NODE_MODULES}/hls.js/dist/hls.min.js)
qt_add_resources(app quill PREFIX /pages BASE ${NODE_MODULES}/quill/dist
    FILES ${NODE_MODULES}/quill/dist/quill.js ${NODE_MODULES}/quill/dist/quill.snow.css)

# The player's page, as one document.
set(PLAYER_PAGE ${PROJECT_SOURCE_DIR}/app/player/page)
set(PLAYER_DOCUMENT ${CMAKE_CURRENT_BINARY_DIR}/player/player.html)
file(GLOB_RECURSE PLAYER_FILES CONFIGURE_DEPENDS ${PLAYER_PAGE}/*)
add_custom_command(OUTPUT ${PLAYER_DOCUMENT} DEPENDS ${PLAYER_FILES} ${ASSETS}/package-lock.json
    COMMAND node ${PLAYER_PAGE}/pack.js ${NODE_MODULES} ${PLAYER_DOCUMENT})
qt_add_resources(app player_document PREFIX /pages BASE ${CMAKE_CURRENT_BINARY_DIR} FILES ${PLAYER_DOCUMENT})

# Small pages with one video each.
file(GLOB VIDEO_PAGES CONFIGURE_DEPENDS ${PROJECT_SOURCE_DIR}/app/player/media/pages/*)
qt_add_resources(app video_pages PREFIX /pages/media BASE ${PROJECT_SOURCE_DIR}/app/player/media/pages FILES ${VIDEO_PAGES})
file(GLOB FORUM_PAGES CONFIGURE_DEPENDS ${PROJECT_SOURCE_DIR}/app/forums/thread/pages/*)
qt_add_resources(app forum_pages PREFIX /pages/forum BASE ${PROJECT_SOURCE_DIR}/app/forums/thread/pages FILES ${FORUM_PAGES})
