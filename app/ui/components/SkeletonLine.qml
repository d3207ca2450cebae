import QtQuick

/// A grey place for a line of text.
SkeletonBlock {
    implicitHeight: 12
    radius: height / 2
}
