add_feature(catalogue/courses
    SOURCES
        cataloguecourse.cpp cataloguecourse.h
        cataloguecoursesscreen.cpp cataloguecoursesscreen.h
        catalogueentry.cpp catalogueentry.h
        courseimport.cpp courseimport.h
    QML
        CatalogueCourseRow.qml
        CatalogueCoursesScreen.qml
        ImportCoursesDialog.qml
)
