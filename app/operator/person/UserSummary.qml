import QtQuick
import Tavello.Operator

/// All that is known about somebody, in two columns.
Row {
    id: summary

    required property UserDetailState person
    required property operatorUserRow user
    readonly property userDetail detail: person.detail
    readonly property userSession latest: detail.latest
    readonly property accountStanding account: person.account

    readonly property var accountLines: {
        const now = !account.suspended ? qsTr("Activa")
            : account.untilText === "" ? qsTr("Suspendida desde %1").arg(account.sinceText)
            : qsTr("Suspendida desde %1 hasta %2").arg(account.sinceText).arg(account.untilText);
        const lines = [[qsTr("Estado en la plataforma"), now]];
        if (account.lastActionText !== "")
            lines.push([qsTr("Último movimiento"), [account.lastActionText, account.reason].filter(text => text).join("\n")]);
        return lines;
    }
    readonly property var roleLines: detail.roles.map(role =>
        [role.institution || qsTr("Institución"), role.active ? role.text : qsTr("%1 (inactivo)").arg(role.text)])

    width: parent?.width ?? 0
    spacing: 32

    Column {
        width: (summary.width - summary.spacing) / 2
        spacing: 24

        UserFacts {
            visible: summary.person.accountReading.loaded
            title: qsTr("Cuenta")
            lines: summary.accountLines
        }
        UserFacts {
            title: qsTr("Presencia")
            lines: [
                [qsTr("Estado"), summary.latest.online ? qsTr("En línea ahora") : qsTr("Desconectado")],
                [qsTr("Última conexión"), summary.latest.lastSeenText],
                [qsTr("Duración última sesión"), summary.latest.durationText],
                [qsTr("Últimos 30 días"), [qsTr("%n sesiones", "", summary.detail.monthlySessions), summary.detail.monthlyTime || "—"].join(" · ")],
                [qsTr("Alta en Tavello"), summary.detail.joinedText]
            ]
        }
    }
    Column {
        width: (summary.width - summary.spacing) / 2
        spacing: 24

        UserFacts {
            title: qsTr("Compras e instituciones")
            lines: [
                [qsTr("Tipo de usuario"), summary.user.role === "guest" ? qsTr("Invitado (sin cursos ni institución)") : summary.user.roleText],
                [qsTr("Accesos activos"), qsTr("%1 (de %2 en total)").arg(summary.detail.activeProducts).arg(summary.detail.products)]
            ].concat(summary.roleLines)
        }
        UserFacts {
            title: qsTr("Equipo")
            lines: [
                [qsTr("App"), summary.latest.appVersion],
                [qsTr("Sistema"), summary.latest.system],
                [qsTr("Pantalla"), summary.latest.screen],
                [qsTr("Equipo"), summary.latest.device]
            ]
        }
        UserFacts {
            title: qsTr("Ubicación")
            lines: [[qsTr("Lugar"), summary.latest.place], [qsTr("IP"), summary.latest.ip]]
        }
    }
}
