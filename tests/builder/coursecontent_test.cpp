/*
 * Checks what can be tested of a course's content without a server: that it is read and written
 * unchanged, how two people's versions are merged, where a moved row lands, which meeting links
 * are accepted, and how the outline's list model follows a new order. Courses are written as short
 * strings. `chapters` turns them into the JSON that `readChapters` takes and `text` turns the
 * outcome back, so a table row shows input and result side by side. A slot ending in `_data` fills
 * the table for the slot of the same name, which QtTest runs once per row.
 */
#include "coursemerge.h"
#include "courseoutline.h"
#include "meetinglink.h"

#include <QAbstractItemModelTester>
#include <QJsonDocument>
#include <QtTest>

/// "A:1 2|B:3" is a chapter A with the steps 1 and 2, and a chapter B with the step 3. "2*" is step 2 with another text.
static QJsonArray chapters(const QString &text)
{
    QJsonArray chapters;
    // Empty parts are skipped here and below, so an empty string is a course without chapters, and
    // "A:" is a chapter without steps.
    for (const QString &part : text.split('|', Qt::SkipEmptyParts)) {
        QJsonArray steps;
        // The id is the first character alone, so "1", "1*" and "1+" are one step with three
        // titles. That is how a row says that two people wrote in the same step, and why ids in
        // these strings can't be longer than one character.
        for (const QString &step : part.section(':', 1).split(' ', Qt::SkipEmptyParts))
            steps.append(QJsonObject{{"id", step.left(1)}, {"title", step}, {"type", "article"}});
        // A chapter gets a title but no id, so `merges` has to pass what it reads through
        // `recognised` before chapters can be compared.
        chapters.append(QJsonObject{{"title", part.section(':', 0, 0)}, {"steps", steps}});
    }
    return chapters;
}

static QString text(const CourseContent &content)
{
    QStringList parts;
    // Going through `writeChapters` means that the strings compare the form that is stored, not
    // the items in memory. Steps appear by title, so a lost change shows as a missing "*".
    for (const QJsonValue &chapter : writeChapters(content)) {
        QStringList steps;
        for (const QJsonValue &step : chapter["steps"].toArray())
            steps.append(step["title"].toString());
        parts.append(chapter["title"].toString() + ':' + steps.join(' '));
    }
    return parts.join('|');
}

class CourseContentTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void keepsWhatItDoesNotKnow()
    {
        // The step has no title and an unknown type, and there are keys that no other test uses.
        // Nothing may be dropped, and no default may be added either, since the arrays have to be
        // equal.
        const QJsonArray stored = QJsonDocument::fromJson(R"([{"title": "Uno", "image_url": "x", "later": [1],
            "steps": [{"id": "a", "type": "hologram", "config": {"depth": 3}, "freePreview": true}]}])")
                                      .array();
        QCOMPARE(writeChapters(readChapters(stored)), stored);
    }

    // `contested` holds the titles from the other side that lost against mine, separated by
    // spaces. It stays empty where both changes fit together.
    void merges_data()
    {
        QTest::addColumn<QString>("base");
        QTest::addColumn<QString>("mine");
        QTest::addColumn<QString>("theirs");
        QTest::addColumn<QString>("merged");
        QTest::addColumn<QString>("contested");
        const auto row = [](const char *name, const char *base, const char *mine, const char *theirs, const char *merged,
                             const char *contested = "") {
            QTest::newRow(name) << base << mine << theirs << merged << contested;
        };
        row("two texts", "A:1 2", "A:1* 2", "A:1 2*", "A:1* 2*");
        // Both wrote another title for step 1: mine stays in the content, and theirs is handed
        // back as contested.
        row("the same text", "A:1 2", "A:1* 2", "A:1+ 2", "A:1* 2", "1+");
        row("both added", "A:1", "A:1 2", "A:1 3", "A:1 2 3");
        // Mine moves step 1 behind step 3, theirs adds step 4 behind step 2. Each change is
        // applied where it was made, so neither the move nor the new step is lost.
        row("moved and added", "A:1 2|B:3", "A:2|B:3 1", "A:1 2 4|B:3", "A:2 4|B:3 1");
        row("moved and written", "A:1 2|B:3", "A:2|B:1 3", "A:1* 2|B:3", "A:2|B:1* 3");
        // Two orders of the same steps can't both hold. Theirs stands, and nobody is asked,
        // because no text is lost by it.
        row("both moved", "A:1 2 3 4", "A:2 3 4 1", "A:4 1 2 3", "A:4 1 2 3");
        row("removed and left", "A:1 2 3", "A:1 3", "A:1 2 3*", "A:1 3*");
        // Writing wins over removing, whichever side did which, so this row and the next one end
        // alike.
        row("removed, but written", "A:1 2 3", "A:1 3", "A:1 2* 3", "A:1 2* 3");
        row("written, but removed", "A:1 2 3", "A:1 2* 3", "A:1 3", "A:1 2* 3");
        // The removed chapter comes back for the new step 3 only. Step 2 was removed by one side
        // and left alone by the other, so it stays away.
        row("chapter removed, but filled", "A:1|B:2", "A:1", "A:1|B:2 3", "A:1|B:3");
        row("chapters moved and added", "A:1|B:2", "B:2|A:1", "A:1 3|B:2|C:4", "B:2|A:1 3|C:4");
        row("moved to two chapters", "A:1|B:|C:", "A:|B:1|C:", "A:|B:|C:1", "A:|B:1|C:");
        row("the same chapter named", "A:1", "B:1", "C:1", "B:1", "C");
        // Two chapters have the same title, so the title alone can't tell which one was renamed.
        // The new name has to reach the first and the step has to stay in the second.
        row("one of two alike named", "A:|A:", "A:|A:1", "B:|A:", "B:|A:1");
        row("chapter named and moved", "A:1|B:2", "A*:1|B:2", "B:2|A:1", "B:2|A*:1");
    }
    void merges()
    {
        QFETCH(QString, base);
        QFETCH(QString, mine);
        QFETCH(QString, theirs);
        QFETCH(QString, merged);
        QFETCH(QString, contested);
        const CourseContent start = readChapters(chapters(base));
        // `recognised` gives the chapters the ids they have in `start`. Without that, a renamed or
        // moved chapter couldn't be matched with the one it came from.
        const auto read = [&](const QString &text) { return CourseVersion{recognised(readChapters(chapters(text)), start), {}}; };
        const MergedCourse result = merge({start, {}}, read(mine), read(theirs));
        QCOMPARE(text(result.version.content), merged);
        QStringList titles;
        for (const ContentItem &item : result.contested)
            titles.append(item.fields["title"].toString());
        QCOMPARE(titles.join(' '), contested);
    }

    void knowsAChapterAsItWasSent()
    {
        const CourseContent known = readChapters(chapters("A:1|B:"));
        // Item 2 of the flat list is chapter B, after chapter A and its step. It is empty and
        // comes back renamed to C and in another place, so only the version that was sent connects
        // it with B.
        const CourseContent sent = withFields(known, known[2].id, {{"title", "C"}});
        const CourseContent stored = recognised(readChapters(chapters("C:|A:1")), known, sent);
        QCOMPARE(stored[0].id, known[2].id);
    }

    // The columns hold changes to the base step that `with` builds, not whole steps. `merged` is
    // the outcome where mine wins and `other` the one where theirs wins. Without `other` the two
    // have to be equal, which means that nothing is contested.
    void mergesWhatAStepSays_data()
    {
        QTest::addColumn<QByteArray>("mine"); // each of them changes `base`
        QTest::addColumn<QByteArray>("theirs");
        QTest::addColumn<QByteArray>("merged");
        QTest::addColumn<QByteArray>("other"); // where both changed the same
        const auto row = [](const char *name, const char *mine, const char *theirs, const char *merged, const char *other = "") {
            QTest::newRow(name) << QByteArray(mine) << QByteArray(theirs) << QByteArray(merged)
                                << QByteArray(*other ? other : merged);
        };
        row("two fields", "{'title':'b'}", "{'config':{'passing_grade':80}}", "{'title':'b','config':{'passing_grade':80}}");
        // Only the delta was changed on one side, yet it isn't combined with the other side's
        // text: both keys are taken from the same person, or the plain text would no longer match
        // its formats.
        row("a text belongs to its formats", "{'config':{'text_delta':'bold'}}", "{'config':{'text':'b','text_delta':'b'}}",
            "{'config':{'text_delta':'bold'}}", "{'config':{'text':'b','text_delta':'b'}}");
        row("a day belongs to its kind of deadline", "{'config':{'due_mode':'date'}}", "{'config':{'due_days_after_access':15}}",
            "{'config':{'due_mode':'date'}}", "{'config':{'due_days_after_access':15}}");
        row("a question each", "{'config':{'questions':[{'id':'1','text':'b'},{'id':'2'}]}}",
            "{'config':{'questions':[{'id':'1'},{'id':'2','text':'c'},{'id':'3'}]}}",
            "{'config':{'questions':[{'id':'1','text':'b'},{'id':'2','text':'c'},{'id':'3'}]}}");
        row("a question removed, another written", "{'config':{'questions':[{'id':'2'}]}}",
            "{'config':{'questions':[{'id':'1'},{'id':'2','text':'c'}]}}", "{'config':{'questions':[{'id':'2','text':'c'}]}}");
        // As with whole steps, a question that one side removed returns if the other side wrote in
        // it, and no choice is needed.
        row("a question removed, but written", "{'config':{'questions':[{'id':'2'}]}}",
            "{'config':{'questions':[{'id':'1','text':'b'},{'id':'2'}]}}",
            "{'config':{'questions':[{'id':'1','text':'b'},{'id':'2'}]}}");
        // Marking x on one side and y on the other must not leave two right choices. Whichever
        // side wins, the loser's mark is set to false.
        row("two right answers to one question",
            "{'config':{'questions':[{'id':'1','choices':[{'id':'x','correct':true},{'id':'y'}]},{'id':'2'}]}}",
            "{'config':{'questions':[{'id':'1','choices':[{'id':'x'},{'id':'y','correct':true}]},{'id':'2'}]}}",
            "{'config':{'questions':[{'id':'1','choices':[{'id':'x','correct':true},{'id':'y','correct':false}]},{'id':'2'}]}}",
            "{'config':{'questions':[{'id':'1','choices':[{'id':'x','correct':false},{'id':'y','correct':true}]},{'id':'2'}]}}");
        // The type, the answer and the choices come from one side as a group. The text of the
        // question is outside that group, so 'b' is in both outcomes.
        row("a type belongs to its answers", "{'config':{'questions':[{'id':'1','type':'numeric','answer':4},{'id':'2'}]}}",
            "{'config':{'questions':[{'id':'1','text':'b','choices':[{'id':'x'}]},{'id':'2'}]}}",
            "{'config':{'questions':[{'id':'1','text':'b','type':'numeric','answer':4},{'id':'2'}]}}",
            "{'config':{'questions':[{'id':'1','text':'b','choices':[{'id':'x'}]},{'id':'2'}]}}");
    }
    void mergesWhatAStepSays()
    {
        // JSON needs double quotes, which would have to be escaped in the rows. Each single quote
        // is replaced, so no value in the table may contain an apostrophe.
        const auto read = [](QByteArray json) { return QJsonDocument::fromJson(json.replace('\'', '"')).object(); };
        const auto with = [&](const QByteArray &changes) {
            QJsonObject step = read(
                "{'title':'a','config':{'passing_grade':70,'text':'a','text_delta':'a','questions':[{'id':'1'},{'id':'2'}]}}");
            QJsonObject config = step["config"].toObject();
            const QJsonObject changed = read(changes), settings = changed["config"].toObject();
            // A key of the config is replaced as a whole. A row that changes one question
            // therefore has to list the others too, or they count as removed.
            for (const QString &key : settings.keys())
                config[key] = settings[key];
            step["config"] = config;
            step["title"] = changed["title"].toString("a");
            return step;
        };
        QFETCH(QByteArray, mine);
        QFETCH(QByteArray, theirs);
        QFETCH(QByteArray, merged);
        QFETCH(QByteArray, other);
        const MergedFields fields = mergeFields(with("{}"), with(mine), with(theirs));
        QCOMPARE(fields.mine, with(merged));
        QCOMPARE(fields.theirs, with(other));
    }

    // Texts are merged by paragraph. `other` differs from `merged` only in the paragraphs that
    // both sides changed.
    void mergesWhatTwoPeopleWriteInOneText_data()
    {
        QTest::addColumn<QString>("mine"); // each of them changes "a\nb\nc"
        QTest::addColumn<QString>("theirs");
        QTest::addColumn<QString>("merged");
        QTest::addColumn<QString>("other"); // where somebody has to choose
        const auto row = [](const char *name, const char *mine, const char *theirs, const char *merged, const char *other = "") {
            QTest::newRow(name) << mine << theirs << merged << (*other ? other : merged);
        };
        row("two paragraphs", "a1\nb\nc", "a\nb\nc2", "a1\nb\nc2");
        row("two that follow each other", "a\nb1\nc", "a2\nb\nc", "a2\nb1\nc");
        row("the same", "a\nb1\nc", "a\nb2\nc", "a\nb1\nc", "a\nb2\nc");
        // Only the second paragraph is contested. The first one from mine, the third one from
        // theirs and the added "d" are in both outcomes.
        row("the same among others", "a1\nb1\nc\nd", "a\nb2\nc2", "a1\nb1\nc2\nd", "a1\nb2\nc2\nd");
        row("the same below a new one", "Más\na\nb1\nc", "a\nb2\nc", "Más\na\nb1\nc", "Más\na\nb2\nc");
        row("a new one beside another", "a\nb\nc\nd", "a\nb\nc2", "a\nb\nc2\nd");
        // Two unrelated paragraphs added at the end are both kept, theirs first.
        row("new ones in one place", "a\nb\nc\nMío", "a\nb\nc\nDe otro", "a\nb\nc\nDe otro\nMío");
        // Here one added paragraph begins with the other, so they count as two states of one
        // paragraph, and somebody has to choose instead of getting both.
        row("a new one, further written", "a\nb\nc\nMío, más", "a\nb\nc\nMío", "a\nb\nc\nMío, más", "a\nb\nc\nMío");
        row("one removed, another written", "a\nc", "a\nb\nc2", "a\nc2");
        // Unlike a whole step, a removed paragraph doesn't simply come back when the other side
        // wrote in it: the removal is one of the two versions to choose from.
        row("one removed, but written", "a\nc", "a\nb2\nc", "a\nc", "a\nb2\nc");
        row("two joined, but written", "a\nb c", "a\nb2\nc", "a\nb c", "a\nb2\nc");
    }
    void mergesWhatTwoPeopleWriteInOneText()
    {
        // The delta has the closing line break that the plain text lacks. As the comparison is
        // exact, a merged text has to come back as a single insert, with both keys saying the
        // same.
        const auto step = [](const QString &text) {
            const QJsonArray delta{QJsonObject{{"insert", text + '\n'}}};
            return QJsonObject{
                {"text", text}, {"text_delta", QString::fromUtf8(QJsonDocument(delta).toJson(QJsonDocument::Compact))}};
        };
        QFETCH(QString, mine);
        QFETCH(QString, theirs);
        QFETCH(QString, merged);
        QFETCH(QString, other);
        const MergedFields fields = mergeFields(step("a\nb\nc"), step(mine), step(theirs));
        QCOMPARE(fields.mine, step(merged));
        QCOMPARE(fields.theirs, step(other));
    }

    // Positions count chapters and steps in one list: A is 0, its steps are 1 and 2, B is 3, and C
    // is 6. `to` is the gap before that item, counted before anything is taken out. Moving 1 to 3
    // thus puts step 1 right before B, at the end of A, and 7 is the end of the list.
    void moves_data()
    {
        QTest::addColumn<int>("from");
        QTest::addColumn<int>("to");
        QTest::addColumn<QString>("result");
        QTest::newRow("step down") << 1 << 3 << "A:2 1|B:3 4|C:";
        QTest::newRow("step into another chapter") << 1 << 5 << "A:2|B:3 1 4|C:";
        QTest::newRow("step into an empty chapter") << 1 << 7 << "A:2|B:3 4|C:1";
        // No chapter is above position 0, so the step becomes the first one of the first chapter.
        QTest::newRow("step above everything") << 4 << 0 << "A:3 1 2|B:4|C:";
        QTest::newRow("chapter to the top") << 3 << 0 << "B:3 4|A:1 2|C:";
        QTest::newRow("chapter into the end of another") << 0 << 6 << "B:3 4|A:1 2|C:";
        // A chapter takes its steps along, so a place among them is no move at all.
        QTest::newRow("chapter into itself") << 0 << 2 << "A:1 2|B:3 4|C:";
    }
    void moves()
    {
        QFETCH(int, from);
        QFETCH(int, to);
        QFETCH(QString, result);
        QCOMPARE(text(moved(readChapters(chapters("A:1 2|B:3 4|C:")), from, to)), result);
    }

    void findsMeetings_data()
    {
        QTest::addColumn<QString>("text");
        // The four values are joined by single spaces, so a missing one shows as two spaces in a
        // row.
        QTest::addColumn<QString>("found"); // provider, id, passcode and address
        QTest::newRow("zoom") << " zoom.us/j/123?pwd=abc " << "zoom 123 abc https://zoom.us/j/123?pwd=abc";
        // The host is written in lower case and may have a subdomain, while the path keeps its
        // form.
        QTest::newRow("zoom's other form") << "https://us02web.Zoom.us/s/99/x" << "zoom 99  https://us02web.zoom.us/s/99/x";
        QTest::newRow("meet") << "https://meet.google.com/abc-defg-hij"
                              << "meet abc-defg-hij  https://meet.google.com/abc-defg-hij";
        QTest::newRow("teams") << "http://teams.live.com/meet/1" << "teams   http://teams.live.com/meet/1";
        QTest::newRow("jitsi") << "meet.jit.si/Sala" << "jitsi Sala  https://meet.jit.si/Sala";
        // The known name has to be the end of the host. At its beginning it proves nothing, so
        // this is an ordinary link.
        QTest::newRow("another") << "zoom.us.example.com/j/1" << "generic   https://zoom.us.example.com/j/1";
        QTest::newRow("script") << "JavaScript:alert('zoom.us')" << "";
        QTest::newRow("another program's") << "zoommtg://zoom.us/join?confno=1" << "";
        QTest::newRow("no host") << "https://sala" << "";
    }
    void findsMeetings()
    {
        QFETCH(QString, text);
        const auto link = parseMeetingLink(text);
        QTEST(link ? QStringList({link->provider, link->meetingId, link->passcode, link->url}).join(' ') : QString(), "found");
        // The settings have to agree with the parsed link. A missing key reads as an empty string,
        // so text that isn't a link must leave no address behind.
        const QJsonObject settings = MeetingLinks::settingsOf(text);
        QCOMPARE(settings["meeting_url"].toString(), link ? link->url : QString()); // nothing else is ever opened
    }

    void rowsThatMoveStayInTheList()
    {
        const auto rows = [](const QString &letters) {
            QList<OutlineRow> rows;
            for (const QChar &letter : letters)
                rows.append({.id = letter});
            return rows;
        };
        CourseOutline outline;
        // The tester listens to the model's signals and fails the test if they don't fit its rows,
        // which comparing `all()` afterwards wouldn't show.
        QAbstractItemModelTester tester(&outline, QAbstractItemModelTester::FailureReportingMode::QtTest);
        QSignalSpy removals(&outline, &QAbstractItemModel::rowsRemoved);
        // Covers a row moved down, the way back, a block of three moved up, and a new row arriving
        // together with a move. None of these takes a row away, so no removal may be signalled.
        for (const char *order : {"abcdef", "bcdeaf", "abcdef", "defabc", "dfxeabc"}) {
            outline.set(rows(order));
            QCOMPARE(outline.all(), rows(order));
        }
        QCOMPARE(removals.size(), 0);
        // Now rows do disappear: together with a move, with the rest in reverse order, and all
        // that are left.
        for (const char *order : {"dfabc", "cba", ""}) {
            outline.set(rows(order));
            QCOMPARE(outline.all(), rows(order));
        }
    }
};

QTEST_GUILESS_MAIN(CourseContentTest)
#include "coursecontent_test.moc"
