import QtQuick

/// A grey place for a face.
SkeletonBlock {
    property real diameter: 32

    implicitWidth: diameter
    implicitHeight: diameter
    radius: diameter / 2
}
