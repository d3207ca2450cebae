import Tavello

/// Light, dark, or by the time of day.
SegmentedControl {
    options: [qsTr("Claro"), qsTr("Oscuro"), qsTr("Auto")]
    size: 12
    currentIndex: Appearance.automatic ? 2 : Appearance.light ? 0 : 1
    onActivated: index => {
        if (index === 2)
            Appearance.switchToDayPhasePalette();
        else
            Appearance.setThemeMode(index === 0 ? Appearance.Light : Appearance.Dark);
    }
}
