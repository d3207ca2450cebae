pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Student

/// What the student has earned, and what comes next.
Page {
    /// Begins with those that the student has, which a notification has announced.
    property bool atIssued: false

    function goToIssued() {
        if (!atIssued || !certificates.reading.loaded || !certificates.progressReading.loaded)
            return;
        atIssued = false;
        contentY = Math.max(0, Math.min(contentHeight - height, issuedTitle.mapToItem(contentItem, 0, 0).y));
    }

    onContentHeightChanged: Qt.callLater(goToIssued)
    title: qsTr("Certificados")
    subtitle: qsTr("Los que ya tenés, y lo que te falta para los próximos.")
    bodySpacing: 8
    reading: certificates.reading
    failureTitle: qsTr("No se pudieron cargar tus certificados")
    onRetryRequested: certificates.reload()
    above: [
        SuspendedInstitutionNotices { withShut: true },
        SearchField {
            id: search
            visible: certificates.count > 4
            placeholderText: qsTr("Buscar por título o institución")
            onSettled: text => certificates.query = text
        }
    ]

    CertificatesScreenState {
        id: certificates
    }
    LoadFailureNotice {
        title: qsTr("No se pudo ver cuánto te falta")
        reading: certificates.progressReading
        onRetryRequested: certificates.reload()
    }
    EmptyState {
        visible: certificates.count === 0 && coming.count === 0 && certificates.progressReading.loaded
        iconName: "award"
        title: qsTr("Todavía no tenés certificados")
        text: qsTr("Cuando apruebes un curso que certifica, lo vas a encontrar acá.")
    }
    Heading { visible: coming.count > 0 && certificates.query === ""; text: qsTr("En camino") }
    Column {
        width: parent.width
        visible: coming.count > 0 && certificates.query === ""
        spacing: 8

        Repeater {
            id: coming
            model: certificates.progress
            CertificateProgressCard {
                required property certificateProgress row
                progress: row
            }
        }
    }
    Heading { id: issuedTitle; visible: issued.count > 0; text: qsTr("Emitidos") }
    Repeater {
        id: issued
        model: certificates.issued
        CertificateCard {}
    }
    Heading { visible: others.count > 0; text: qsTr("Otros certificados") }
    Repeater {
        id: others
        model: certificates.others
        CertificateCard {}
    }
    EmptyState {
        visible: certificates.query !== "" && issued.count + others.count === 0
        iconName: "search-x"
        title: qsTr("Ningún certificado coincide con la búsqueda")
        actionText: qsTr("Borrar la búsqueda")
        onActionRequested: {
            search.clear();
            certificates.query = "";
        }
    }

    component Heading: Label {
        topPadding: y > 0 ? 24 : 0
        bottomPadding: 4
        size: 16
        weight: Font.Bold
        Accessible.role: Accessible.Heading
    }
}
