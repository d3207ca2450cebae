import QtQuick
import Tavello
import Tavello.Instructor

/// What can be done with a course of the list. The first action is what a click on its row does, the second one has a button.
QtObject {
    required property Item page
    required property InstructorCoursesScreenState courses
    readonly property Component shareSheet: Component {
        ProductShareSheet {}
    }
    readonly property Component message: Component {
        Dialog {}
    }

    function open(id: string, name: string, institution: string) {
        courses.opened = id;
        HomeShell.open("course_builder", {courseId: id, courseName: name, institutionName: institution});
    }
    function showStudents(id: string, name: string) {
        courses.opened = id;
        HomeShell.open("instructor_students", {courseId: id, courseName: name});
    }
    function trash(id: string, name: string) {
        Dialogs.ask(page, {
            title: qsTr("¿Mover \"%1\" a la papelera?").arg(name),
            text: qsTr("El curso pasará a Papelera. Los alumnos inscriptos mantendrán acceso hasta vencer su plazo. Solo el instructor puede recuperarlo desde la pestaña Papelera."),
            acceptText: qsTr("Mover a la papelera"),
            danger: true
        }, () => courses.trash(id));
    }
    function recover(id: string, name: string) {
        Dialogs.ask(page, {
            title: qsTr("¿Recuperar \"%1\" de la Papelera?").arg(name),
            text: qsTr("Volverá a Archivados y podrás restaurarlo desde ahí."),
            acceptText: qsTr("Recuperar de papelera")
        }, () => courses.recover(id));
    }
    function share(id: string, name: string) {
        Dialogs.showAppDialog(page, shareSheet, {productName: name, link: courses.storeLink(id)});
    }
    /// No backend can do it yet.
    function dissociate(institution: string) {
        Dialogs.showAppDialog(page, message, {
            title: qsTr("Desasociar no está disponible"),
            text: institution === "" ? qsTr("Todavía no se puede sacar un curso de su institución. No cambió nada.")
                : qsTr("Todavía no se puede sacar un curso de %1. No cambió nada.").arg(institution)
        });
    }

    function of(row: listedCourse): var {
        const id = row.id;
        const name = row.course.name;
        const institution = row.course.institutionName;
        const offer = row.offerId;
        const moveToFolder = () => Dialogs.showAppDialog(page, Qt.createComponent("MoveCourseDialog.qml"),
            {courses: courses, courseId: id, courseName: name});
        const transfer = () => Dialogs.showAppDialog(page, Qt.createComponent("CourseTransferDialog.qml"), {courseId: id, courseName: name});

        switch (row.course.lifecycleState) {
        case "trashed":
            return [null, {text: qsTr("Recuperar de papelera"), icon: "archive-restore", run: () => recover(id, name)}];
        case "archived":
            return [
                null,
                {text: qsTr("Restaurar"), icon: "archive-restore", run: () => courses.restore(id)},
                {text: qsTr("Mover a la papelera…"), icon: "trash-2", danger: true, run: () => trash(id, name)}
            ];
        }
        if (offer !== "")
            return [null, {text: qsTr("Cancelar envío"), icon: "x", run: () => courses.withdraw(offer)}];
        return [
            {text: qsTr("Abrir"), icon: "pencil", run: () => open(id, name, institution)},
            {text: qsTr("Ver alumnos"), icon: "users", run: () => showStudents(id, name)},
            row.own && courses.foldersReading.loaded && {text: qsTr("Mover a carpeta…"), icon: "folder", run: moveToFolder},
            row.own && row.course.chapters.some(chapter => chapter.steps?.length > 0) && {text: qsTr("Transferir a institución…"), icon: "building-2", run: transfer},
            row.course.isPublished && {text: qsTr("Compartir"), icon: "share-2", run: () => share(id, name)},
            !row.own && {text: qsTr("Desasociar de la institución"), icon: "unlink", run: () => dissociate(institution)},
            {text: qsTr("Archivar"), icon: "archive", run: () => courses.archive(id)}
        ].filter(action => action);
    }
}
