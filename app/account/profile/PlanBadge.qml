import QtQuick
import Tavello

/// The plan of the institution that somebody administers.
Rectangle {
    id: badge

    property string planCode
    property string institution

    readonly property var colors: ({
        MW_OP: ["#6A1B9A", "#F3E5F5"],
        MW1: ["#1565C0", "#E3F2FD"],
        MW2: ["#5E35B1", "#EDE7F6"],
        MW3: ["#EF6C00", "#FFF3E0"],
        MW4: ["#9A7B00", "#FFF8E1"]
    }[planCode] ?? ["#546E7A", "#ECEFF1"])
    readonly property string planName: PlatformPlanCatalogue.names[planCode] ?? planCode

    implicitWidth: row.width + 24
    implicitHeight: row.height + 10
    radius: height / 2
    color: colors[1]

    Row {
        id: row
        anchors.centerIn: parent
        spacing: 6

        SvgIcon {
            anchors.verticalCenter: parent.verticalCenter
            size: 13
            name: badge.planCode === "MW_OP" ? "shield-check" : "building-2"
            color: badge.colors[0]
        }
        Label {
            text: badge.planCode ? badge.planName : qsTr("Sin plan")
            size: 12
            weight: Font.Bold
            color: badge.colors[0]
        }
    }
    ToolTip {
        text: badge.institution
    }
}
