import QtQuick
import Tavello

/// Keeps the control in it from adding more than the institution's plan allows: its action goes through `run()`.
Item {
    property alias limit: gate.limit
    default property alias control: place.data

    function run(action: var) {
        PlanDialogs.addWithin(limit, action);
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
        text: gate.reached ? qsTr("Llegaste al límite de tu plan.") : ""
    }
}
