import QtQuick
import Tavello
import Tavello.Account

/// The home of a signed-in person, behind what they must have answered before.
LegalDocumentsGate {
    BirthDateGate {
        anchors.fill: parent
        focus: true

        HomeShellView {
            anchors.fill: parent
            focus: true
        }
    }
}
