pragma Singleton

import QtQuick

/// What can be sold and taken, in words and pictures.
QtObject {
    function icon(kind: string): string {
        return ({program: "layers", career: "graduation-cap", bundle: "gift"})[kind] ?? "book-open";
    }
    function label(kind: string): string {
        return ({program: qsTr("Programa"), career: qsTr("Carrera"), bundle: qsTr("Bundle")})[kind] ?? qsTr("Curso");
    }
}
