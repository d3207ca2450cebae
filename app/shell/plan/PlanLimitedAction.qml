import QtQuick
import Tavello

/// Keeps the control in it from adding more than the institution's plan allows: its action goes through `run()`.
Item {
    id: limited

    property alias limit: gate.limit
    readonly property bool allowed: !gate.reached
    default property alias control: place.data

    function run(action: var) {
        if (allowed)
            action();
        else
            PlanDialogs.showLimit(limit);
    }

    implicitWidth: place.childrenRect.width
    implicitHeight: place.childrenRect.height

    PlanLimitGate {
        id: gate
        limit: ""
    }
    Item {
        id: place
        anchors.fill: parent
    }
    ToolTip {
        text: limited.allowed ? "" : qsTr("Llegaste al límite de tu plan.")
    }
}
