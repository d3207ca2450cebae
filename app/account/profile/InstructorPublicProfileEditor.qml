pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

/// Edits what students see of an instructor: titles, handle, networks, recognitions and experience.
Column {
    id: panel

    property string photo

    readonly property bool wide: width >= 600 * Theme.textScale
    readonly property real half: wide ? (width - 16) / 2 : width
    readonly property bool busy: form.saving.busy || form.uploading.busy

    width: parent?.width ?? 0
    spacing: 20

    InstructorProfileEditorState {
        id: form
        onSaved: titleToReview => SnackBars.showNow(titleToReview ? qsTr("Guardado. El título de la ventana queda pendiente hasta que lo verifiquemos; mientras tanto se ve sin la tilde.") : qsTr("Guardado. Así lo ven los alumnos en la ficha de tus cursos."), SnackBars.Success)
        onPreviewed: userId => Dialogs.showAppDialog(panel, sheet, {userId: userId})
    }
    LeaveQuestion {
        unsaved: form.unsaved
        saving: form.saving.busy
    }
    Component {
        id: sheet
        InstructorProfileSheet {}
    }

    component Help: Label {
        width: parent.width
        size: 12
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
        lineHeight: 1.3
    }
    component Heading: Label {
        width: parent.width
        size: 14
        weight: Font.DemiBold
        wrapMode: Text.Wrap
        Accessible.role: Accessible.Heading
    }

    BusyIndicator {
        visible: !form.reading.loaded && !form.reading.failure
        size: 20
    }
    LoadFailureNotice {
        title: qsTr("No se pudo cargar tu perfil de instructor")
        reading: form.reading
        onRetryRequested: form.reload()
    }
    Help {
        visible: form.reading.loaded
        text: qsTr("Lo que cargues acá se ve en la ficha de tus cursos: tu foto, tus títulos y tus badges. \"Ver perfil\" muestra todo.")
    }
    Flow {
        width: parent.width
        visible: form.reading.loaded
        spacing: 16

        EditorField {
            width: panel.half
            label: qsTr("Título de grado")
            placeholderText: qsTr("Ej.: Arquitecto, Ingeniero civil")
            maximumLength: 120
            readOnly: form.saving.busy
            text: form.degreeTitle
            onTextEdited: form.degreeTitle = text
        }
        EditorField {
            width: panel.half
            label: qsTr("Título de instructor")
            placeholderText: qsTr("Ej.: Autodesk Certified Instructor")
            maximumLength: 120
            readOnly: form.saving.busy
            text: form.instructorTitle
            onTextEdited: form.instructorTitle = text
        }
        EditorField {
            width: panel.half
            label: qsTr("Matrícula de instructor")
            placeholderText: qsTr("Ej.: MI N° 12345")
            maximumLength: 120
            readOnly: form.saving.busy
            text: form.instructorLicense
            onTextEdited: form.instructorLicense = text
        }
    }
    Column {
        width: parent.width
        visible: form.reading.loaded
        spacing: 8

        Heading {
            text: qsTr("Cómo se ve tu nombre en la ventana del curso")
        }
        Help {
            text: qsTr("Un título corto debajo de tu nombre en el encabezado de la ventana del curso, de hasta 60 caracteres. La tilde de verificado la agrega la plataforma después de revisarlo. Si lo cambiás, vuelve a revisión.")
        }
        Flow {
            width: parent.width
            topPadding: 4
            spacing: 16

            Column {
                width: panel.half
                spacing: 6

                EditorField {
                    width: parent.width
                    placeholderText: qsTr("Ej.: ACI Platinum (Autodesk)")
                    Accessible.name: qsTr("Título en la ventana del curso")
                    maximumLength: 60
                    readOnly: form.saving.busy
                    text: form.windowTitle
                    onTextEdited: form.windowTitle = text
                }
                Label {
                    width: parent.width
                    visible: text !== ""
                    text: {
                        switch (form.windowTitleState) {
                        case "unsaved":
                            return qsTr("Sin guardar: al guardar queda pendiente de verificación.");
                        case "verified":
                            return qsTr("Verificado.");
                        case "rejected":
                            return qsTr("No verificado: no se muestra en la ventana.") + " " + form.stored.windowTitleReviewNote;
                        case "pending":
                            return qsTr("Pendiente de verificación: se ve sin la tilde.");
                        default:
                            return "";
                        }
                    }
                    size: 12
                    color: ({verified: Theme.successTextColor, rejected: Theme.errorTextColor, pending: Theme.warningTextColor})[form.windowTitleState] ?? Theme.mutedTextColor
                    wrapMode: Text.Wrap
                }
            }
            InstructorNamePreview {
                width: panel.half
                editor: form
                photo: panel.photo
            }
        }
    }
    Column {
        width: parent.width
        visible: form.reading.loaded
        spacing: 8

        Heading {
            text: qsTr("Tu @usuario")
        }
        Help {
            text: qsTr("Aparece debajo de tu nombre en la ficha de tus cursos y en la ventana del curso; tocándolo, el alumno entra a tu perfil. De 3 a 30 caracteres: letras minúsculas, números, punto o guion bajo.")
        }
        EditorField {
            width: panel.half
            start: "@"
            placeholderText: "ana.perez"
            Accessible.name: qsTr("Tu @usuario")
            maximumLength: 31
            readOnly: form.saving.busy
            text: form.handle
            onTextEdited: form.handle = text
        }
    }
    Column {
        width: parent.width
        visible: form.reading.loaded
        spacing: 8

        Heading {
            text: qsTr("Redes sociales")
        }
        Help {
            text: qsTr("Escribí solo tu usuario de cada red (el comienzo del enlace ya está puesto); también podés pegar el enlace entero. Las que cargues aparecen en tu perfil; las vacías no se muestran.")
        }
        Flow {
            width: parent.width
            topPadding: 4
            spacing: 16

            Repeater {
                model: form.networks

                EditorField {
                    required property int index
                    required property var modelData

                    width: panel.half
                    label: modelData.label || qsTr("Sitio web")
                    start: modelData.start
                    placeholderText: start ? qsTr("tu-usuario") : "https://www.ejemplo.com"
                    maximumLength: 300
                    readOnly: form.saving.busy
                    text: form.socialHandles[index] ?? ""
                    onTextEdited: form.writeSocialHandle(index, text)
                }
            }
        }
    }
    Column {
        width: parent.width
        visible: form.reading.loaded
        spacing: 8

        Heading {
            text: qsTr("Badges de reconocimiento (hasta 10)")
        }
        Help {
            text: qsTr("PNG cuadrado, 300 × 300 sugerido (Credly, Autodesk, o el logo de tu certificación). Debajo, una descripción corta. Podés sumar una versión para modo oscuro: si no la cargás, se usa la clara en los dos temas. Con las flechas definís el orden. En la ficha del curso se ve solo el destacado (la estrella); todos aparecen en \"Ver perfil\".")
        }
        Flow {
            width: parent.width
            topPadding: 4
            spacing: 12

            Repeater {
                model: form.badges

                BadgeTile {
                    editor: form
                    busy: panel.busy
                }
            }
            Clickable {
                width: 176
                height: 176
                visible: form.badgeCount < 10
                text: qsTr("Agregar badge")
                onClicked: form.addBadge()
                background: ClickSurface {
                    border.color: Theme.outlineColor
                }
                contentItem: Item {
                    Column {
                        anchors.centerIn: parent
                        spacing: 8

                        BusyIndicator {
                            anchors.horizontalCenter: parent.horizontalCenter
                            visible: form.uploading.busy
                            size: 22
                        }
                        SvgIcon {
                            anchors.horizontalCenter: parent.horizontalCenter
                            visible: !form.uploading.busy
                            size: 22
                            name: "plus"
                            color: Theme.mutedTextColor
                        }
                        Label {
                            text: qsTr("Agregar badge")
                            size: 12
                            color: Theme.mutedTextColor
                            Accessible.ignored: true
                        }
                    }
                }
            }
        }
    }
    TextArea {
        width: parent.width
        visible: form.reading.loaded
        label: qsTr("Describí tu experiencia")
        placeholderText: qsTr("Tu trayectoria, proyectos, empresas, lo que quieras publicar.")
        maximumLength: 5000
        readOnly: form.saving.busy
        text: form.experience
        onTextEdited: form.experience = text
    }
    Notice {
        visible: text !== ""
        kind: Notice.Error
        text: form.saving.failure || form.uploading.failure || form.previewing.failure
    }
    Flow {
        width: parent.width
        visible: form.reading.loaded
        spacing: 12

        Button {
            text: qsTr("Guardar perfil de instructor")
            waiting: busy || form.uploading.busy
            busy: form.saving.busy
            onClicked: form.save()
        }
        Button {
            kind: Button.Outlined
            text: qsTr("Ver cómo lo ven los alumnos")
            busy: form.previewing.busy
            onClicked: form.preview()
        }
    }
}
