// qmllint disable unqualified
import QtQuick
import Tavello.Account

/// Opens once the person has accepted the current legal documents.
EntryGate {
    asking: acceptance.asking
    open: acceptance.open
    question: LegalDocumentsScreen {
        gate: acceptance
    }

    LegalDocumentsGateState {
        id: acceptance
    }
}
