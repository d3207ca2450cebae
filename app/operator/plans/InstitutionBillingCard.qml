import QtQuick
import Tavello
import Tavello.Operator

/// How an institution pays for its plan.
Card {
    id: card

    property string institutionId
    /// What is paid for: with another plan it is read again.
    property string planCode
    readonly property bool unsaved: billing.unsaved
    readonly property bool saving: billing.saving.busy
    /// It hasn't been paid for too long.
    readonly property bool suspended: billing.suspensionText !== ""
    readonly property alias paidPlan: billing.paidPlan
    /// A payment is to be noted: the keyboard goes to its day as soon as that is there.
    property bool paying: false
    readonly property int thisYear: new Date().getFullYear()

    title: qsTr("Facturación del plan")
    onPlanCodeChanged: {
        if (billing.reading.loaded)
            billing.load();
    }

    InstitutionBillingState {
        id: billing
        institutionId: card.institutionId
        onSaved: text => SnackBars.show(text, SnackBars.Success)
        onSuspends: Dialogs.ask(card, {
            title: qsTr("Suspender la institución"),
            text: qsTr("Pasaron más de 7 días desde esa fecha: la institución se suspende apenas la guardes."),
            acceptText: qsTr("Guardar y suspender"),
            danger: true,
            progress: Qt.binding(() => billing.saving)
        }, () => billing.save(true))
    }
    LoadFailureNotice {
        title: qsTr("No se pudo leer la facturación")
        reading: billing.reading
        onRetryRequested: billing.load()
    }
    SkeletonLine {
        visible: billing.reading.busy && !billing.reading.loaded
        width: parent.width / 2
    }
    Label {
        width: parent.width
        visible: billing.reading.loaded && text !== ""
        text: billing.suspensionText
        size: 13
        weight: Font.Bold
        color: Theme.errorTextColor
        wrapMode: Text.Wrap
    }
    Label {
        width: parent.width
        visible: billing.reading.loaded
        text: billing.byCard ? billing.cardText
            : qsTr("Plan asignado a mano. Con la fecha cargada, 7 días después del vencimiento la institución se suspende sola. Mensual admite cursos, programas y carreras de hasta 3 meses.")
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Notice {
        visible: billing.reading.loaded && card.paidPlan !== "" && card.paidPlan !== card.planCode
        kind: Notice.Warning
        text: qsTr("Paga el plan %1, pero tiene asignado otro: valen los límites del asignado, y la tarjeta sigue pagando %1.").arg(PlatformPlanCatalogue.names[card.paidPlan] ?? card.paidPlan)
    }
    Flow {
        width: parent.width
        visible: billing.reading.loaded && !billing.byCard
        enabled: !billing.saving.busy
        spacing: 12
        onVisibleChanged: {
            if (visible && card.paying) {
                card.paying = false;
                day.forceActiveFocus();
            }
        }

        SegmentedControl {
            y: day.topInset
            options: [qsTr("Mensual"), qsTr("Anual")]
            currentIndex: billing.yearly ? 1 : 0
            onActivated: index => billing.yearly = index === 1
        }
        DateField {
            id: day
            width: Theme.textSize(190)
            placeholderText: qsTr("Pagado hasta…")
            Accessible.name: qsTr("Pagado hasta (inclusive)")
            minimum: new Date(card.thisYear - 2, 0, 1)
            maximum: new Date(card.thisYear + 5, 0, 1)
            date: billing.paidThrough
            refusal: billing.saving.problemOf("paidThrough")
            onEdited: day => billing.paidThrough = day
        }
        Button {
            kind: Button.Filled
            text: qsTr("Guardar")
            busy: billing.saving.busy
            onClicked: {
                if (day.ownError === "") // the day of before would be noted
                    billing.save();
            }
        }
    }
    ErrorLine {
        text: billing.saving.failure
    }
}
