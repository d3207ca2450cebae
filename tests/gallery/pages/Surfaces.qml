import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    PageHeader {
        title: "Instituciones"
        subtitle: "Gestioná todas las organizaciones de la plataforma."

        Button { text: "Crear institución"; icon.name: "plus" }
    }
    Samples {
        title: "Cards"

        Card {
            width: 320
            title: "Verificación en dos pasos"
            subtitle: "Además de la contraseña, un código de tu celular."

            Label { width: parent.width; text: "Tu cuenta está protegida desde el 3 de marzo."; wrapMode: Text.Wrap }
            Divider {}
            Button { text: "Desactivar"; kind: Button.Outlined }
        }
        Card {
            width: 320
            padding: 8
            spacing: 2

            ItemDelegate { width: parent.width; text: "Resumen"; icon.name: "home"; highlighted: true }
            ItemDelegate {
                width: parent.width
                text: "Cursos"
                icon.name: "book-open"

                CountBadge { count: 3 }
            }
            ItemDelegate { width: parent.width; text: "Ana Gutiérrez"; subtitle: "ana@ejemplo.com"; icon.name: "user-check" }
            ItemDelegate { width: parent.width; text: "Certificados"; icon.name: "award"; enabled: false }
        }
        Card {
            width: 320
            title: "Matemática financiera"

            Row {
                spacing: 8
                Badge { text: "Activa"; tone: Theme.successColor }
                Badge { text: "Suspendida"; tone: Theme.errorColor }
                Badge { text: "Pendiente"; tone: Theme.warningColor; iconName: "clock" }
                Badge { text: "Nuevo" }
            }
            ProgressBar { width: parent.width; value: 0.6 }
        }
    }
    Samples {
        title: "Notices"

        Notice { width: 480; text: "Tu institución te inscribió en dos cursos nuevos." }
        Notice { width: 480; kind: Notice.Success; title: "Pago acreditado"; text: "Ya podés entrar al curso." }
        Notice { width: 480; kind: Notice.Warning; text: "Tu acceso vence el 12 de enero." }
        Notice {
            width: 480
            kind: Notice.Error
            title: "Error al cargar instituciones"
            text: "No hay conexión con el servidor. Revisá tu internet y probá de nuevo."

            Button { text: "Reintentar"; icon.name: "refresh-cw"; kind: Button.Outlined; size: 12 }
        }
    }
    Samples {
        title: "Text sizes"

        Label { text: "Título 24"; size: 24; weight: Font.Bold }
        Label { text: "Sección 18"; size: 18; weight: Font.Bold }
        Label { text: "Texto 14"; size: 14 }
        Label { text: "Apagado 13"; size: 13; color: Theme.mutedTextColor }
        Label { text: "Acento 14"; weight: Font.DemiBold; color: Theme.accentTextColor }
        Label { text: "Nota 11"; size: 11; color: Theme.mutedTextColor }
    }
}
