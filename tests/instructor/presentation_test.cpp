/*
 * Checks that what is typed into a course's presentation stays until it is saved or discarded,
 * even when the editor and the shared objects are gone, and that saving leaves alone what a
 * colleague has changed elsewhere. The colleague is played by writing straight into the database
 * between two steps of the editor. Pictures take another path: they're stored as soon as they're
 * uploaded or removed, without save(). Both tests get their editor from open(), which returns
 * after the first reading.
 */
#include "presentationeditor.h"
#include "testbackend.h"

#include <QImage>
#include <QTemporaryDir>

class PresentationTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_service = std::make_unique<TestBackend>();
        signIn("instructor@demo.test");
    }
    void cleanup() { m_service.reset(); }

    void typedTextsOutliveTheProgram();
    void picturesChangeAtOnce();

private:
    std::unique_ptr<PresentationEditorState> open()
    {
        auto editor = std::make_unique<PresentationEditorState>();
        editor->setProperty("kind", "course");
        editor->setProperty("productId", "c0000000-0000-4000-8000-000000000001");
        editor->reload();
        // QTRY_VERIFY contains a plain return, which a function with a result can't have, hence
        // the lambda. After a timeout the editor is returned all the same, not loaded.
        [&] { QTRY_VERIFY(editor->reading().loaded); }();
        return editor;
    }

    std::unique_ptr<TestBackend> m_service;
};

void PresentationTest::typedTextsOutliveTheProgram()
{
    auto editor = open();
    QVERIFY(!editor->isUnsaved());
    // One entry per line: the ends are trimmed and the empty line is dropped, which gives
    // "Modelar" and "Acotar".
    editor->setProperty("learnings", " Modelar \n\nAcotar");
    editor->setProperty("hours", "12,5");
    editor.reset();
    // As if the program had ended: what is held in shared objects is lost, and only what was
    // stored elsewhere can come back.
    deleteSharedObjects();
    signIn("instructor@demo.test");
    const auto write = [&](const char *key, const char *text) {
        // Replaces one key of the stored presentation and leaves the others as they are.
        m_service->database().run(
            "update courses set presentation = json_set(presentation, ?, ?)", {QString(key), QString(text)});
    };
    write("$.tagline", "De una colega");
    editor = open();
    QVERIFY(editor->isUnsaved());
    QCOMPARE(editor->typed().learnings, QStringList({"Modelar", "Acotar"}));
    // The tagline changed before the editor read the course, the category changes after it.
    // Neither was typed here, so saving has to keep both.
    write("$.category", "Suya");

    m_service->disturb({{"call", "rpc/update_course_presentation"}, {"times", 1}, {"drop", true}});
    editor->save();
    QTRY_VERIFY(!editor->saving().failure().isEmpty());
    QVERIFY(editor->isUnsaved());
    editor->save();
    QTRY_VERIFY(!editor->isUnsaved());
    editor.reset();
    editor = open();
    QVERIFY(!editor->isUnsaved());
    QCOMPARE(editor->typed().durationHours, 12.5);
    QCOMPARE(editor->typed().tagline + editor->typed().category, "De una colegaSuya");

    // What both have changed is told first.
    editor->setProperty("hours", "20");
    m_service->database().run("update courses set presentation = json_set(presentation, '$.duration_hours', 30)");
    // Each visit reads the colleague's 30. Having read it must not count as having been told,
    // however often the editor is opened.
    for (int visit = 0; visit < 2; ++visit) {
        editor.reset();
        editor = open();
    }
    editor->save();
    QTRY_VERIFY(!editor->saving().busy);
    QVERIFY2(editor->saving().failure().contains(": 30"), qPrintable(editor->saving().failure()));
    // Discarding takes over what is stored now, the colleague's 30, and not the value from before
    // typing.
    editor->discard();
    QVERIFY(!editor->isUnsaved());
    QCOMPARE(editor->property("hours"), QVariant("30"));

    // What can't be read as a number is told, and never dropped.
    editor->setProperty("hours", "");
    editor->save();
    QTRY_VERIFY(!editor->isUnsaved() && !editor->saving().busy);
    editor->setProperty("hours", "10 hs");
    editor.reset();
    editor = open();
    QVERIFY(editor->isUnsaved());
    editor->save();
    // No wait here: the text is refused before anything is sent.
    QVERIFY(!editor->saving().problemOf("hours").isEmpty());
    editor->discard();
    QCOMPARE(editor->property("hours"), QVariant(""));
}

void PresentationTest::picturesChangeAtOnce()
{
    const QTemporaryDir folder;
    const QString picture = folder.filePath("poster.png"), heavy = folder.filePath("pesada.png");
    QImage(20, 30, QImage::Format_RGB32).save(picture);
    QFile file(heavy);
    // One byte more than 3 MB (3 × 1,048,576). Its content doesn't matter, as the size alone has
    // it refused, and at once.
    QVERIFY(file.open(QFile::WriteOnly) && file.resize((3 << 20) + 1));
    const auto editor = open();
    const auto value = [&editor](const char *property) { return editor->property(property).toMap()["poster"].toString(); };
    const QString before = value("media");
    editor->uploadMedia("poster", heavy);
    QVERIFY(value("mediaFailures").contains("3 MB"));
    editor->uploadMedia("poster", picture);
    QTRY_VERIFY(value("media") != before);
    // An upload that succeeds clears the failure of the one before.
    QCOMPARE(value("mediaFailures"), "");
    editor->removeMedia("poster");
    QTRY_COMPARE(value("media"), "");
    // A second editor reads it from the service, which shows that the removal was stored without
    // save().
    QCOMPARE(open()->property("media").toMap()["poster"].toString(), "");
}

QTEST_MAIN(PresentationTest)
#include "presentation_test.moc"
