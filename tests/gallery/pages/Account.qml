import QtQuick
import Tavello
import TavelloGallery

Column {
    spacing: 28

    Samples {
        title: "The top of the screens before sign-in"

        BrandHeader {}
        ThemeModeSwitch {}
        LanguageSwitch {}
    }
    Samples {
        title: "About a person"

        PersonNameFields { width: 420; firstName: "Ana"; checked: true }
        BirthDateSelector {
            width: 420
            day: 5
            month: 9
            onEdited: (newDay, newMonth, newYear) => {
                day = newDay;
                month = newMonth;
                year = newYear;
            }
        }
    }
    Samples {
        title: "Phone numbers"

        PhoneNumberField { width: 420 }
        PhoneNumberField { width: 420; digits: "3624123456" }
        PhoneNumberField { width: 420; code: "+39"; digits: "12345678901234" }
        PhoneNumberField { width: 420; errorText: "El teléfono es obligatorio." }
        PhoneNumberField { width: 420; digits: "3624123456"; enabled: false }
    }
    Samples {
        title: "Codes and passwords"

        SixDigitCodeField { width: 300; text: "123 456" }
        SixDigitCodeField { width: 300 }
        PasswordRuleChecklist { password: "" }
        PasswordRuleChecklist { password: "secreta12345" }
    }
    Samples {
        title: "Legal text"

        LegalTextView {
            width: 620
            text: "# Términos de uso\n\nEstos términos rigen el uso de **Tavello** desde esta computadora.\n\n## 1. Tu cuenta\n\nSos responsable de lo que se hace con tu cuenta.\n\n> **Importante:** no compartas tu contraseña con nadie, ni siquiera con el soporte.\n\n- Tenés que ser mayor de 13 años.\n- Los datos que cargás tienen que ser **verdaderos**, y te comprometés a corregirlos cuando cambien para que la institución pueda encontrarte."
        }
    }
}
