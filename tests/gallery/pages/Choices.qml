import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "Check boxes"

        CheckBox { text: "Recordarme" }
        CheckBox { text: "Recordarme"; checked: true }
        CheckBox { text: "Algunos"; tristate: true; checkState: Qt.PartiallyChecked }
        CheckBox { text: "Deshabilitado"; checked: true; enabled: false }
        CheckBox { width: 260; text: "Leí y acepto los Términos de uso y la Política de privacidad de la plataforma." }
    }
    Samples {
        title: "Radio buttons"

        RadioButton { text: "Una vez"; checked: true }
        RadioButton { text: "Cada mes" }
        RadioButton { text: "Deshabilitado"; enabled: false }
    }
    Samples {
        title: "Switches"

        Switch { text: "Avisos por email" }
        Switch { text: "Avisos por email"; checked: true }
        Switch { checked: true }
        Switch { text: "Deshabilitado"; enabled: false }
    }
    Samples {
        title: "Sliders"

        Slider { value: 0.4 }
        Slider { value: 0.7; enabled: false }
    }
    Samples {
        title: "Progress"

        ProgressBar { value: 0.35 }
        ProgressBar { value: 1 }
        ProgressBar { indeterminate: true }
        BusyIndicator {}
        BusyIndicator { size: 18 }
    }
}
