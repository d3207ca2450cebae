/*
 * Tests how institutions edit their accreditations and how an operator reviews them, from the
 * states that pages use down to the rows in the database. Each test starts with a new backend and
 * a signed-in administrator, and switches accounts by signing in again. Calls are made to fail
 * once through disturb, and plain SQL then shows what was really stored. States work
 * asynchronously, so the helpers wait for them to stop being busy before anything is checked.
 */
#include "accreditationeditor.h"
#include "accreditationreview.h"
#include "fakeoutside.h"
#include "testbackend.h"

#include <QImage>
#include <QTemporaryDir>

namespace {
// The tests count on this institution starting with two accreditations.
const QString Lapacho = "b0000000-0000-4000-8000-000000000001";

// Returns once reading has ended, well or badly, so a caller that needs the rows has to know that
// nothing disturbed the read.
std::unique_ptr<AccreditationEditorState> editorOf(const QString &institutionId)
{
    auto editor = std::make_unique<AccreditationEditorState>();
    editor->setInstitutionId(institutionId);
    waitUntil([&] { return !editor->reading().busy; });
    return editor;
}

// Waits for the end, not for success: callers look at the failure themselves.
void save(AccreditationEditorState &editor)
{
    editor.save();
    waitUntil([&] { return !editor.saving().busy; });
}

// In the order of the editor's rows, which may differ from what is stored.
QStringList companies(const AccreditationEditorState &editor)
{
    QStringList names;
    for (const AccreditationDraft &row : editor.all())
        names.append(row.entry.company);
    return names;
}
}

class AccreditationsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_service = std::make_unique<TestBackend>();
        signIn("administracion@demo.test");
    }
    void cleanup() { m_service.reset(); }

    void savesOnlyWhatCouldBeRead();
    void twoColleaguesKeepEachOthersChanges();
    void chosenLogosBelongToTheirInstitution();
    void fromItsDeclarationToTheDecisionAndBack();

private:
    QString value(const QByteArray &sql) { return m_service->database().value(sql).toVariant().toString(); }
    // Joins one value per row with commas, highest sort_order first. The argument goes into the
    // SQL as it is, so it can be an expression as well as a column.
    QString stored(const QByteArray &what = "company")
    {
        return value("select group_concat(it) from (select " + what +
            " it from organization_accreditations where organization_id = '" + Lapacho.toUtf8() + "' order by sort_order desc)");
    }

    std::unique_ptr<TestBackend> m_service;
};

void AccreditationsTest::savesOnlyWhatCouldBeRead()
{
    const QString before = stored();
    // The editor never gets its rows here. Saving it must leave the table alone instead of
    // replacing the stored rows with an empty list.
    m_service->disturb({{"call", "rest/organization_accreditations"}, {"times", 1}, {"drop", true}});
    const auto editor = editorOf(Lapacho);
    QVERIFY(!editor->reading().failure().isEmpty());
    save(*editor);
    QCOMPARE(stored(), before);

    editor->load();
    QTRY_COMPARE(editor->count(), 2);
    // The new row is the third, and messages count from 1, hence "fila 3".
    editor->add();
    save(*editor);
    QCOMPARE(editor->saving().failure(), "Completá tipo y empresa en la fila 3.");
    const QString added = editor->all().last().id;
    // Rows are addressed by id, which still fits after they are moved or others are removed.
    editor->write(added, "kind", "Socio");
    editor->write(added, "company", "Unión de Talleres");
    editor->write(added, "verifyUrl", "http://union.example");
    save(*editor);
    QVERIFY(editor->saving().failure().contains("fila 3 tiene que empezar con https://"));
    editor->write(added, "verifyUrl", "");

    // It is saved, but the answer never comes.
    m_service->disturb({{"call", "rpc/save_org_accreditations"}, {"times", 1}, {"lose", true}});
    save(*editor);
    QVERIFY(!editor->saving().failure().isEmpty() && editor->isUnsaved());
    // Saving again must neither add the row twice nor take the first, unanswered save for somebody
    // else's change.
    save(*editor);
    QVERIFY(!editor->isUnsaved() && !editor->property("changedElsewhere").toBool());
    QCOMPARE(stored(), before + ",Unión de Talleres");
    // Adding a row doesn't cost the untouched ones their verification.
    QCOMPARE(editor->all().first().review().reviewStatus, "verified");
}

void AccreditationsTest::twoColleaguesKeepEachOthersChanges()
{
    // Both read the same two rows before either saves, so Ana's copy is out of date once Beto has
    // saved.
    const auto ana = editorOf(Lapacho);
    const auto beto = editorOf(Lapacho);
    beto->add();
    beto->write(beto->all()[2].id, "kind", "Socio");
    beto->write(beto->all()[2].id, "company", "Unión de Talleres");
    beto->write(beto->all()[0].id, "code", "CRC-9");
    // Puts the new row first; the one with the changed code becomes the second.
    beto->move(2, 0);
    save(*beto);

    ana->write(ana->all()[0].id, "company", "Consejo Nacional");
    ana->remove(ana->all()[1].id);
    save(*ana);
    // Nothing of hers is stored yet: the table still holds Beto's three rows, and her editor has
    // merged them with her changes for her to look at. Her removal of the second row stands, since
    // Beto hadn't touched that one.
    QVERIFY(ana->property("changedElsewhere").toBool());
    QCOMPARE(stored(), "Unión de Talleres,Consejo Regional de Capacitación,Red de Calidad Educativa");
    // Both have changed the first one: each version is there.
    QCOMPARE(companies(*ana), QStringList({"Consejo Nacional", "Unión de Talleres", "Consejo Regional de Capacitación"}));
    // She drops Beto's version of the row that both changed. Now that she has seen his changes,
    // her save goes through.
    ana->remove(ana->all()[2].id);
    save(*ana);
    QCOMPARE(stored(), "Consejo Nacional,Unión de Talleres");
}

void AccreditationsTest::chosenLogosBelongToTheirInstitution()
{
    QTemporaryDir folder;
    const QString logo = folder.filePath("logo.png");
    QImage picture(30, 20, QImage::Format_RGB32);
    picture.fill(Qt::red);
    QVERIFY(picture.save(logo));
    FakeOutside outside;
    // She looks after two institutions.
    signIn(value("select email from profiles where id = 'a0000000-0000-4000-8000-000000000012'"));
    const auto editor = editorOf("b0000000-0000-4000-8000-000000000004");
    editor->add();
    const QString row = editor->all().first().id;
    editor->write(row, "kind", "Socio");
    editor->write(row, "company", "Unión");

    // What was refused is dropped, what got lost is sent with the rest.
    m_service->disturb({{"call", "functions/upload-org-logo"}, {"times", 1}, {"fail", QJsonObject{{"status", 413}}}});
    // Stands in for the file that the user picks, and is set again before each choice.
    outside.answers = {logo};
    editor->chooseLogo(row, false);
    QTRY_COMPARE(editor->uploading().failure(), "La imagen es demasiado grande. Elegí una más liviana.");
    // A refused picture would be refused again, so the row doesn't keep the file.
    QVERIFY(editor->all().first().lightFile().isEmpty());
    m_service->disturb({{"call", "functions/upload-org-logo"}, {"times", 1}, {"drop", true}});
    outside.answers = {logo};
    editor->chooseLogo(row, false);
    QTRY_VERIFY(!editor->uploading().failure().isEmpty());
    // After a lost connection the row keeps the local file, and the save below uploads it.
    QCOMPARE(editor->all().first().lightFile(), QUrl::fromLocalFile(logo));
    save(*editor);
    QVERIFY(!editor->isUnsaved());
    // A single entry in the result shows that one picture is in use, and that it is filed under
    // the institution being edited and not under her other one.
    const QByteArray stored =
        "select group_concat(organization_id || variant) from organization_images where url in (select logo_light_url from organization_accreditations)";
    QCOMPARE(value(stored), "b0000000-0000-4000-8000-000000000004accreditation");

    // The old one goes once the new one is saved.
    const QString first = editor->all().first().entry.lightLogoUrl;
    // Counts the pictures stored under the first address, which stays fixed while the row moves on
    // to a new one.
    const auto kept = [&] {
        return m_service->database().value("select count(*) from organization_images where url = ?", {first}).toInt();
    };
    outside.answers = {logo};
    editor->chooseLogo(row, false);
    // Waits for the new address too, as not being busy alone doesn't show that the picture was
    // replaced.
    QTRY_VERIFY(!editor->uploading().busy && editor->all().first().entry.lightLogoUrl != first);
    // Until the save, the stored row still points at the old picture, so deleting it earlier would
    // leave a broken logo.
    QCOMPARE(kept(), 1);
    save(*editor);
    QTRY_COMPARE(kept(), 0);
}

void AccreditationsTest::fromItsDeclarationToTheDecisionAndBack()
{
    const auto institution = editorOf(Lapacho);
    institution->write(institution->all()[0].id, "code", "CRC-9");
    save(*institution);
    // Changing the code of a verified accreditation sends it back to review.
    QCOMPARE(institution->all()[0].review().reviewStatus, "pending");

    signIn("operador@demo.test");
    AccreditationReviewState reviews;
    reviews.setProperty("institutionId", Lapacho);
    m_service->disturb({{"call", "rest/organization_accreditations"}, {"times", 1}, {"drop", true}});
    reviews.load();
    QTRY_VERIFY(!reviews.reading().failure().isEmpty() && !reviews.reading().loaded);
    reviews.load();
    // Both rows wait: the one just changed and another that was pending before.
    QTRY_COMPARE(reviews.pending(), 2);
    const QString first = reviews.all()[0].id;
    const QString second = reviews.all()[1].id;
    // Like save, waits for the end of the call and leaves the outcome to the checks.
    const auto decide = [&](const QString &id, const QString &status) {
        reviews.decide(id, status);
        waitUntil([&] { return !reviews.deciding().busy; });
    };
    reviews.writeNote(first, "Falta el certificado.");
    // This note isn't sent yet. It has to survive the decision on the other row and the refresh
    // that follows.
    reviews.writeNote(second, "A medio escribir");
    m_service->disturb({{"call", "rpc/master_review_accreditation"}, {"times", 1}, {"drop", true}});
    decide(first, "rejected");
    QVERIFY(!reviews.deciding().failure().isEmpty());
    // The typed note is still there after the failure, so the operator can simply try again.
    QCOMPARE(reviews.all()[0].note, "Falta el certificado.");
    m_service->disturb({{"call", "rpc/master_review_accreditation"}, {"times", 1}, {"lose", true}});
    decide(first, "rejected");
    // This time the decision was stored and only its answer got lost, so it counts as done and no
    // failure is shown.
    QCOMPARE(reviews.deciding().failure(), "");
    QCOMPARE(reviews.all()[0].entry.reviewStatus, "rejected");
    QCOMPARE(reviews.all()[1].note, "A medio escribir");

    signIn("administracion@demo.test");
    institution->load();
    QTRY_COMPARE(institution->all()[0].review().reviewNote, "Falta el certificado.");
    // The first row was rejected; changing its code makes it pending again. The reviewer's list
    // isn't reloaded and still shows CRC-9.
    institution->write(institution->all()[0].id, "code", "CRC-10");
    institution->write(institution->all()[1].id, "company", "Cámara de Diseño del Sur");
    save(*institution);

    // Nobody verifies what they haven't seen.
    signIn("operador@demo.test");
    // The decision doesn't go through, because the row has changed since it was read. The list
    // shows the new code instead, still pending, and the operator has to decide again.
    decide(first, "verified");
    QCOMPARE(reviews.all()[0].entry.code, "CRC-10");
    QCOMPARE(reviews.all()[0].entry.reviewStatus, "pending");
    // Changes only the second row, behind the reviewer's back. The first still matches what is on
    // screen, so its verification succeeds, and the refresh brings in CRC-11.
    m_service->database().run("update organization_accreditations set code = 'CRC-11' where code <> 'CRC-10'");
    decide(first, "verified");
    QCOMPARE(reviews.all()[1].entry.code, "CRC-11");
    m_service->database().run("update organization_accreditations set review_status = 'verified'"); // a colleague
    // The colleague's decision came first, so this rejection isn't applied and the row shows as
    // verified.
    decide(second, "rejected");
    QCOMPARE(reviews.all()[1].entry.reviewStatus, "verified");
    decide(second, "verified");
    // The first row ends without its old note, the second with the one half written earlier.
    // Without ifnull, a row with no note would be null as a whole, and group_concat would skip it.
    QCOMPARE(stored("review_status || ifnull(review_note, '')"), "verified,verifiedA medio escribir");
}

// The test class is declared in a .cpp, so its moc output has to be included here, after the
// class.
QTEST_MAIN(AccreditationsTest)
#include "accreditations_test.moc"
