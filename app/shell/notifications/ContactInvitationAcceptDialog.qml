import Tavello

/// Asks once more before somebody joins an institution.
Dialog {
    property contactInvitation invitation

    function ask(about: contactInvitation) {
        invitation = about;
        open();
    }

    title: qsTr("¿Aceptar la invitación de %1?").arg(invitation.institutionName)
    text: qsTr("Vas a quedar como alumno de esta institución: va a poder inscribirte en sus cursos y ver tu actividad en ellos.")
    acceptText: qsTr("Aceptar")
}
