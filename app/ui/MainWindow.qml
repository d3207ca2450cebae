import QtQuick

Window {
    width: 1366
    height: 768
    visible: true
    title: "Tavello"
}
