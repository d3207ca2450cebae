pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.People

/// The certificates that the institution has given a student.
Column {
    id: tab

    required property string userId
    required property string studentName

    width: parent?.width ?? 0
    spacing: 12
    onVisibleChanged: {
        if (visible && !held.reading.loaded)
            held.reload();
    }

    StudentCertificatesState {
        id: held
        userId: tab.userId
    }
    Component {
        id: giving

        GiveCertificateDialog {
            institutionId: held.institutionId
            userId: tab.userId
            studentName: tab.studentName
            onSent: held.reload()
        }
    }
    TabHeading {
        title: qsTr("Certificados")

        Button {
            icon.name: "plus"
            text: qsTr("Agregar certificado")
            onClicked: Dialogs.showAppDialog(tab, giving, {})
        }
    }
    Label {
        width: parent.width
        text: qsTr("Se otorgan solos según el certificado de cada curso, programa o bundle. Acá podés emitirlos a mano o cargar uno de otra entidad (archivo o enlace a su portal). El alumno los ve en Certificados.")
        size: 13
        color: Theme.mutedTextColor
        wrapMode: Text.Wrap
    }
    LoadFailureNotice {
        title: qsTr("No se pudieron leer los certificados")
        reading: held.reading
        onRetryRequested: held.reload()
    }
    LoadingArea {
        reading: held.reading
        empty: list.count === 0
        contentHeight: column.height
        skeleton: SkeletonListRows { count: 3; rowHeight: 90 }
        emptyView: EmptyState {
            iconName: "award"
            title: qsTr("Este alumno todavía no tiene certificados en tu institución")
        }

        Column {
            id: column
            width: parent.width
            spacing: 8

            Repeater {
                id: list
                model: held.certificates
                CertificateCard {}
            }
        }
    }
}
