import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "Dialogs"

        Button { text: "Confirmar"; onClicked: confirm.open() }
        Button {
            text: "Eliminar"
            onClicked: Dialogs.ask(this, {
                title: "Eliminar carpeta",
                text: "Los cursos de «Primer año» pasan a la lista principal. No se elimina ningún curso.",
                acceptText: "Eliminar",
                danger: true,
                progress: Qt.binding(() => removal.action)
            }, () => removal.start())

            SampleAction {
                id: removal
            }
        }
        Button {
            text: "Rechazar"
            onClicked: Dialogs.ask(this, {
                title: "Rechazar el curso",
                text: "Vuelve a quien lo escribió, con lo que le digas.",
                hintLabel: "Qué hay que cambiar",
                hint: "Explicalo en una o dos frases",
                least: 10,
                acceptText: "Rechazar",
                danger: true
            }, words => SnackBars.show(words))
        }
        Button { text: "Con campos"; onClicked: form.open() }
        Button { text: "Video externo"; onClicked: video.open() }
        Button {
            text: "Contraseña"
            onClicked: Dialogs.showAppDialog(this, credentials, {email: "ana@demo.test", password: "k3mq9x7d2p", note: "Primero tiene que activar la cuenta."})
        }
        Button { text: "Sólo texto"; onClicked: Dialogs.showAppDialog(this, message, {}) }
    }
    Samples {
        title: "What lies behind"

        Card { width: 320; title: "Matemática financiera"; subtitle: "12 módulos" }
        Card { width: 320; title: "Historia del arte"; subtitle: "8 módulos" }
        Item { width: 1; height: 420 }
    }

    Dialog {
        id: confirm
        title: "Publicar el curso"
        text: "Los alumnos inscriptos van a recibir un aviso."
        acceptText: "Publicar"
    }
    Dialog {
        id: form
        title: "Datos personales"
        text: "Así te ven tus docentes y compañeros."
        acceptText: "Guardar"
        acceptEnabled: name.length > 0

        TextField { id: name; width: parent.width; label: "Nombre"; text: "Ana" }
        TextField { width: parent.width; label: "Apellido"; text: "Gutiérrez" }
        ComboBox { width: parent.width; label: "País"; model: ["Argentina", "Brasil", "Chile"] }
    }
    ExternalVideoDialog { id: video }
    Component { id: credentials; GeneratedCredentialsDialog {} }
    Component {
        id: message

        Dialog {
            title: "Clase en vivo"
            text: "La clase empieza a las 18:00. Vas a poder entrar diez minutos antes."
        }
    }
    Component.onCompleted: form.open()
}
