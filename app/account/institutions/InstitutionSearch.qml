pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Account

/// Where an instructor finds institutions and asks them for a link.
Column {
    id: page

    required property InstitutionLinksState links

    function takeFocus() {
        field.forceActiveFocus();
    }
    signal askForLink(institution: institutionEntry)
    onAskForLink: institution => Dialogs.ask(page, {
        title: qsTr("Solicitar vinculación a %1").arg(institution.name),
        hint: qsTr("Mensaje opcional para el admin de la institución"),
        acceptText: qsTr("Enviar solicitud"),
        progress: Qt.binding(() => links.acting)
    }, message => links.request(institution.id, message))

    spacing: 12

    InstitutionSearchState {
        id: search
    }
    Row {
        spacing: 12

        SearchField {
            id: field
            placeholderText: qsTr("Buscar institución por nombre")
            onSettled: text => search.search(text)
        }
        BusyIndicator {
            anchors.verticalCenter: parent.verticalCenter
            size: 18
            visible: search.reading.busy
        }
    }
    LoadFailureNotice {
        title: qsTr("No se pudo buscar")
        reading: search.reading
        onRetryRequested: search.again()
    }
    Label {
        width: parent.width
        visible: text !== ""
        text: {
            if (search.reading.failure)
                return "";
            if (search.more)
                return qsTr("Mostrando las primeras 20 coincidencias. Si no ves la tuya, escribí el nombre más completo.");
            if (search.reading.busy || results.count > 0)
                return "";
            return search.reading.loaded ? qsTr("No se encontraron instituciones.") : qsTr("Ingresá al menos 2 caracteres para buscar.");
        }
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    Column {
        width: parent.width
        visible: search.reading.failure === ""

        Repeater {
            id: results
            model: search.found

            InstitutionRow {
                id: line

                readonly property bool linked: page.links.memberOf.includes(row.id)
                readonly property bool waiting: page.links.waitingFor.includes(row.id)

                Badge {
                    visible: line.linked || line.waiting
                    text: line.linked ? qsTr("Ya estás vinculado") : qsTr("Solicitud pendiente")
                    tone: line.linked ? Theme.successColor : Theme.warningColor
                }
                Button {
                    visible: !line.linked && !line.waiting
                    kind: Button.Tonal
                    size: 12
                    text: qsTr("Solicitar vinculación")
                    Accessible.description: line.row.name
                    waiting: page.links.acting.busy
                    onClicked: page.askForLink(line.row)
                }
            }
        }
    }
}
