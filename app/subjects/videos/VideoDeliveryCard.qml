import QtQuick
import Tavello

/// How much of the video that its plan includes an institution has used this month.
Card {
    id: card

    property alias institutionId: usage.institutionId
    /// Whether it offers the plans when the month runs short.
    property bool offersPlans: false

    readonly property color tone: usage.percent >= 100 ? Theme.errorColor : usage.percent >= 80 ? Theme.warningColor : Theme.successColor

    width: parent?.width ?? 0
    spacing: 12

    VideoDeliveryState {
        id: usage
    }
    Item {
        width: parent.width
        height: refresh.height

        Label {
            anchors.verticalCenter: parent.verticalCenter
            text: usage.reading.loaded ? qsTr("Entrega de video · %1").arg(usage.monthName) : qsTr("Entrega de video · este mes")
            size: 16
            weight: Font.Bold
        }
        IconButton {
            id: refresh
            anchors.right: parent.right
            size: 32
            icon.name: "refresh-cw"
            text: qsTr("Actualizar")
            waiting: usage.reading.busy
            onClicked: usage.load()
        }
    }
    LoadFailureNotice {
        id: failure
        title: qsTr("No se pudo leer el consumo.")
        reading: usage.reading
        onRetryRequested: usage.load()
    }
    Label {
        visible: !usage.reading.loaded && usage.reading.failure !== "" && !failure.visible
        text: "—"
        color: Theme.mutedTextColor
    }
    Column {
        width: parent.width
        visible: usage.reading.loaded
        spacing: 12

        Row {
            spacing: 8

            Label { id: used; text: usage.usedText; size: 22; weight: Font.Bold }
            Label { anchors.baseline: used.baseline; text: usage.includedText; color: Theme.mutedTextColor }
        }
        ProgressBar {
            width: parent.width
            visible: usage.capped
            value: Math.min(1, usage.percent / 100)
            accent: card.tone
        }
        Label {
            text: qsTr("Proyección a fin de mes: %1 · Mes anterior: %2").arg(usage.projectionText).arg(usage.previousText)
            size: 13
            color: Theme.mutedTextColor
        }
        BarChart {
            width: parent.width
            height: 90
            visible: usage.daily.length > 0
            compact: true
            labels: usage.days
            values: usage.daily.map((gigabytes, day) => day < usage.daysElapsed ? gigabytes : null)
            format: value => qsTr("%1 GB").arg(value.toLocaleString(Qt.locale(AppLocaleController.localeName), "f", 2))
        }
        Notice {
            visible: text !== ""
            kind: Notice.Warning
            text: usage.warning

            Button {
                visible: card.offersPlans && usage.percent >= 80
                kind: Button.Text
                size: 12
                text: qsTr("Ver planes")
                onClicked: ShellNavigation.requestSection("org_tvlo_plans")
            }
        }
        Label {
            width: parent.width
            text: usage.measuredText
            size: 12
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
    }
}
