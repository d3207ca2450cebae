pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// How much video each institution's students were sent this month, against what its plan includes.
Page {
    id: page

    function age(time: var): string {
        return isNaN(time.getTime()) ? qsTr("nunca") : PastTime.ago(time).toLowerCase();
    }

    title: qsTr("Entrega de video")
    subtitle: qsTr("Video entregado a los alumnos de cada institución en el mes (UTC), contra lo incluido en su plan. Se mide cada 5 minutos desde los logs de Bunny.")
    reading: report.reading
    failureTitle: qsTr("No se pudo leer el consumo.")
    actions: Button {
        kind: Button.Outlined
        icon.name: "refresh-cw"
        text: qsTr("Actualizar")
        busy: report.reading.busy
        onClicked: report.load()
    }
    onRetryRequested: report.load()

    VideoDeliveryReportState {
        id: report
    }
    StatTiles {
        StatTile {
            iconName: "video"
            label: qsTr("Entregado en %1").arg(report.monthText)
            value: report.totalText
            caption: qsTr("Proyección: %1").arg(report.projectionText)
        }
        StatTile {
            iconName: "dollar-sign"
            label: qsTr("Costo de entrega estimado")
            value: report.costText
            caption: qsTr("Bunny Volume, US$ 0,005 por GB")
        }
        StatTile {
            iconName: "eye"
            label: qsTr("Sin atribuir")
            value: report.unattributedText
            caption: qsTr("Firmas sin institución (vista previa, pruebas)")
        }
    }
    EmptyState {
        visible: report.reading.loaded && report.empty
        iconName: "video"
        title: qsTr("Todavía no se entregó video este mes")
    }
    DataTable {
        width: parent.width
        visible: !report.empty
        model: report.institutions
        opens: () => false

        TextColumn { title: qsTr("Institución"); strong: true; text: row => row.name }
        TextColumn { title: qsTr("Plan"); width: 120; text: row => (PlatformPlanCatalogue.names[row.planCode] ?? row.planCode) || qsTr("Sin plan") }
        NumberColumn { title: qsTr("Entregado"); width: 100; text: row => row.usedText }
        NumberColumn { title: qsTr("Incluido"); width: 90; text: row => row.includedText }
        BadgeColumn {
            title: qsTr("Uso")
            width: 80
            text: row => row.percentText
            tone: row => row.percent >= 100 ? Theme.errorColor : row.percent >= 80 ? Theme.warningColor : Theme.mutedTextColor
        }
        NumberColumn { title: qsTr("Proyección"); width: 150; text: row => row.projectionText }
        NumberColumn { title: qsTr("Costo"); width: 90; text: row => row.costText }
    }
    Label {
        topPadding: 16
        text: qsTr("Medidor por pull zone")
        size: 16
        weight: Font.Bold
        Accessible.role: Accessible.Heading
    }
    Label {
        width: parent.width
        visible: report.meters.length === 0
        text: qsTr("Todavía no corrió: la primera lectura aparece a los pocos minutos de que un alumno mire un video.")
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Repeater {
        model: report.meters

        Row {
            id: meter

            required property deliveryMeter modelData
            readonly property color tone: modelData.error ? Theme.errorTextColor : Theme.mutedTextColor

            width: parent?.width ?? 0
            spacing: 8

            SvgIcon {
                size: 16
                name: meter.modelData.error ? "alert-triangle" : "check"
                color: meter.tone
            }
            Label {
                width: parent.width - 24
                text: qsTr("Zona %1 · última corrida %2 · contado hasta %3").arg(meter.modelData.zone).arg(page.age(meter.modelData.lastRun)).arg(page.age(meter.modelData.countedUntil))
                    + (meter.modelData.error ? " · " + qsTr("error: %1").arg(meter.modelData.error) : "")
                size: 13
                color: meter.tone
                wrapMode: Text.Wrap
            }
        }
    }
}
