pragma Singleton

import QtQuick
import QtQuick.Templates as T
import Tavello

/// Every colour, size and duration of the program. Sizes are logical pixels, durations milliseconds.
QtObject {
    readonly property bool light: Appearance.light
    readonly property bool sky: Appearance.automatic
    readonly property dayPalette dayPalette: Appearance.dayPalette

    // Text
    readonly property color textColor: sky ? dayPalette.text : light ? "#221E1C" : "#F1EDEA"
    readonly property color mutedTextColor: sky ? dayPalette.mutedText : light ? "#6B6663" : "#A8A3A0"

    // Surfaces, from the window's own to what lies on a card
    readonly property color backgroundColor: sky ? dayPalette.background : light ? "#F5F5F5" : "#1E1B18"
    readonly property color surfaceColor: sky ? withAlpha(dayPalette.background, light ? 0.6 : 0.72) : light ? "#FFFFFF" : "#2A2A2A"
    readonly property color opaqueSurfaceColor: sky ? dayPalette.background : light ? "#FFFFFF" : "#2A2A2A"
    readonly property color mutedSurfaceColor: sky ? withAlpha(dayPalette.mutedSurface, light ? 0.6 : 0.75) : light ? "#F5F5F5" : "#232323"
    readonly property color fieldFillColor: sky ? withAlpha(dayPalette.fieldFill, light ? 0.55 : 0.7) : light ? "#F3F4F6" : "#3A3A3A"
    readonly property color subtleOverlayColor: light ? "#12000000" : "#12FFFFFF"
    readonly property color borderColor: sky ? "transparent" : light ? "#E0E0E0" : "#3A3A3A"

    // The accent as a fill, the text on it, and the accent as a text
    readonly property color accentColor: Appearance.fillUnderText(Appearance.accentColor)
    readonly property color accentFillColor: sky ? withAlpha(dayPalette.fieldFill, light ? 0.55 : 0.7) : light ? "#F5F5F5" : "#3A3A3A"
    readonly property color textOnAccentColor: textOn(accentColor)
    readonly property color accentTextColor: readable(accentColor)

    // Signals: as a fill, and as a text
    readonly property color errorColor: "#DC2626"
    readonly property color successColor: "#16A34A"
    readonly property color warningColor: "#F59E0B"
    readonly property color movingColor: "#2563EB"
    /// By what a state means: State.Tone.
    readonly property var stateColors: [mutedTextColor, movingColor, warningColor, successColor, errorColor]
    readonly property color errorTextColor: readable(errorColor)
    readonly property color successTextColor: readable(successColor)
    readonly property color warningTextColor: readable(warningColor)

    /// The edge of the notifications.
    readonly property color panelBorderColor: light ? "#E8E3DE" : "#3A3632"

    /// Edges that a person must see: fields, outlined buttons. Stays in the day phases, where borderColor goes.
    readonly property color outlineColor: sky ? withAlpha(dayPalette.text, light ? 0.6 : 0.5) : light ? "#8A8480" : "#948E8A"
    readonly property color dividerColor: withAlpha(textColor, light ? 0.1 : 0.12)
    /// The groove of progress bars.
    readonly property color trackColor: withAlpha(textColor, light ? 0.16 : 0.2)
    // What a logo for the light and one for the dark theme are seen on, whatever the theme
    readonly property color lightLogoGround: "#FBF8F2"
    readonly property color darkLogoGround: "#1E1B18"
    /// The hairline around what floats.
    readonly property color edgeColor: light ? "#14000000" : "#1AFFFFFF"
    readonly property color raisedColor: "#24FFFFFF"
    readonly property color barrierColor: "#8A000000"

    // Shape and rhythm
    readonly property int radiusSmall: 6
    readonly property int radius: 10
    readonly property int radiusLarge: 14
    readonly property int space: 12
    readonly property int spaceMedium: 16
    readonly property int spaceLarge: 24
    readonly property int controlHeight: 40

    // Motion
    readonly property int quick: 120
    readonly property int calm: 200
    readonly property int slow: 260
    readonly property int fadeIn: 600
    readonly property int turn: 900
    readonly property var easeInOut: [0.645, 0.045, 0.355, 1, 1, 1]
    readonly property var easeOut: [0.215, 0.61, 0.355, 1, 1, 1]

    /// Whether anybody sees an item move; what would go on for long stops otherwise. Behind a dialog the whole page, which is
    /// blurred there, would be drawn anew for each step.
    function isSeen(item: Item): bool {
        if (!item.visible || !item.Window.window?.visible || item.Window.visibility === Window.Minimized)
            return false;
        let place = item;
        while (Appearance.modalRouteOpen && place && place !== item.T.Overlay.overlay)
            place = place.parent;
        return place !== null;
    }

    // Type
    readonly property string fontFamily: "Inter"
    readonly property string monospaceFamily: "monospace"
    readonly property real textScale: FontScaleStore.factor

    /// A text size in pixels at the text size that the person chose.
    function textSize(size: real): int {
        return Math.round(size * textScale);
    }
    /// The text with digits of equal width, for numbers below each other. The typeface has them among its private signs.
    function evenDigits(text: string): string {
        return text.replace(/[0-9]/g, digit => String.fromCharCode(0xE071 + Number(digit)));
    }
    function withAlpha(tone: color, alpha: real): color {
        return Qt.rgba(tone.r, tone.g, tone.b, alpha);
    }
    function opaqueColor(tone: color): color {
        return withAlpha(tone, 1);
    }
    function scaleColorOpacity(tone: color, factor: real): color {
        return withAlpha(tone, tone.a * factor);
    }
    /// Black or white: what is read best on a fill.
    function textOn(fill: color): color {
        return Appearance.textOn(fill);
    }
    /// The colour for texts and icons on the program's surfaces, darkened or lightened until it can be read there.
    function readable(tone: color): color {
        return Appearance.readableOn(opaqueColor(fieldFillColor), tone);
    }
}
