// qmllint disable unqualified
import QtQuick
import Tavello.Account

/// Opens once the person's date of birth is known.
EntryGate {
    asking: date.asking
    open: date.open
    question: BirthDateScreen {
        gate: date
    }

    BirthDateGateState {
        id: date
    }
}
