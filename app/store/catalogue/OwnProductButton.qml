import QtQuick
import Tavello

/// Leads to a product where the signed-in person studies it. When they can't, it isn't there.
Button {
    required property storeProduct product
    required property productAccess access

    visible: access.begun
    icon.name: "play"
    text: ({
        course: qsTr("Ir al curso"),
        program: qsTr("Ir al programa"),
        career: qsTr("Ir a la carrera"),
        bundle: qsTr("Ir al bundle")
    })[access.kind] ?? ""
    Accessible.name: text + ": " + product.name
    onClicked: {
        if (access.kind === "course")
            HomeShell.open("course_detail", {courseId: access.productId, courseTitle: product.name});
        else
            HomeShell.open(StudentLearning.sectionOf(access.kind), {productId: access.productId});
    }
}
