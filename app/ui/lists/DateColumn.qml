import QtQuick

/// Dates, one digit below the other.
NumberColumn {
    width: 110
    alignment: Qt.AlignLeft
}
