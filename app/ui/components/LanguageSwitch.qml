import QtQuick
import Tavello

/// The language of the program.
SegmentedControl {
    readonly property var languages: ["es", "en", "pt"]

    options: ["ES", "EN", "PT"]
    size: 12
    currentIndex: languages.indexOf(AppLocaleController.language)
    onActivated: index => AppLocaleController.setAppLanguage(languages[index])
}
