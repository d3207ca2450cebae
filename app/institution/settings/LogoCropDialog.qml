pragma ComponentBehavior: Bound

import QtQuick
import Tavello
import Tavello.Institution

/// Lets somebody cut a logo and stores what is left of it.
Dialog {
    id: dialog

    required property InstitutionLogoState logo
    required property url source
    required property size picture

    title: logo.variant === "light" ? qsTr("Recortar logo modo claro") : qsTr("Recortar logo modo oscuro")
    acceptText: qsTr("Aplicar")
    maximumWidth: 800
    unsaved: false
    dismissible: false
    closeOnAccept: false
    busy: logo.changing.busy
    failure: logo.changing.failure
    onAccepted: logo.crop(crop.pixels)

    LogoCrop {
        id: crop
        picture: dialog.picture
    }
    Connections {
        target: dialog.logo
        function onStored() {
            dialog.close();
        }
    }
    LogoCropArea {
        width: parent?.width ?? 0
        height: Math.max(160, Math.min(440, dialog.maximumHeight - 240))
        enabled: !dialog.busy
        crop: crop
        source: dialog.source
        color: dialog.logo.variant === "light" ? Theme.lightLogoGround : Theme.darkLogoGround
    }
    SegmentedControl {
        readonly property var ratios: [0, 1, 3]

        enabled: !dialog.busy
        options: [qsTr("Libre"), qsTr("1:1 cuadrado"), qsTr("3:1 wordmark")]
        currentIndex: ratios.indexOf(crop.ratio)
        onActivated: index => crop.ratio = ratios[index]
    }
}
