/*
 * Plays an operator's work with one person against a backend made anew for each run. The tests
 * with state objects start a request, wait until nothing is busy and then compare the message, the
 * state and, where it matters, the database. In between, answers get lost, calls are dropped and a
 * colleague changes rows by SQL. Title reviews and cached profiles are shared objects, so a
 * decision made through one has to show in the other. The remaining tests check how answers and
 * typed numbers are parsed.
 */
#include "instructorprofilecache.h"
#include "instructorquota.h"
#include "snackbars.h"
#include "testbackend.h"
#include "titlereviews.h"
#include "userdetailstate.h"

/// What the operator does with one person: reads about them, suspends them, reviews their title, sets their quota.
class OneUserTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_service = std::make_unique<TestBackend>();
        signIn("operador@demo.test");
    }
    void cleanup() { m_service.reset(); }

    void readsADetailWithGaps();
    void suspendsAndReactivates();
    void aSuspensionTakesAReasonOfItsOwn();
    void aReviewTouchesItsOwnTitleAlone();
    void verifiesOnlyWhatWasSeen();
    void readsGigabytes_data();
    void readsGigabytes();
    void aQuotaSavedAgainStaysExact();

private:
    static constexpr char student[] = "a0000000-0000-4000-8000-000000000001";
    static constexpr char instructor[] = "a0000000-0000-4000-8000-000000000002";
    static constexpr char silvia[] = "a0000000-0000-4000-8000-000000000015"; ///< verified
    static constexpr char diego[] = "a0000000-0000-4000-8000-000000000016"; ///< pending
    static constexpr char noelia[] = "a0000000-0000-4000-8000-000000000032"; ///< pending

    // Turned into text whatever its type, so that a count is compared with "1".
    QString value(const QByteArray &sql) { return m_service->database().value(sql).toVariant().toString(); }
    // Searches just the titles shown at the moment and returns an empty one if there's no match.
    // Callers fetch it again after each decision, because the copy doesn't follow the list.
    static ReviewedTitle title(const QString &id)
    {
        for (const ReviewedTitle &title : shared<TitleReviews>().shown()) {
            if (title.id == id)
                return title;
        }
        return {};
    }
    // Takes the title as the operator saw it, since that is what the decision is about. A timeout
    // leaves only this helper and the test goes on, so callers have to check the outcome
    // themselves.
    static void decide(const ReviewedTitle &seen, const QString &status)
    {
        shared<TitleReviews>().decide(seen, status);
        QTRY_VERIFY(shared<TitleReviews>().property("busy").toStringList().isEmpty());
    }

    std::unique_ptr<TestBackend> m_service;
};

void OneUserTest::readsADetailWithGaps()
{
    // A blank city, a text where a session should be and a session with hardly any entries.
    const QJsonObject answer{{"sessions",
        QJsonArray{QJsonObject{{"minutes", 60}, {"os_version", "\"Windows 11 Pro\" 10.0 (Build 22631)"}, {"city", " "},
                       {"country", "Chile"}, {"evicted_reason", "new_session"}},
            "no session", QJsonObject{{"minutes", 59.4}, {"online", true}}}}};
    const UserDetail detail = parseUserDetail(answer);
    // Two of three entries are sessions; the text between them is skipped.
    QCOMPARE(detail.sessions.size(), 2);
    QCOMPARE(detail.latest().durationText(), "1 h 0 min");
    // The name is the part between the quotes; build and version are left out.
    QCOMPARE(detail.latest().system, "Windows 11 Pro");
    // The blank city leaves no separator behind.
    QCOMPARE(detail.latest().place, "Chile");
    QCOMPARE(detail.latest().status(), "displaced");
    // 59.4 minutes are rounded to 59.
    QCOMPARE(detail.sessions[1].durationText(), "59 min");
    // What is missing from the answer is shown as nothing, not as zero.
    QCOMPARE(detail.monthlyTime(), "");
    QVERIFY(detail.roles.isEmpty());
    QCOMPARE(parseUserDetail({{"memberships", QJsonArray{QJsonObject{{"role", "auditor"}}}}}).roles[0].text(), "auditor");

    QVERIFY(parseAccountStanding({}).isChangeable());
    QVERIFY(!parseAccountStanding({{"is_self", true}}).isChangeable());
    QVERIFY(!parseAccountStanding({{"is_master", true}}).isChangeable());
    // A master account can't be changed unless it's blocked, so that it can be reactivated.
    QVERIFY(parseAccountStanding({{"is_master", true}, {"blocked", true}}).isChangeable());
    // A blank reason adds nothing to the name of the action.
    QCOMPARE(parseAccountStanding({{"last_action", QJsonObject{{"action", "unblock"}, {"reason", " "}}}}).lastActionText(),
        "Reactivación");
}

void OneUserTest::suspendsAndReactivates()
{
    UserDetailState person;
    person.setProperty("userId", student);
    m_service->disturb({{"call", "rpc/master_user_access_state"}, {"fail", QJsonObject{{"status", 500}}}});
    person.reload();
    // The detail and the account's standing are separate readings: the second fails here and the
    // first has to arrive all the same.
    QTRY_VERIFY(person.reading().loaded && !person.accountReading().busy);
    QVERIFY(!person.accountReading().loaded && !person.accountReading().failure().isEmpty());
    person.reload();
    QTRY_VERIFY(person.accountReading().loaded);

    const QString reason = "Vendió el acceso a su cuenta";
    // Although the answer gets lost, the change has to end without a failure, and the count below
    // shows that it was recorded once.
    m_service->disturb({{"call", "rpc/master_set_user_suspended"}, {"lose", true}});
    person.setSuspended(true, ' ' + reason);
    QTRY_VERIFY(!person.changing().busy);
    QCOMPARE(person.changing().failure(), "");
    // The standing is read again after a change, so there's a second wait before it's compared.
    QTRY_VERIFY(!person.accountReading().busy);
    QVERIFY(person.account().suspended);
    QCOMPARE(person.account().reason, reason);
    // The pattern fits the student's id by its beginning and its end.
    QCOMPARE(value("select count(*) from recorded_actions where action = 'account_block' and subject_id like 'a0%01'"), "1");

    person.setSuspended(false, "Aclaró que le habían robado la clave");
    QTRY_VERIFY(!person.changing().busy && !person.accountReading().busy);
    QVERIFY(!person.account().suspended);
}

void OneUserTest::aSuspensionTakesAReasonOfItsOwn()
{
    UserDetailState person;
    person.setProperty("userId", student);
    // 9 characters, fewer than the 20 required.
    person.setSuspended(true, "Muy corto");
    QTRY_VERIFY(!person.changing().busy);
    QCOMPARE(person.changing().failure(), "El motivo tiene que tener al menos 20 caracteres.");
    // A colleague was faster: this operator's reason is kept nowhere.
    m_service->database().run("insert into suspended_accounts (user_id) values (?)", {student});
    // 28 characters, long enough to get as far as the colleague's suspension.
    person.setSuspended(true, "Compartió su clave con otros");
    QTRY_VERIFY(!person.changing().busy);
    QCOMPARE(person.changing().failure(), "La cuenta ya está suspendida.");
    // The standing was never loaded in this test: the refused change has brought it up to date.
    QVERIFY(person.account().suspended);
}

void OneUserTest::aReviewTouchesItsOwnTitleAlone()
{
    TitleReviews &reviews = shared<TitleReviews>();
    reviews.reload();
    QTRY_VERIFY(reviews.reading().loaded);
    // The counts are compared with these later, so the test doesn't depend on how many titles the
    // backend starts with.
    const int pending = reviews.pending(), reviewed = reviews.reviewed();
    // Titles already reviewed aren't among the shown ones until showReviewed(true).
    QVERIFY(title(silvia).id.isEmpty());
    // Puts the profile into the cache before the review. Without this the later reading would be
    // fresh anyway and couldn't show that the review renews a cached profile.
    wait(shared<InstructorProfileCache>().get(diego));

    reviews.keepNote(noelia, "Mandanos tu matrí");
    reviews.keepNote(diego, " Gracias ");
    // Without a connection the note stays, too.
    m_service->disturb({{"call", "rpc/master_review_instructor_title"}, {"drop", true}});
    decide(title(diego), "verified");
    QCOMPARE(reviews.pending(), pending);
    QCOMPARE(snackBars().current().look, SnackBar::Error);
    // The note is kept as typed, spaces included; it's trimmed when it is stored with the
    // decision.
    QCOMPARE(reviews.noteFor(title(diego)), " Gracias ");

    decide(title(diego), "verified");
    QCOMPARE(reviews.pending(), pending - 1);
    QCOMPARE(reviews.noteFor(title(noelia)), "Mandanos tu matrí");
    QCOMPARE(wait(shared<InstructorProfileCache>().get(diego))->windowTitleVerified, true);
    reviews.showReviewed(true);
    QCOMPARE(reviews.reviewed(), reviewed + 1);
    QCOMPARE(title(diego).note, "Gracias");
    // A decision can be taken back, and the title counts as pending again.
    decide(title(diego), "pending");
    QCOMPARE(reviews.pending(), pending);
}

void OneUserTest::verifiesOnlyWhatWasSeen()
{
    TitleReviews &reviews = shared<TitleReviews>();
    reviews.reload();
    QTRY_VERIFY(reviews.reading().loaded);
    // Changed after the list was read, so the operator still sees the old title.
    m_service->database().run("update instructor_profiles set window_title = 'Premio Nobel' where user_id = ?", {diego});
    decide(title(diego), "verified");
    // The refused decision has refreshed the list. Deciding again hands over the new title, and
    // that is accepted.
    QCOMPARE(title(diego).title, "Premio Nobel");
    QCOMPARE(value("select window_title_status from instructor_profiles where user_id like 'a0%16'"), "pending");
    decide(title(diego), "verified");
    QCOMPARE(value("select window_title_status from instructor_profiles where user_id like 'a0%16'"), "verified");
}

void OneUserTest::readsGigabytes_data()
{
    QTest::addColumn<QString>("text");
    QTest::addColumn<qint64>("bytes"); ///< 0: none
    // 1.5 × 1,073,741,824 bytes; comma and point both work as decimal sign.
    QTest::newRow("comma") << "1,5" << 1'610'612'736LL;
    QTest::newRow("point") << "1.5" << 1'610'612'736LL;
    QTest::newRow("spaces") << " 2 " << 2'147'483'648LL;
    // With a comma present the point separates thousands: 1000.5 GB, not 1.
    QTest::newRow("thousands") << "1.000,5" << 1'074'278'694'912LL;
    // Zero, a negative number, text and a number too large for qint64 all give no quota; so do
    // "nan" and "inf", which Qt would read as numbers.
    for (const char *text : {"0", "-1", "abc", ",", "nan", "inf", "99999999999999999999"})
        QTest::newRow(text) << text << 0LL;
}
void OneUserTest::readsGigabytes()
{
    QFETCH(QString, text);
    QTEST(parseGigabytes(text).value_or(0), "bytes");
}

void OneUserTest::aQuotaSavedAgainStaysExact()
{
    // The text has to lead back to the same byte count, even for 1 byte or for 5,000,000,000,
    // which is no round number of gigabytes.
    for (const qint64 bytes : {1'116'691'497LL, 5'000'000'000LL, 5'368'709'120LL, 1LL})
        QCOMPARE(parseGigabytes(gigabytesText(bytes)), bytes);

    InstructorQuotaState storage;
    storage.setProperty("instructorId", instructor);
    storage.reload();
    QTRY_VERIFY(storage.reading().loaded);
    QVERIFY(!storage.quota().isNegotiated());
    // 1.04 × 1,073,741,824 is 1,116,691,496.96, rounded to 1,116,691,497.
    storage.write("1,04");
    QVERIFY(storage.isUnsaved());
    m_service->disturb({{"call", "rpc/master_set_instructor_storage_quota"}, {"drop", true}});
    // The first round fails, the second stores the quota and the third saves it unchanged. The
    // bytes must not drift in any of them.
    for (int i = 0; i < 3; ++i) {
        storage.save();
        QTRY_VERIFY(!storage.saving().busy);
        QCOMPARE(storage.saving().failure().isEmpty(), i > 0);
        QCOMPARE(parseGigabytes(storage.text()), 1'116'691'497LL);
    }
    QCOMPARE(storage.quota().bytes, 1'116'691'497LL);
    QVERIFY(!storage.isUnsaved());

    storage.write("cero");
    storage.save();
    // Refused on the spot: nothing is sent, so there's nothing to wait for.
    QVERIFY(!storage.saving().busy && storage.property("refused").toBool());
    // One video of 3 GB makes a quota of 2 too small. The screen learns of it with the reload.
    m_service->database().run(
        "update videos set file_size_bytes = 3 * 1073741824 where id = (select id from videos where instructor_id = ? limit 1)",
        {instructor});
    storage.reload();
    QTRY_VERIFY(!storage.reading().busy);
    storage.write("2");
    QVERIFY(storage.isTooSmall());
    // Without a quota of its own the text is empty, and the warning about its size goes, too.
    storage.returnToDefault();
    QTRY_VERIFY(!storage.saving().busy);
    QCOMPARE(storage.text(), "");
    QVERIFY(!storage.quota().isNegotiated() && !storage.isTooSmall());
}

// Needs no windows, so it runs with a QCoreApplication.
QTEST_GUILESS_MAIN(OneUserTest)
#include "oneuser_test.moc"
