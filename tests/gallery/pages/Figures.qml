import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "Figures: spread evenly; the first two lead somewhere"

        StatTiles {
            StatTile { iconName: "book-open"; label: "Cursos publicados"; value: 12; leads: true }
            StatTile { iconName: "clipboard-check"; label: "Trabajos aprobados"; value: 3; unit: "trabajos"; caption: "2 en revisión"; tone: Theme.successColor; leads: true }
            StatTile { iconName: "clock"; label: "Horas de estudio"; value: "2,5"; unit: "h"; tone: "#7E57C2" }
            StatTile { iconName: "users"; label: "Alumnos con acceso activo a algún curso"; hint: "Disponible próximamente"; tone: Theme.warningColor }
            StatTile { iconName: "dollar-sign"; label: "Ingresos del mes"; value: "AR$ 12.450.300,50"; tone: "#0EA5E9" }
        }
        StatTiles {
            StatTile { iconName: "video"; label: "Videos en biblioteca"; loading: true }
            StatTile { iconName: "inbox"; label: "Consultas sin respuesta"; value: 0 }
        }
    }
    Samples {
        title: "Bar charts"

        Card {
            width: 480
            title: "Tiempo de estudio"
            subtitle: "12,5 h esta semana"

            BarChart {
                width: parent.width
                labels: ["Lun", "Mar", "Mié", "Jue", "Vie", "Sáb", "Dom"]
                values: [1.5, 0, 3, 2.5, 4, 1.5, 0]
                format: hours => hours.toLocaleString(Qt.locale(), "f", hours % 1 ? 1 : 0) + " h"
            }
        }
        Card {
            width: 480
            title: "Alumnos por curso"
            subtitle: "1.204 alumnos"

            BarChart {
                width: parent.width
                labels: ["Matemática financiera", "Historia del arte latinoamericano", "Biología I", "Química orgánica y laboratorio"]
                values: [640, 72, 310, 182]
                tone: Theme.successColor
            }
        }
        Card {
            width: 480
            title: "Inscripciones por día"
            subtitle: "Marzo"

            BarChart {
                width: parent.width
                labels: Array.from({length: 31}, (_, day) => (day + 1) + "/3")
                values: labels.map((_, day) => (day * 7919) % 23)
            }
        }
        Card {
            width: 480
            title: "Tiempo de estudio"
            subtitle: "Nada esta semana"

            BarChart {
                width: parent.width
                labels: ["Lun", "Mar", "Mié", "Jue", "Vie", "Sáb", "Dom"]
                values: [0, 0, 0, 0, 0, 0, 0]
            }
        }
        Card {
            width: 480
            title: "Video entregado"

            BarChart {
                width: parent.width
                compact: true
                labels: Array.from({length: 31}, (_, day) => day + 1)
                values: labels.map(day => day > 19 ? null : day % 6 === 0 ? 0 : 12 + (day * 31) % 17)
                describe: index => "Día " + labels[index] + ": " + (values[index] === null ? "sin entrega" : values[index] + " GB")
            }
        }
        Card {
            width: 480
            title: "Vacío"

            BarChart { width: parent.width }
        }
    }
}
