pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Catalogue

/// From which day on a product that is in the store is open, and whether it is sold until then:
/// `ReleaseSettings { kind: "course"; productId: row.id; planId: row.pricingPlanId }`. Without a
/// plan it isn't there.
Column {
    id: settings

    required property string kind
    required property string productId
    required property string planId
    readonly property var plan: Array.from(PricingPlansStore.all).find(plan => plan.id === planId) ?? null
    /// Otherwise it only shows them.
    property bool editable: true
    readonly property bool live: editable && !release.saving.busy

    width: parent?.width ?? 0
    visible: plan !== null
    spacing: 12

    Divider { width: parent.width }
    ReleaseSettingsState {
        id: release
        kind: settings.kind
        productId: settings.productId
        currency: settings.plan?.currency ?? ""
        Component.onCompleted: load()
        onOpens: Dialogs.ask(settings, {
            title: qsTr("Abrir hoy"),
            text: qsTr("Quienes lo reservaron entran apenas lo guardes, y se les avisa. Mientras alguien tenga acceso no se le puede volver a poner una fecha."),
            acceptText: qsTr("Abrir hoy"),
            progress: Qt.binding(() => release.saving)
        }, () => release.save(true))
    }
    LeaveQuestion {
        unsaved: release.unsaved
        saving: release.saving.busy
        kept: true
    }
    LoadFailureNotice {
        width: parent.width
        title: qsTr("No se pudo leer la fecha de acceso")
        reading: release.reading
        onRetryRequested: release.load()
    }
    Flow {
        width: parent.width
        visible: release.reading.loaded
        spacing: 16

        RowSwitch {
            id: opens
            height: 36
            text: qsTr("Acceso desde")
            checked: release.later
            possible: settings.editable
            saving: release.saving.busy
            onToggled: on => {
                release.later = on;
                if (on && day.empty)
                    Qt.callLater(day.open);
            }
        }
        DateField {
            id: day
            visible: release.later
            fieldHeight: 36
            size: 13
            Accessible.name: qsTr("Acceso desde")
            placeholderText: qsTr("Elegir fecha")
            readOnly: !settings.live
            date: release.from
            minimum: release.firstDay
            maximum: release.lastDay
            suggestion: release.firstDay
            onEdited: day => release.from = day
        }
        RowSwitch {
            height: 36
            visible: release.later
            text: qsTr("Permitir compra anticipada")
            checked: release.presale
            // What is free can't be reserved, but one that is on can be switched off.
            possible: settings.editable && (release.presale || settings.plan?.price > 0)
            hint: settings.plan?.price === 0 ? qsTr("Su plan es gratuito: no hay nada que reservar.") : ""
            saving: release.saving.busy
            onToggled: on => release.presale = on
        }
        Row {
            visible: release.later && release.presale
            spacing: 8

            Label {
                anchors.verticalCenter: parent.verticalCenter
                text: release.currencySymbol
                size: 13
                color: Theme.mutedTextColor
            }
            TextField {
                width: 200
                fieldHeight: 36
                size: 13
                placeholderText: qsTr("Precio de prelanzamiento")
                readOnly: !settings.live
                text: release.presalePrice
                ownError: activeFocus || text === "" ? "" : release.priceProblem
                validator: RegularExpressionValidator { regularExpression: /[0-9.,]*/ }
                onTextEdited: release.presalePrice = text
                onAccepted: {
                    if (release.unsaved)
                        release.save();
                }
            }
        }
        RowSwitch {
            height: 36
            visible: release.later && !release.presale
            text: qsTr("Mostrar el precio antes")
            checked: release.showPrice
            possible: settings.editable
            saving: release.saving.busy
            onToggled: on => release.showPrice = on
        }
        Row {
            visible: release.unsaved
            spacing: 8
            onVisibleChanged: {
                if (!visible && (save.activeFocus || cancel.activeFocus))
                    opens.forceActiveFocus();
            }

            Button {
                id: save
                height: 36
                size: 13
                enabled: settings.editable && release.valid
                busy: release.saving.busy
                text: qsTr("Guardar")
                onClicked: release.save()
            }
            Button {
                id: cancel
                height: 36
                kind: Button.Text
                size: 13
                waiting: release.saving.busy
                text: qsTr("Cancelar")
                onClicked: release.cancel()
            }
        }
    }
    Label {
        width: parent.width
        visible: text !== ""
        text: release.presale && settings.plan?.price === 0 ? qsTr("Su plan es gratuito: no hay nada que reservar.") : release.preview
        size: 12
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    ErrorLine {
        text: release.saving.failure
    }
}
