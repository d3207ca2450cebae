pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// The invitations that wait for an answer. Without any it takes no room.
Column {
    id: panel

    topPadding: repeater.count > 0 ? 12 : 0
    spacing: 12

    StudentInvitationsPanelState {
        id: state
    }
    Repeater {
        id: repeater
        model: state.invitations

        InvitationCard {
            required property contactInvitation row

            width: panel.width
            invitation: row
            busy: state.busyId === row.id
            onAnswered: accepted => {
                if (accepted)
                    confirm.ask(row);
                else
                    state.answer(row, false);
            }
        }
    }
    ContactInvitationAcceptDialog {
        id: confirm
        onAccepted: state.answer(invitation, true)
    }
}
