import QtQuick
import QtQuick.Templates as T
import Tavello

T.MenuSeparator {
    implicitWidth: 100
    implicitHeight: visible ? 13 : 0
    horizontalPadding: 8
    verticalPadding: 6

    contentItem: Divider {}
}
