import QtQuick
import Tavello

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
