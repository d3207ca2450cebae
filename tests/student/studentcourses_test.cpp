/*
 * Checks that the student's course list can be narrowed by institution and by name, and that both
 * conditions apply together.
 */
#include "studentcoursesscreen.h"
#include "testbackend.h"

class StudentCoursesTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void areFoundByNameAndInstitution()
    {
        TestBackend service;
        signIn("estudiante@demo.test");
        // Adds a course from a second institution; without it there would be only one to choose
        // from.
        service.database().run(
            "insert into course_enrollments (course_id, user_id, organization_id, status) "
            "select id, ?, organization_id, 'approved' from courses where name = 'Muebles con pocas herramientas'",
            {backend().currentUserId()});
        StudentCoursesScreenState state;
        QTRY_COMPARE(state.courses()->count(), 4);
        const QStringList institutions = state.institutions();
        QCOMPARE(institutions.size(), 2);
        QVERIFY(institutions.contains("Instituto Lapacho"));

        state.courses()->filter("institutionName", "Instituto Lapacho");
        QCOMPARE(state.courses()->count(), 3);
        // Capitals don't matter. The only match belongs to the other institution, so the filter
        // still hides it.
        state.courses()->setSearch("MUEBLES");
        QCOMPARE(state.courses()->count(), 0);
        // An empty value lifts the filter and leaves the search in force.
        state.courses()->filter("institutionName", "");
        QCOMPARE(state.courses()->count(), 1);
    }
};

QTEST_MAIN(StudentCoursesTest)
#include "studentcourses_test.moc"
