pragma ComponentBehavior: Bound

import QtQuick
import Tavello

/// Files a question under a category. Without one it is a general question. It is made when it opens.
Menu {
    id: menu

    required property var categories
    property string categoryId
    /// Offers to make a new one.
    property bool creates: false

    signal chosen(categoryId: string)
    signal newCategoryRequested

    MenuItem {
        checkable: true
        checked: menu.categoryId === ""
        text: qsTr("General")
        onTriggered: menu.chosen("")
    }
    Instantiator {
        model: menu.categories
        delegate: MenuItem {
            required property forumCategory modelData

            checkable: true
            checked: modelData.id === menu.categoryId
            text: modelData.name
            onTriggered: menu.chosen(modelData.id)
        }
        onObjectAdded: (index, item) => menu.insertItem(index + 1, item)
        onObjectRemoved: (index, item) => menu.removeItem(item)
    }
    MenuItem {
        visible: menu.creates
        icon.name: "plus"
        text: qsTr("Nueva categoría")
        onTriggered: menu.newCategoryRequested()
    }
}
