import QtQuick
import Tavello
import Tavello.Instructor

/// Names a folder, a new one when there is no id. It stays open until that is saved.
Dialog {
    id: dialog

    required property InstructorCoursesScreenState courses
    property string folderId
    property string folderName
    readonly property string newId: courses.newId()
    property bool tried: false

    title: folderId === "" ? qsTr("Nueva carpeta") : qsTr("Renombrar carpeta")
    acceptText: folderId === "" ? qsTr("Crear") : qsTr("Guardar")
    closeOnAccept: false
    busy: courses.naming.busy
    onAccepted: {
        if (name.text.trim() === folderName)
            close();
        else
            courses.nameFolder(folderId || newId, name.text);
        tried = true;
    }
    Component.onCompleted: name.text = folderName

    Connections {
        target: dialog.courses
        function onFolderNamed() {
            dialog.close();
        }
    }
    TextField {
        id: name
        width: parent.width
        label: qsTr("Nombre de la carpeta")
        mandatory: true
        refusal: dialog.tried ? dialog.courses.naming.failure : ""
    }
}
