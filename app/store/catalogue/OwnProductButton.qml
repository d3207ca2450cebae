import QtQuick
import Tavello

/// Leads to a product where the signed-in person studies it. Without one they don't have it, and it isn't there.
Button {
    id: button

    required property storeProduct product
    property learningProduct place: OwnProducts.placeOf(product, OwnProducts.all)

    visible: place.id !== ""
    icon.name: "play"
    text: ({
        course: qsTr("Ir al curso"),
        program: qsTr("Ir al programa"),
        career: qsTr("Ir a la carrera"),
        bundle: qsTr("Ir al bundle")
    })[place.kind] ?? ""
    Accessible.name: text + ": " + product.name
    onClicked: {
        if (place.kind === "course")
            HomeShell.open("course_detail", {courseId: place.id, courseTitle: product.name});
        else
            HomeShell.open(StudentLearning.sectionOf(place.kind), {productId: place.id});
    }
}
