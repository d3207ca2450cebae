import QtQuick
import QtQuick.Templates as T
import Tavello

T.MenuSeparator {
    implicitWidth: 100
    implicitHeight: 13
    horizontalPadding: 8
    verticalPadding: 6

    contentItem: Divider {}
}
