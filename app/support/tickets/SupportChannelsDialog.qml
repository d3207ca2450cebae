import QtQuick
import Tavello
import Tavello.Support

/// How an institution's students reach it besides tickets.
Dialog {
    id: dialog

    title: qsTr("Datos de contacto")
    maximumWidth: 560
    acceptText: qsTr("Guardar")
    acceptEnabled: channels.unsaved
    unsaved: channels.unsaved
    closeOnAccept: false
    busy: channels.saving.busy
    failure: channels.saving.failure
    onAccepted: channels.save()

    SupportChannelsState {
        id: channels
        onSaved: {
            dialog.close();
            SnackBars.show(qsTr("Datos de contacto guardados."), SnackBars.Success);
        }
    }
    LoadFailureNotice {
        title: qsTr("No se pudieron leer los datos de contacto.")
        reading: channels.reading
        onRetryRequested: channels.reload()
    }
    BusyIndicator {
        anchors.horizontalCenter: parent.horizontalCenter
        visible: channels.reading.busy && !channels.reading.loaded
    }
    Column {
        width: parent.width
        visible: channels.reading.loaded
        enabled: !dialog.busy
        spacing: 16

        Label {
            width: parent.width
            text: qsTr("Lo ven tus alumnos en su Soporte, con enlaces directos a email y WhatsApp. Completá lo que uses; lo vacío no se muestra.")
            color: Theme.mutedTextColor
            wrapMode: Text.Wrap
        }
        TextField {
            width: parent.width
            label: qsTr("Email de soporte")
            placeholderText: "soporte@instituto.edu"
            inputMethodHints: Qt.ImhEmailCharactersOnly
            text: channels.email
            onTextEdited: channels.email = text
        }
        TextField {
            width: parent.width
            label: qsTr("WhatsApp")
            helpText: qsTr("Código de país y número, sin espacios: %1").arg("5493624123456")
            inputMethodHints: Qt.ImhDialableCharactersOnly
            text: channels.whatsapp
            onTextEdited: channels.whatsapp = text
        }
        TextField {
            width: parent.width
            label: qsTr("Dirección")
            placeholderText: qsTr("Calle, número, ciudad")
            maximumLength: 200
            text: channels.address
            onTextEdited: channels.address = text
        }
        TextField {
            width: parent.width
            label: qsTr("Horario de atención (opcional)")
            placeholderText: qsTr("Lunes a viernes de 9 a 18")
            maximumLength: 120
            text: channels.hours
            onTextEdited: channels.hours = text
        }
    }
}
