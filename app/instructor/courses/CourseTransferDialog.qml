import QtQuick
import Tavello
import Tavello.Instructor

/// Offers a course to an institution, on loan or for good.
Dialog {
    id: dialog

    required property string courseId
    required property string courseName
    readonly property bool possible: transfer.institutions.length > 0

    maximumWidth: 560
    title: qsTr("Transferir \"%1\" a una institución").arg(courseName)
    text: possible ? "" : InstitutionContextStore.failure || qsTr("Todavía no estás en ninguna institución. Cuando una te sume como instructor, vas a poder ofrecerle este curso.")
    acceptText: possible ? qsTr("Enviar propuesta") : qsTr("Buscar una institución")
    acceptEnabled: transfer.duration !== "date" || until.valid
    closeOnAccept: false
    busy: transfer.sending.busy
    failure: transfer.sending.failure
    onAccepted: {
        if (possible)
            return transfer.send();
        close();
        HomeShell.open("instructor_vinculos", {initialTab: 2});
    }

    CourseTransferDialogState {
        id: transfer
        courseId: dialog.courseId
        onSent: {
            SnackBars.show(qsTr("Curso enviado. Queda esperando la respuesta de la institución; hasta entonces podés cancelar el envío."), SnackBars.Success);
            dialog.close();
        }
    }
    Column {
        width: parent.width
        visible: dialog.possible
        spacing: 16

        Notice {
            width: parent.width
            visible: text !== ""
            kind: Notice.Warning
            text: transfer.incompleteText
        }
        ComboBox {
            width: parent.width
            label: qsTr("Institución destino")
            mandatory: true
            placeholderText: qsTr("Elegí una institución")
            model: transfer.institutions
            textRole: "text"
            valueRole: "value"
            currentIndex: -1
            onActivated: index => transfer.institutionId = transfer.institutions[index].value
        }
        Column {
            width: parent.width
            spacing: 4

            TabStop {}
            Label {
                text: qsTr("Tipo de transferencia")
                size: 13
                weight: Font.DemiBold
            }
            RadioButton {
                text: qsTr("Préstamo: conservás los derechos y podés retirarlo")
                checked: transfer.agreementType === "loan"
                onClicked: transfer.agreementType = "loan"
            }
            RadioButton {
                text: qsTr("Cesión de derechos: el contenido pasa a la institución")
                checked: transfer.agreementType === "cession"
                onClicked: transfer.agreementType = "cession"
            }
        }
        Column {
            width: parent.width
            spacing: 4

            TabStop {}
            Label {
                text: qsTr("Tiempo del acuerdo")
                size: 13
                weight: Font.DemiBold
            }
            RadioButton {
                text: qsTr("Sin límite")
                checked: transfer.duration === "none"
                onClicked: transfer.duration = "none"
            }
            RadioButton {
                text: qsTr("Hasta fecha específica")
                checked: transfer.duration === "date"
                onClicked: {
                    transfer.duration = "date";
                    if (!KeyboardUse.active) // the arrow keys may go on to the next one
                        Qt.callLater(until.open);
                }
            }
            DateField {
                id: until

                readonly property date today: new Date()

                visible: transfer.duration === "date"
                Accessible.name: qsTr("Vence el")
                minimum: today
                maximum: new Date(today.getFullYear() + 10, 0, 1)
                suggestion: new Date(today.getFullYear(), today.getMonth(), today.getDate() + 90)
                optional: true
                refusal: transfer.sending.problemOf("until")
                onEdited: day => transfer.until = day
            }
            RadioButton {
                text: qsTr("Duración en meses")
                checked: transfer.duration === "months"
                onClicked: transfer.duration = "months"
            }
            TextField {
                width: 140
                visible: transfer.duration === "months"
                placeholderText: qsTr("Meses")
                mandatory: true
                inputMethodHints: Qt.ImhDigitsOnly
                refusal: transfer.sending.problemOf("months")
                onTextEdited: transfer.months = text
            }
        }
        TextField {
            width: Theme.textSize(260)
            label: qsTr("Máximo de alumnos (opcional)")
            inputMethodHints: Qt.ImhDigitsOnly
            refusal: transfer.sending.problemOf("maxStudents")
            onTextEdited: transfer.maxStudents = text
        }
        TextArea {
            width: parent.width
            label: qsTr("Notas al administrador (opcional)")
            minimumLines: 2
            onTextChanged: transfer.notes = text
        }
    }
}
