pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

/// What the person acts as: each role on or off, and the one to begin in.
Card {
    id: card

    property alias stored: roles.stored

    signal outdated

    function becomeInstructor() {
        HomeShell.leave(() => roles.becomeInstructor()); // its end makes the home anew
    }

    title: qsTr("Mis roles")

    RolesCardState {
        id: roles
        onOutdated: card.outdated()
        onInstructorAsked: Dialogs.ask(card, {
            title: qsTr("Convertirte en instructor"),
            text: qsTr("Vas a ir al formulario de alta de instructor. ¿Continuar?"),
            acceptText: qsTr("Continuar")
        }, () => card.becomeInstructor())
        onInstitutionAsked: Dialogs.ask(card, institutionWithoutPlan ? {
            title: qsTr("Institución pendiente de plan"),
            text: qsTr("Ya tenés una institución sin plan activo (%1). Para abrir otra institución, primero activá el plan de la existente.").arg(institutionWithoutPlan),
            rejectText: qsTr("Entendido")
        } : {
            title: qsTr("Crear tu institución"),
            text: qsTr("Vas a iniciar el registro de tu institución. ¿Continuar?"),
            acceptText: qsTr("Continuar")
        }, () => HomeShell.leave(() => roles.openInstitution()))
    }

    Label {
        width: parent.width
        bottomPadding: 4
        text: qsTr("Tu usuario puede tener distintos roles con funciones diferentes. Activá o desactivá cada uno: un rol desactivado deja de aparecer en el selector del encabezado. Siempre tenés que mantener al menos un rol activo.")
        size: 12
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
        lineHeight: 1.4
    }
    Repeater {
        model: roles.rows

        Item {
            id: place

            required property roleRow row

            width: parent.width
            height: row.another ? another.height : role.height

            SwitchRow {
                id: role
                visible: !place.row.another
                title: place.row.name
                description: place.row.institution || qsTr("Rol personal")
                checked: place.row.on
                possible: place.row.possible
                saving: place.row.saving
                hint: place.row.possible ? "" : qsTr("Vas a poder activar este rol cuando tengas un curso.")
                onToggled: on => roles.turn(place.row.id, on)
            }
            Button {
                id: another
                x: -12
                visible: place.row.another
                kind: Button.Text
                icon.name: "plus"
                text: qsTr("Administrar otra institución")
                onClicked: roles.turn(place.row.id, true)
            }
        }
    }
    Column {
        width: parent.width
        topPadding: 4
        spacing: 12

        Divider {}
        Row {
            spacing: 8

            Column {
                spacing: 2

                Label {
                    text: qsTr("Rol predeterminado")
                    weight: Font.Medium
                }
                Label {
                    text: qsTr("El rol con el que entrás al iniciar sesión.")
                    size: 12
                    color: Theme.mutedTextColor
                }
            }
            BusyIndicator {
                visible: roles.savingDefault.busy
                size: 16
            }
        }
        ComboBox {
            width: parent.width
            model: roles.defaultChoices
            currentIndex: roles.defaultIndex
            placeholderText: qsTr("Elegí un rol")
            enabled: count > 0
            Accessible.name: qsTr("Rol predeterminado")
            onActivated: index => {
                roles.chooseDefault(index);
                currentIndex = Qt.binding(() => roles.defaultIndex);
            }
        }
    }
}
