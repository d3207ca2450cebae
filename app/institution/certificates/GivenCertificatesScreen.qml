pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Institution

/// The certificates that the institution has given, and the picture on which they are drawn.
Page {
    id: page

    readonly property ShownList certificates: given.certificates
    readonly property bool withRevoked: certificates.filters.revoked === undefined

    function chooseStudent() {
        Dialogs.showAppDialog(page, students, {});
    }
    function give(person: rosterRow) {
        Dialogs.showAppDialog(page, giving, {userId: person.userId, studentName: person.name});
    }
    signal revoke(row: certificate)
    onRevoke: row => Dialogs.ask(page, {
        title: qsTr("Revocar certificado"),
        text: qsTr("\"%1\" de %2 deja de valer. En sus certificados lo va a ver como revocado, con este motivo. Queda registrado quién lo revocó.").arg(row.title).arg(row.studentName || row.studentEmail),
        hintLabel: qsTr("Motivo"),
        least: 10,
        acceptText: qsTr("Revocar"),
        danger: true,
        progress: Qt.binding(() => given.revoking)
    }, reason => given.revoke(row, reason))

    title: qsTr("Certificados")
    subtitle: qsTr("En el Catálogo, el menú de cada curso, programa y bundle dice qué certificado da y cuándo. Se otorgan solos al cumplirse. También podés emitir a mano o cargar certificados de otras entidades.")
    actions: Button {
        enabled: given.institutionId !== ""
        icon.name: "plus"
        text: qsTr("Agregar certificado")
        onClicked: page.chooseStudent()
    }

    GivenCertificatesState {
        id: given
    }
    Component {
        id: students

        StudentPickerDialog {
            property var chosen

            institutionId: given.institutionId
            onPicked: person => chosen = person
            // Once the keyboard is back where it was.
            onClosed: {
                if (chosen)
                    Qt.callLater(page.give, chosen);
            }
        }
    }
    Component {
        id: giving

        GiveCertificateDialog {
            institutionId: given.institutionId
            onSent: {
                page.certificates.search = ""; // the new one stands first
                given.reload();
            }
        }
    }
    Component {
        id: details

        Dialog {
            id: opened

            required property certificate row

            title: row.studentName || row.studentEmail
            text: row.studentName ? row.studentEmail : ""
            maximumWidth: 560

            CertificateCard { row: opened.row }
        }
    }
    Notice {
        visible: given.institutionId === ""
        text: qsTr("No hay una institución seleccionada.")
    }
    CertificateTemplateCard {
        visible: given.institutionId !== ""
    }
    LoadFailureNotice {
        title: qsTr("No se pudieron leer los certificados")
        reading: given.reading
        onRetryRequested: given.reload()
    }
    FilterBar {
        list: page.certificates
        filtered: false // the field's own cross and the other filter do that

        Label {
            height: 36
            rightPadding: 8
            verticalAlignment: Text.AlignVCenter
            text: qsTr("Emitidos")
            size: 16
            weight: Font.Bold
            Accessible.role: Accessible.Heading
        }
        SearchField {
            list: page.certificates
            placeholderText: qsTr("Buscar por alumno, curso o código")
            take: row => table.open(row)
            Keys.onDownPressed: table.go(0)
        }
        Chip {
            text: qsTr("Ver revocados")
            selected: page.withRevoked
            onClicked: page.certificates.filter("revoked", selected ? false : null)
        }
    }
    LoadingArea {
        reading: given.reading
        empty: page.certificates.empty
        contentHeight: table.height
        skeleton: SkeletonTable { leadingSize: 32 }
        emptyView: EmptyState {
            readonly property bool searched: page.certificates.search !== ""
            readonly property bool allRevoked: !searched && page.certificates.total > 0

            iconName: searched ? "search" : "award"
            title: searched ? qsTr("Ningún certificado coincide con la búsqueda")
                : allRevoked ? qsTr("Todos los certificados están revocados") : qsTr("Todavía no hay certificados")
            actionText: searched ? qsTr("Borrar la búsqueda") : allRevoked ? qsTr("Ver revocados") : qsTr("Agregar certificado")
            onActionRequested: {
                if (searched)
                    page.certificates.search = "";
                else if (allRevoked)
                    page.certificates.filter("revoked", null);
                else
                    page.chooseStudent();
            }
        }

        DataTable {
            id: table
            width: parent.width
            model: page.certificates
            onOpened: row => Dialogs.showAppDialog(page, details, {row: row})
            button: RowButton {
                visible: !row.revoked
                icon.name: "ban"
                text: qsTr("Revocar")
                onClicked: page.revoke(row)
            }
            menu: RowMenu {
                id: menu

                MenuItem { text: qsTr("Ver certificado"); icon.name: "award"; onTriggered: Dialogs.showAppDialog(page, details, {row: menu.row}) }
                MenuItem { text: qsTr("Revocar"); icon.name: "ban"; danger: true; enabled: !menu.row.revoked; onTriggered: page.revoke(menu.row) }
            }

            PersonColumn { title: qsTr("Alumno"); sortKey: "studentName"; text: row => row.studentName || row.studentEmail; note: row => row.studentName ? row.studentEmail : "" }
            TextColumn { title: qsTr("Certificado"); sortKey: "title"; text: row => row.title; note: row => [row.scopeText, row.issuerName].filter(part => part).join(" · ") }
            TextColumn { title: qsTr("Código"); width: 180; text: row => row.kind === "issued" ? row.code : "" }
            DateColumn { title: qsTr("Fecha"); sortKey: "issuedAt"; text: row => row.issuedDate }
            BadgeColumn { title: qsTr("Estado"); visible: page.withRevoked; width: 130; kind: "certificate"; code: row => row.revoked ? "revoked" : "issued" }
        }
    }
    ListMemory {
        list: page.certificates
        view: table
        choice: page.withRevoked ? "revoked" : ""
        onBroughtBack: choice => page.certificates.filter("revoked", choice ? null : false)
    }
}
