pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Operator

/// An institution of the platform, for the operator. A tab is an item with a `property institutionDetail detail` and a
/// `signal reloadRequested()`, which it sends whenever it may have changed something. It lives as long as the page.
Page {
    id: page

    property string institutionId
    /// Begins where its plan and its payments are.
    property bool atPlan: false
    readonly property institutionDetail detail: institution.detail

    title: detail.name || qsTr("Institución")
    subtitle: institution.reading.loaded ? qsTr("ID: %1").arg(detail.publicId || "—") : ""
    backText: qsTr("Volver a Instituciones")
    maximumWidth: 1080
    reading: institution.reading
    failureTitle: qsTr("No se pudo cargar la institución")
    onBackRequested: HomeShell.back()
    onRetryRequested: institution.reload()
    Component.onCompleted: {
        institution.reload();
        if (atPlan)
            notePayment();
    }

    function notePayment() {
        planTab.paying = true;
        tabs.currentIndex = 1;
    }

    badge: [
        Badge {
            visible: institution.reading.loaded && !page.detail.runsPlatform
            size: 12
            kind: "institution"
            code: !page.detail.active ? "suspended" : planTab.unpaid ? "unpaid" : "active"
        },
        Badge {
            visible: institution.reading.loaded && (page.detail.runsPlatform || page.detail.planCode !== "")
            size: 12
            iconName: page.detail.runsPlatform ? "shield-check" : ""
            text: {
                if (page.detail.runsPlatform)
                    return qsTr("Operadora");
                return PlatformPlanCatalogue.names[page.detail.planCode] ?? page.detail.planCode;
            }
        }
    ]
    above: TabBar {
        id: tabs
        width: parent?.width ?? 0
        visible: institution.reading.loaded || institution.reading.busy

        TabButton {
            id: profile
            text: qsTr("Información")
        }
        TabButton {
            id: plan
            text: qsTr("Plan")
        }
        TabButton {
            id: admins
            text: qsTr("Admins")
            count: institution.reading.loaded ? page.detail.activeAdmins : -1
        }
        TabButton {
            id: students
            text: qsTr("Alumnos")
            onCheckedChanged: {
                if (checked && people.status === Loader.Null)
                    people.setSource(Navigator.urlOf("InstitutionStudentsPanel.qml"), {institutionId: page.institutionId});
            }
        }
        TabButton {
            id: status
            text: qsTr("Configuración avanzada")
        }
    }

    InstitutionScreenState {
        id: institution
        institutionId: page.institutionId
    }
    LeaveQuestion {
        unsaved: profileTab.unsaved || planTab.unsaved
        saving: profileTab.saving || planTab.saving
    }
    InstitutionProfileTab {
        id: profileTab
        visible: tabs.currentItem === profile
        institutionId: page.institutionId
        detail: page.detail
        onReloadRequested: institution.reload()
    }
    InstitutionPlanTab {
        id: planTab
        visible: tabs.currentItem === plan
        detail: page.detail
        onReloadRequested: institution.reload()
    }
    InstitutionAdminsTab {
        visible: tabs.currentItem === admins
        detail: page.detail
        onReloadRequested: institution.reload()
    }
    InstitutionStatusTab {
        visible: tabs.currentItem === status
        detail: page.detail
        unpaid: planTab.unpaid
        onReloadRequested: institution.reload()
        onPlanRequested: page.notePayment()
    }
    // The same that the institution's own people see.
    Loader {
        id: people
        width: parent.width
        visible: tabs.currentItem === students
    }
}
