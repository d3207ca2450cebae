import QtQuick
import Tavello

/// Disables the control in it while the institution's plan doesn't allow its action, and says why.
Item {
    id: gated

    required property int action
    readonly property bool allowed: gate.decision.granted
    default property alias control: place.data

    implicitWidth: place.childrenRect.width
    implicitHeight: place.childrenRect.height

    PermissionGate {
        id: gate
        action: gated.action
    }
    Item {
        id: place
        anchors.fill: parent
        enabled: gated.allowed
    }
    ToolTip {
        text: gated.allowed ? "" : PlanDialogs.message(gate.decision)
    }
}
