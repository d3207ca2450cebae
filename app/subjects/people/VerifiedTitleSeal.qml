import QtQuick
import Tavello

/// Stands beside a title that the platform has checked.
VerifiedSeal {
    property real size: 14

    implicitWidth: size
    implicitHeight: size
    color: Theme.light ? "black" : "white"
    checkColor: Theme.light ? "white" : "black"
    Accessible.role: Accessible.Graphic
    Accessible.name: tip.text

    ToolTip {
        id: tip
        text: qsTr("Título verificado por Tavello")
    }
}
