import QtQuick
import Tavello
import Tavello.Account

/// The institutions that an instructor works with, and the way to others.
Page {
    id: screen

    property int initialTab: 0

    title: qsTr("Vínculos")
    subtitle: qsTr("Instituciones a las que estás vinculado, solicitudes y buscador.")
    reading: state.reading
    failureTitle: qsTr("No se pudieron cargar tus vínculos")
    onRetryRequested: state.reload()
    Component.onCompleted: {
        if (initialTab === 2)
            finder.takeFocus();
    }
    above: [
        StudentInvitationsPanel {},
        TabBar {
            id: tabs
            width: parent?.width ?? 0
            Component.onCompleted: currentIndex = Math.max(0, Math.min(screen.initialTab, 2))

            TabButton {
                text: qsTr("Mis vinculaciones")
                count: state.reading.loaded ? linked.count : -1
            }
            TabButton {
                text: qsTr("Solicitudes")
                count: state.reading.loaded ? state.waitingFor.length : -1
            }
            TabButton {
                text: qsTr("Buscar institución")
            }
        }
    ]

    InstitutionLinksState {
        id: state
    }
    LinkedInstitutions {
        id: linked
        width: parent.width
        visible: tabs.currentIndex === 0
        links: state
        onSearchRequested: {
            tabs.currentIndex = 2;
            finder.takeFocus();
        }
    }
    MembershipRequests {
        width: parent.width
        visible: tabs.currentIndex === 1
        links: state
    }
    InstitutionSearch {
        id: finder
        width: parent.width
        visible: tabs.currentIndex === 2
        links: state
    }
}
