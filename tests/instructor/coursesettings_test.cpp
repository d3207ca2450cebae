/*
 * Checks how a course's settings and its grading scale are validated and saved. A table tests the
 * scale alone; the other tests open the settings on a test backend, change something there or in
 * the database behind their back, save, and look at both sides. General settings and grading are
 * saved separately, each with its own failure and its own mark for unsaved changes. The settings
 * must be loaded before a test edits them.
 */
#include "backendclient.h"
#include "coursesettings.h"
#include "snackbars.h"
#include "testbackend.h"
#include "userstores.h"

class CourseSettingsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void refusesScalesThatDecideNothing_data();
    void refusesScalesThatDecideNothing();
    void aHalfFailedSaveShowsWhatIsStored();
    void aDraftSentMeanwhileKeepsTheCourseAsItIs();
    void keepsWhatAColleagueWrote();
    void aLostAnswerIsNoFailure();
    void whatIsTypedDuringASaveStays();
    void nothingChangesWhileAnInstitutionAnswers();
    void saysWhatWaitsForApproval();

private:
    // The course opened by most tests; the signed-in instructor may edit it.
    static constexpr char ownDraft[] = "c0000000-0000-4000-8000-000000000009";
};

void CourseSettingsTest::refusesScalesThatDecideNothing_data()
{
    QTest::addColumn<GradingChoice>("choice");
    QTest::addColumn<QString>("answer");
    // The fields left out keep their defaults, which set no limit to resubmissions: these rows
    // expect null.
    const auto numeric = [](const char *pass, const char *correction) { return GradingChoice{true, pass, correction}; };
    // When grading goes by results the numbers may stay empty, and 80 and 40 are stored.
    QTest::newRow("by results") << GradingChoice{false, "", ""} << "80 40 null";
    // Spaces around a number are ignored. 1 is the lowest mark to pass, as it has to be above the
    // one for correction, which can be 0.
    QTest::newRow("lowest") << numeric(" 1 ", "0") << "1 0 null";
    QTest::newRow("zero") << numeric("0", "0") << "Las notas van de 0 a 100.";
    QTest::newRow("fraction") << numeric("7.5", "4") << "Las notas tienen que ser números.";
    // Equal marks leave nothing in between: below 60 fails and from 60 on passes.
    QTest::newRow("no room")
        << numeric("60", "60")
        << "La nota para aprobar tiene que ser mayor que la de \"a corrección\": con 60 y 60 no queda ningún rango para corregir.";
    // 0 is a limit of its own, no second try, and must not turn into null, which means no limit.
    QTest::newRow("no second try") << GradingChoice{false, "80", "40", false, "0"} << "80 40 0";
    QTest::newRow("odd limit") << GradingChoice{false, "80", "40", false, "-1"}
                               << "La cantidad de reentregas tiene que ser un número de 0 en adelante.";
}

void CourseSettingsTest::refusesScalesThatDecideNothing()
{
    QFETCH(GradingChoice, choice);
    QString answer;
    // A refused scale is thrown and not returned, so the text of the refusal takes the place of
    // the numbers and one column can check both outcomes.
    try {
        const QJsonObject row = gradingRow(choice);
        const QJsonValue limit = row["max_resubmissions"];
        answer = QString("%1 %2 %3")
                     .arg(row["pass_min"].toInt())
                     .arg(row["correction_min"].toInt())
                     .arg(limit.isNull() ? "null" : QString::number(limit.toInt()));
    } catch (const Refusal &refusal) {
        answer = refusal.text();
    }
    QTEST(answer, "answer");
}

void CourseSettingsTest::aHalfFailedSaveShowsWhatIsStored()
{
    TestBackend service;
    signIn("instructor@demo.test");
    // Takes any draft of this instructor, as the test needs no particular one.
    const QJsonArray drafts = wait(
        backend().from("courses").select("id").eq("approval_status", "draft").eq("created_by", backend().currentUserId()).rows());
    const QString draft = drafts.first()["id"].toString();
    CourseSettingsState settings;
    settings.open(draft);
    QTRY_VERIFY(settings.reading().loaded);
    QCOMPARE(settings.property("navigation").toString(), "free");
    settings.setProperty("name", " Maquetas ");
    settings.setProperty("navigation", "linear_fixed");
    // A value the service refuses. The name and the navigation are stored nevertheless, so the
    // save fails only in part.
    settings.setProperty("contentModel", "imposible");
    settings.save();
    QTRY_VERIFY(!settings.saving().failure().isEmpty());
    QCOMPARE(settings.property("navigation").toString(), "linear_fixed");
    // The refused value gives way to the stored one. The fields then match the database, and
    // nothing counts as unsaved despite the failure.
    QCOMPARE(settings.property("contentModel").toString(), "fixed");
    QVERIFY(!settings.isUnsaved());

    // A second state reads everything anew and so shows what was really stored, with the spaces
    // around the name gone.
    CourseSettingsState again;
    again.open(draft);
    QTRY_VERIFY(again.reading().loaded);
    QCOMPARE(again.property("name").toString(), "Maquetas");
    QCOMPARE(again.property("navigation").toString(), "linear_fixed");
}

void CourseSettingsTest::aDraftSentMeanwhileKeepsTheCourseAsItIs()
{
    TestBackend service;
    signIn("instructor@demo.test");
    CourseSettingsState settings;
    settings.open(ownDraft);
    QTRY_VERIFY(settings.reading().loaded);
    // Without claims the row below isn't written in the instructor's name.
    service.database().setClaims({});
    // Arrives after the settings were read, so only the save can find out that the course is under
    // review.
    service.database().run("insert into course_drafts (course_id, status) values (?, 'pending_review')", {ownDraft});
    settings.setProperty("navigation", "linear");
    settings.save();
    QTRY_VERIFY(settings.saving().failure().startsWith("Este curso tiene cambios en revisión"));
    QCOMPARE(service.database().value("select progression_mode from courses where id = ?", {ownDraft}), "free");
    // With changes under review there is no place left to save to.
    QCOMPARE(settings.property("target").toInt(), int(CourseSettingsState::Nowhere));
}

void CourseSettingsTest::keepsWhatAColleagueWrote()
{
    TestBackend service;
    signIn("instructor@demo.test");
    CourseSettingsState settings;
    settings.open(ownDraft);
    QTRY_VERIFY(settings.reading().loaded);
    // A colleague changes other fields after the settings were opened. Saving the name must not
    // write back the old values of these.
    service.database().run(
        "update courses set description = 'De una colega', progression_mode = 'linear' where id = ?", {ownDraft});
    service.database().run(
        "insert into course_assignment_settings (course_id, grading_type, pass_min, correction_min) values (?, 'numeric', 70, 40) "
        "on conflict do update set grading_type = excluded.grading_type, pass_min = excluded.pass_min",
        {ownDraft});
    settings.setProperty("name", "Maquetas");
    settings.save();
    QTRY_VERIFY(!settings.saving().busy);
    // Still based on the scale read at the start. Only the limit is changed, so the colleague's
    // type and passing mark have to survive.
    GradingChoice grading = settings.property("grading").value<GradingChoice>();
    grading.unlimited = false;
    grading.resubmissions = "2";
    settings.setProperty("grading", QVariant::fromValue(grading));
    settings.saveGrading();
    QTRY_VERIFY(!settings.savingGrading().busy);
    QCOMPARE(settings.saving().failure() + settings.savingGrading().failure(), "");
    QVERIFY(!settings.isUnsaved() && !settings.isGradingUnsaved());
    // Joins the stored values into one text: name, description and navigation, then the type
    // "numeric", 70 to pass and 2 resubmissions.
    QCOMPARE(service.database()
                 .value("select name || description || progression_mode || (select grading_type || pass_min || max_resubmissions "
                        "from course_assignment_settings where course_id = c.id) from courses c where id = ?",
                     {ownDraft})
                 .toString(),
        "MaquetasDe una colegalinearnumeric702");

    // What both have changed is told first.
    service.database().run("update courses set name = 'Láminas' where id = ?", {ownDraft});
    // This time the same fields change on both sides, and neither value may silently win.
    service.database().run("update course_assignment_settings set max_resubmissions = 5 where course_id = ?", {ownDraft});
    settings.setProperty("name", "Planos");
    grading = settings.property("grading").value<GradingChoice>();
    grading.resubmissions = "3";
    settings.setProperty("grading", QVariant::fromValue(grading));
    settings.save();
    settings.saveGrading();
    QTRY_VERIFY(!settings.saving().busy && !settings.savingGrading().busy);
    // The failure names the stored value, so the user sees what their own would replace; likewise
    // the 5 for the resubmissions.
    QVERIFY2(settings.saving().failure().contains("Láminas"), qPrintable(settings.saving().failure()));
    QVERIFY2(settings.savingGrading().failure().contains(": 5"), qPrintable(settings.savingGrading().failure()));
}

void CourseSettingsTest::aLostAnswerIsNoFailure()
{
    TestBackend service;
    signIn("instructor@demo.test");
    CourseSettingsState settings;
    settings.open(ownDraft);
    QTRY_VERIFY(settings.reading().loaded);
    settings.setProperty("name", "Maquetas");
    // The change is stored but its answer is lost. The save has to find that out and neither
    // report a failure nor leave the name marked as unsaved.
    service.disturb({{"call", "rest/courses"}, {"method", "PATCH"}, {"lose", true}});
    settings.save();
    QTRY_VERIFY(!settings.saving().busy);
    QCOMPARE(settings.saving().failure(), "");
    QVERIFY(!settings.isUnsaved());
}

void CourseSettingsTest::whatIsTypedDuringASaveStays()
{
    TestBackend service;
    signIn("instructor@demo.test");
    CourseSettingsState settings;
    settings.open(ownDraft);
    QTRY_VERIFY(settings.reading().loaded);
    // The text "070" is the number 70, so what is stored doesn't look like what was typed.
    settings.setGrading({true, "070", "40"});
    service.disturb({{"call", "rest/course_assignment_settings"}, {"method", "POST"}, {"hold", true}});
    settings.saveGrading();
    service.waitUntilDisturbed();
    // Typed while the first save is held. Its answer must not put the older value back into the
    // field.
    settings.setGrading({true, "75", "40"});
    service.calmDown();
    QTRY_VERIFY(!settings.savingGrading().busy);
    QCOMPARE(settings.property("grading").value<GradingChoice>().passMinimum, "75");
    // The finished save covered 70 and not 75, so there is still something to save. The second
    // save clears the mark.
    QVERIFY(settings.isGradingUnsaved());
    settings.saveGrading();
    QTRY_VERIFY(!settings.savingGrading().busy);
    QVERIFY(!settings.isGradingUnsaved());
}

void CourseSettingsTest::nothingChangesWhileAnInstitutionAnswers()
{
    TestBackend service;
    // An open agreement with an institution the author belongs to. The second placeholder, ?1, is
    // the first one again, so a single value is bound.
    service.database().run("insert into course_agreements (course_id, organization_id, instructor_id, agreement_type) "
                           "select ?, organization_id, user_id, 'loan' from organization_members where user_id = "
                           "(select created_by from courses where id = ?1) limit 1",
        {ownDraft});
    signIn("instructor@demo.test");
    // The settings learn from these stores that the course is on offer, so isOffered() has to be
    // awaited before saving.
    startTeachingStores(backend().currentUserId());
    CourseSettingsState settings;
    settings.open(ownDraft);
    QTRY_VERIFY(settings.reading().loaded && settings.isOffered());
    settings.setProperty("navigation", "linear");
    settings.save();
    settings.saveGrading();
    // Both saves have to be refused, each with its own failure.
    QTRY_VERIFY(!settings.saving().failure().isEmpty() && !settings.savingGrading().failure().isEmpty());
    QCOMPARE(service.database().value("select progression_mode from courses where id = ?", {ownDraft}), "free");
}

void CourseSettingsTest::saysWhatWaitsForApproval()
{
    TestBackend service;
    // With a draft open, some changes go into it and wait for approval, while others reach the
    // course directly.
    service.database().run("insert into course_drafts (course_id, status) values (?, 'draft')", {ownDraft});
    signIn("instructor@demo.test");
    CourseSettingsState settings;
    settings.open(ownDraft);
    QTRY_VERIFY(settings.reading().loaded);
    settings.setProperty("navigation", "linear");
    settings.save(); // it takes effect at once
    QTRY_COMPARE(snackBars().current().text, "Configuración guardada.");
    // Clears the first message, so that the one checked below comes from the second save.
    snackBars().close();
    // Unlike the navigation, the name goes into the draft, and the message has to say so.
    settings.setProperty("name", "Maquetas");
    settings.save();
    QTRY_VERIFY(snackBars().current().text.startsWith("Guardado en el borrador."));
}

QTEST_MAIN(CourseSettingsTest)
#include "coursesettings_test.moc"
