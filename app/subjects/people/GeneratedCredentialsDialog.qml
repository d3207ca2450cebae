pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Shows a generated password, which nobody can see again: only its own buttons close it.
Dialog {
    id: dialog

    required property string email
    required property string password
    property string passwordLabel: qsTr("Contraseña")
    /// What the person has to do before the password works.
    property string note
    property string hint: qsTr("Si se pierde, generá otra con \"Regenerar contraseña\", en la fila de esa persona.")
    property string copyText: qsTr("Copiar credenciales")
    property bool closesWhenCopied: false

    readonly property var facts: [[qsTr("Email"), email], [passwordLabel, password]].filter(fact => fact[1] !== "")

    function copy() {
        Sharing.copy(facts.length > 1 ? facts.map(fact => fact.join(": ")).join("\n") : password);
        SnackBars.show(qsTr("Credenciales copiadas."));
        if (closesWhenCopied)
            close();
    }

    iconName: "check-circle-2"
    iconColor: Theme.successTextColor
    title: qsTr("Credenciales generadas")
    text: qsTr("Compartila de forma segura con el usuario. Al entrar por primera vez va a elegir una contraseña propia.")
    dismissible: false
    unsaved: false
    onOpened: copier.forceActiveFocus() // the second press of the Enter that asked for it must not close it
    actions: [
        Button {
            id: copier
            kind: Button.Text
            icon.name: "copy"
            text: dialog.copyText
            onClicked: dialog.copy()
        },
        Button {
            kind: Button.Filled
            text: qsTr("Cerrar")
            onClicked: dialog.close()
        }
    ]

    Column {
        width: parent?.width
        spacing: 8

        Repeater {
            model: dialog.facts

            Row {
                id: fact

                required property var modelData

                width: parent?.width ?? 0
                spacing: 12

                Label {
                    id: name
                    width: Theme.textSize(84)
                    text: fact.modelData[0]
                    size: 13
                    weight: Font.Medium
                    color: Theme.mutedTextColor
                }
                SelectableText {
                    width: fact.width - name.width - fact.spacing
                    text: fact.modelData[1]
                    wrapMode: TextEdit.WrapAnywhere
                    font.family: Theme.monospaceFamily
                }
            }
        }
    }
    Notice {
        visible: text !== ""
        kind: Notice.Warning
        text: dialog.note
    }
    Label {
        width: parent?.width ?? 0
        visible: text !== ""
        text: dialog.hint
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
}
