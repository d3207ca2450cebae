import Tavello

/// The institution that the person works in, or whose courses they look at.
HeaderChooser {
    readonly property var institutions: HomeShell.institutions

    label: qsTr("Institución")
    icon.name: "building-2"
    options: institutions.map(institution => institution.name)
    currentIndex: institutions.findIndex(institution => institution.id === HomeShell.institutionId)
    onActivated: index => HomeShell.chooseInstitution(institutions[index].id)
}
