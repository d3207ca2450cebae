import QtQuick
import Tavello
import Tavello.Instructor

/// Plays a video of the library and says what is known of it.
Dialog {
    id: dialog

    required property libraryVideo video
    required property videoLock lock
    required property var courses
    property int others: 0
    /// Whether the places that use the video have been read.
    property bool known: true

    maximumWidth: 560
    title: video.title
    Component.onCompleted: preview.setSource(Navigator.urlOf("LibraryVideoPreview.qml"), {videoId: video.id})

    Loader {
        id: preview
        width: parent.width
        height: Math.round(width * 9 / 16)
    }
    Row {
        width: parent.width

        Fact {
            width: parent.width / 2
            iconName: "hard-drive"
            label: qsTr("Tamaño")
            value: dialog.video.fileSizeBytes > 0 ? InstructorStorageStore.format(dialog.video.fileSizeBytes) : "—"
        }
        Fact {
            width: parent.width / 2
            iconName: "calendar"
            label: qsTr("Subido")
            value: Qt.formatDate(dialog.video.createdAt, "dd/MM/yyyy")
        }
    }
    Fact {
        visible: dialog.known
        iconName: dialog.lock.reason ? "lock" : "unlock"
        label: qsTr("Estado")
        value: dialog.lock.reason ? qsTr("Bloqueado") : qsTr("Disponible")
    }
    Label {
        width: parent.width
        visible: dialog.lock.reason !== ""
        text: (dialog.lock.ofInstitution ? qsTr("En uso en %1. Un video que usa un curso de una institución no se puede eliminar; sí se puede mover.")
                                         : qsTr("En uso en %1. No se puede eliminar mientras esté a la venta; sí se puede mover.")).arg(dialog.lock.where)
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Label {
        text: qsTr("Asignado a")
        size: 13
        weight: Font.DemiBold
    }
    VideoCourses {
        courses: dialog.courses
        others: dialog.others
        known: dialog.known
    }
}
