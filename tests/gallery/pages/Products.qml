import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "Content model"

        ContentModelBadge { compact: true; contentModel: "fixed" }
        ContentModelBadge { compact: true; contentModel: "evolving" }
        ContentModelBadge { contentModel: "evolving" }
        ContentModelSelector { width: 460; onChosen: model => contentModel = model }
        ContentModelSelector { width: 460; enabled: false; hasStudents: true; contentModel: "evolving" }
    }
    Samples {
        title: "Dashboard lists"

        Column {
            width: 460
            spacing: 4

            DashboardSectionHeader { title: "Entregas por corregir"; target: "Trabajos prácticos" }
            DashboardListCard {
                model: ["Ensayo sobre fotosíntesis", "Informe de laboratorio con un título que no entra en el renglón"]
                row: DashboardListRow { required property string modelData; text: modelData; subtitle: "Biología I"; kind: "submission"; code: "submitted" }
            }
        }
        DashboardListCard { width: 460; emptyText: "No hay entregas por corregir." }
    }
    Samples {
        title: "Certificates and recognitions"

        CertificateProgressCard { width: 460; progress: SampleRecords.course }
        CertificateProgressCard { width: 460; progress: SampleRecords.career }
        ProfileBadgeTile { badge: SampleRecords.badge }
        ProfileBadgeTile { wide: true; badge: SampleRecords.badge }
    }
    Samples {
        title: "Sharing and filters"

        ShareActionButton { icon.name: "copy"; text: "Copiar enlace" }
        ShareActionButton { icon.name: "message-circle"; text: "WhatsApp"; accent: Theme.successColor }
        Button { text: "Compartir"; kind: Button.Tonal; onClicked: share.open() }
        FilterDropdown { items: [{text: "Todos los cursos", value: "all"}, {text: "Biología I", value: "bio"}]; value: "bio"; onChosen: choice => value = choice }
        CountBadge { count: 7 }
        CountBadge { count: 120 }

        ProductShareSheet {
            id: share
            productName: "Biología I"
            message: "Compartí este enlace: quien lo abra ve el curso en el Store."
            link: "https://www.tavello.example/s/course/7f1c"
        }
    }
}
