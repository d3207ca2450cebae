import QtQuick
import Tavello
import Tavello.Support

/// Begins a conversation between an institution and the operator.
Dialog {
    id: dialog

    /// Whose it is; the operator chooses.
    property string institutionId
    readonly property bool choosing: institutionId === ""

    signal written(institutionId: string, subject: string, text: string)

    title: qsTr("Nuevo mensaje")
    maximumWidth: 560
    acceptText: qsTr("Enviar")
    onAccepted: written(institutionId || to.currentValue, subject.text, message.text)

    ComboBox {
        id: to
        width: parent.width
        visible: dialog.choosing
        label: qsTr("Institución")
        placeholderText: qsTr("Elegí una institución")
        mandatory: dialog.choosing
        textRole: "text"
        valueRole: "value"
        model: MessageThreads.institutions
        currentIndex: -1
    }
    TextField {
        id: subject
        width: parent.width
        label: qsTr("Asunto")
        mandatory: true
    }
    TextArea {
        id: message
        width: parent.width
        label: qsTr("Mensaje")
        minimumLines: 4
        mandatory: true
    }
}
