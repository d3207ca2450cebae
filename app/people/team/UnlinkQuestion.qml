import QtQuick
import Tavello
import Tavello.People

/// Asks before somebody leaves the team, and says what stays theirs.
Question {
    id: question

    required property StaffScreenState team
    required property staffMember member
    readonly property staffWork leaving: team.leaving

    function list(names: var): string {
        const most = 5;
        const more = names.length > most ? [qsTr("y %n más", "", names.length - most)] : [];
        return Array.from(names).slice(0, most).concat(more).join(", ");
    }

    title: qsTr("Desvincular miembro")
    text: [
        member.me ? qsTr("¿Dejar la institución? Perdés el acceso a ella hasta que alguien te vuelva a invitar.")
            : qsTr("¿Desvincular a %1 de la institución? Podés volver a invitarlo después.").arg(member.name),
        member.administrator && !member.me ? qsTr("También deja de administrarla.") : "",
        leaving.student && !member.me ? qsTr("También deja de figurar como alumno: los accesos que ya tiene siguen.") : ""
    ].filter(text => text).join(" ")
    acceptText: qsTr("Desvincular")
    danger: true
    progress: team.acting
    run: () => team.unlink(member)

    Notice {
        width: parent.width
        visible: question.leaving.courses.length > 0
        kind: Notice.Warning
        text: (question.member.me ? qsTr("Seguís a cargo de %n cursos, con sus alumnos y sus trabajos, hasta que los dé otra persona: %1.", "", question.leaving.courses.length)
            : qsTr("Sigue a cargo de %n cursos, con sus alumnos y sus trabajos, hasta que los dé otra persona: %1.", "", question.leaving.courses.length)).arg(question.list(question.leaving.courses))

        Button {
            kind: Button.Tonal
            size: 12
            text: qsTr("Asignarlos a otra persona")
            enabled: !question.busy
            onClicked: {
                const id = question.member.id;
                question.close();
                HomeShell.open("org_own_content", {instructorId: id});
            }
        }
    }
    Label {
        width: parent.width
        visible: question.leaving.ownCourses.length > 0
        wrapMode: Text.Wrap
        text: (question.member.me ? qsTr("Seguís dando lo que le prestaste o cediste: %1.") : qsTr("Sigue dando lo que prestó o cedió a la institución: %1."))
            .arg(question.list(question.leaving.ownCourses))
    }
}
