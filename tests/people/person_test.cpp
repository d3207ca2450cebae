/*
 * Drives the states behind the screens where an administrator gives, suspends and ends a student's
 * access, restricts the student, and edits or exports personal data. The tests compare what a
 * state shows with the rows in the test database. A state is given its userId, usually reloaded,
 * and then acted on; the outcome is read from busy and failure(), so a test waits for busy to fall
 * first. Several tests change the database behind a loaded page, to see that nobody acts unawares
 * on what is out of date.
 */
#include "assigncontent.h"
#include "fakeoutside.h"
#include "institutioncontextstore.h"
#include "studentdata.h"
#include "studentprofilescreen.h"
#include "studentstanding.h"
#include "testbackend.h"
#include "userstores.h"

static const QString student = "a2000040-0000-4000-8000-0000000000aa"; ///< takes one course and took another
static const QString course = "c0000000-0000-4000-8000-000000000030"; ///< neither of them

class PersonTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_server.emplace();
        signIn("administracion@demo.test");
        startOwnStores(backend().currentUserId());
        // The stores load in the background, so no test begins before the current institution is
        // known.
        QTRY_VERIFY(!shared<InstitutionContextStore>().current().id.isEmpty());
    }
    void cleanup() { m_server.reset(); }

    void tellsWhatIsInForce_data()
    {
        QTest::addColumn<QString>("status");
        QTest::addColumn<int>("daysLeft"); ///< 1000: without an end
        QTest::addColumn<QString>("list");
        QTest::newRow("endless") << "approved" << 1000 << "current";
        QTest::newRow("suspended") << "suspended" << 3 << "current";
        // An end that equals the present moment already counts as ended.
        QTest::newRow("ends now") << "approved" << 0 << "ended";
        QTest::newRow("cancelled before its end") << "cancelled" << 3 << "ended";
        QTest::newRow("waits for its payment") << "awaiting_proof" << 1000 << "";
    }
    void tellsWhatIsInForce()
    {
        QFETCH(int, daysLeft);
        QFETCH(QString, status);
        const QDateTime now = QDateTime::currentDateTimeUtc();
        const Enrolment enrolment{.status = status, .endsAt = daysLeft == 1000 ? QDateTime() : now.addDays(daysLeft)};
        // Both answers are joined into one text, so an enrolment that was current and ended at
        // once would show as "currentended" and fail. One that awaits payment is neither and gives
        // an empty text.
        QTEST(QString(isInForce(enrolment, now) ? "current" : "") + (hasEnded(enrolment, now) ? "ended" : ""), "list");
    }

    void goesByTheServicesTime()
    {
        // By this clock, an enrolment that ends within the next nine years would look ended. The
        // page must still list it, because it goes by the service's time.
        const StoppedClock ahead(QDateTime::currentDateTime().addYears(9));
        StudentProfileScreenState page;
        page.setProperty("userId", student);
        page.reload();
        QTRY_VERIFY(page.reading().loaded);
        QCOMPARE(page.currentCount(), 1);
    }

    /// Every answer is lost.
    void givesAndTakesOnce()
    {
        StudentProfileScreenState page;
        page.setProperty("userId", student);
        page.reload();
        QTRY_COMPARE(page.currentCount(), 1);

        AssignContentState form;
        form.setProperty("userId", student);
        form.reload();
        QTRY_VERIFY(form.reading().loaded);
        const auto products = form.property("products").value<QList<AssignableProduct>>();
        form.setProperty("product", QVariant::fromValue(*std::ranges::find(products, course, &AssignableProduct::id)));
        form.setProperty("method", "courtesy");
        form.assign();
        // A courtesy needs a reason. Without one the form reports the problem itself and starts no
        // call.
        QVERIFY(!form.assigning().busy && !form.reasonProblem().isEmpty());
        lose("rpc/admin_create_order", form.assigning(), [&] {
            form.setProperty("reason", form.property("reason").toString() + "Beca ");
            form.assign();
        });
        // The order was made although its answer was lost, so the repeated call must not make a
        // second one.
        QCOMPARE(
            count("orders where payment_method = 'courtesy' and user_id = '" + student + "' and course_id = '" + course + '\''),
            1);
        page.reload();
        QTRY_COMPARE(page.currentCount(), 2);
        QVERIFY(hasAccess());

        const AssignedProduct given = page.allCurrent().first();
        QCOMPARE(given.productId, course);
        // The blanks around the reason are trimmed before it is recorded, as the query below
        // shows.
        lose("rpc/admin_enrollment_access", page.changing(), [&] { page.changeAccess(given, "suspend", " Debe una cuota "); });
        QVERIFY(!hasAccess());
        // A suspended product gives no access but stays among the current ones, so that it can be
        // resumed from there.
        QCOMPARE(page.allCurrent().first().status, QString("suspended"));
        QCOMPARE(count("recorded_actions where action = 'access_suspend' and reason = 'Debe una cuota'"), 1);
        page.changeAccess(given, "resume");
        QTRY_VERIFY(!page.changing().busy);
        QVERIFY(hasAccess());

        StudentStandingState standing;
        standing.setProperty("userId", student);
        // "Corto" has 5 letters and is refused for being under 10; "Compartió su clave" below has
        // 18 and passes.
        standing.restrictTo("blocked", "Corto");
        QTRY_VERIFY(!standing.changing().busy);
        QCOMPARE(standing.changing().failure(), QString("Contá el motivo, en 10 a 500 letras."));
        const auto now = [&] { return standing.property("now").value<StudentStanding>().restriction; };
        lose("rpc/org_restrict_student", standing.changing(), [&] { standing.restrictTo("blocked", "Compartió su clave"); });
        QCOMPARE(now(), QString("blocked"));
        QCOMPARE(count("recorded_actions where action = 'student_blocked' and subject_id = '" + student + '\''), 1);
        QVERIFY(!hasAccess());
        // An empty restriction means lifting, which goes through a procedure of its own.
        lose("rpc/org_lift_student_restriction", standing.changing(), [&] { standing.restrictTo("", "Fue un malentendido"); });
        QCOMPARE(now(), QString());
        QVERIFY(hasAccess());

        page.changeAccess(given, "remove");
        QTRY_VERIFY(!page.changing().busy);
        QVERIFY(!hasAccess());
        // The course the student had taken before, plus the one just removed.
        QTRY_COMPARE(page.endedCount(), 2);
    }

    void nobodyUndoesUnseenWhatAColleagueDid()
    {
        StudentStandingState mine, theirs;
        // Both states load before either acts, so mine still shows an unrestricted student when
        // theirs has removed him.
        for (StudentStandingState *standing : {&mine, &theirs}) {
            standing->setProperty("userId", student);
            standing->reload();
            QTRY_VERIFY(standing->reading().loaded);
        }
        theirs.restrictTo("removed", "Pidió la baja");
        QTRY_VERIFY(!theirs.changing().busy);
        mine.restrictTo("blocked", "Compartió su clave"); // which would bring the student back among the people
        QTRY_VERIFY(!mine.changing().busy);
        // The refusal quotes the colleague's reason, and the state now shows the restriction that
        // the colleague set.
        QVERIFY(mine.changing().failure().contains("Pidió la baja"));
        QCOMPARE(mine.property("now").value<StudentStanding>().restriction, QString("removed"));
        QCOMPARE(count("student_restrictions where kind = 'removed' and user_id = '" + student + '\''), 1);
    }

    void takesNoAccessThatWasExtendedUnseen()
    {
        StudentProfileScreenState page;
        page.setProperty("userId", student);
        page.reload();
        QTRY_COMPARE(page.currentCount(), 1);
        // The page is not told of the new end, and the copy taken below still has the old one. At
        // 15:00 UTC it is 10 May throughout the Americas, which keeps the expected day steady
        // there.
        m_server->database().run("update course_enrollments set ends_at = '2031-05-10T15:00:00Z' where user_id = ?", {student});
        const AssignedProduct asked = page.allCurrent().first();
        page.changeAccess(asked, "remove");
        QTRY_VERIFY(!page.changing().busy);
        QVERIFY2(page.changing().failure().contains("Acceso hasta: 10/05/2031"), qPrintable(page.changing().failure()));
        QCOMPARE(page.allCurrent().first().endDay(), "10/05/2031");
        // The same old copy is accepted this time, because the page has meanwhile shown the new
        // end.
        page.changeAccess(asked, "remove"); // the question is still open
        QTRY_COMPARE(page.currentCount(), 0);
    }

    void saysWhatElseLetsSomebodyIn()
    {
        // arg() replaces every %1, so one statement serves course_enrollments and
        // program_enrollments alike. The student is bound to the first question mark and the
        // course to the second, which picks one program that contains it.
        const QString sql = "insert into %1_enrollments (user_id, %1_id, organization_id, status, starts_at, ends_at) "
                            "select ?, c.%1_id, p.organization_id, 'approved', now('-1 days'), now('+9 days') "
                            "from program_courses c join programs p on p.id = c.program_id where c.course_id = ? limit 1";
        for (const char *kind : {"course", "program"})
            m_server->database().run(sql.arg(kind).toUtf8(), {student, course});
        StudentProfileScreenState page;
        page.setProperty("userId", student);
        page.reload();
        QTRY_COMPARE(page.currentCount(), 3);
        // The other course is in that program as well, and waits there for this one.
        for (const AssignedProduct &product : page.allCurrent())
            QCOMPARE(page.otherWayTo(product), QString(product.productId == course ? "Construir mejor" : ""));

        const auto isTold = [this] {
            return m_server->database()
                .value("select count(*) from notifications where type = 'access_expired' and user_id = ?", {student})
                .toInt();
        };
        const auto take = [&](const QString &kind) {
            page.changeAccess(*std::ranges::find(page.allCurrent(), kind, &AssignedProduct::kind), "remove");
            // A timeout gives -1, which no count can equal, so the comparison below fails instead
            // of passing by chance.
            return waitUntil([&] { return !page.changing().busy; }) ? isTold() : -1;
        };
        const int before = isTold();
        // The course goes first, while the program still lets the student in, so no notice is
        // added. Removing the program then closes that way too and adds exactly one.
        QCOMPARE(take("course"), before);
        QCOMPARE(take("program"), before + 1);
    }

    void saysWhyAnAccessCannotBeChanged()
    {
        StudentProfileScreenState page;
        page.setProperty("userId", student);
        page.reload();
        QTRY_COMPARE(page.currentCount(), 1);
        m_server->database().run("update course_enrollments set status = 'cancelled' where user_id = ?", {student});
        // The page still lists the enrolment that was cancelled behind it. The refusal has to
        // explain this, and the list has to drop it afterwards.
        page.changeAccess(page.allCurrent().first(), "suspend");
        QTRY_VERIFY(!page.changing().busy);
        QCOMPARE(page.changing().failure(),
            QString("Esa inscripción ya no está activa. Para devolverle el acceso, asignáselo de nuevo."));
        QCOMPARE(page.currentCount(), 0);
    }

    void givesWhatHasNoPriceFreeOfCharge()
    {
        m_server->database().run("update courses set pricing_plan_id = null where id = ?", {course});
        AssignContentState form;
        form.setProperty("userId", student);
        form.setProperty("product", QVariant::fromValue(AssignableProduct{.id = course, .kind = "course"}));
        form.setProperty("method", "in_person");
        // A payment in person needs a price plan and this course has none, so assign() starts
        // nothing. A courtesy needs no plan, and the same form can go on with it.
        QVERIFY(form.needsPlan());
        form.assign();
        QVERIFY(!form.assigning().busy);
        form.setProperty("method", "courtesy");
        form.setProperty("reason", "Beca");
        form.assign();
        QTRY_VERIFY(!form.assigning().busy);
        QCOMPARE(form.assigning().failure(), QString());
        QVERIFY(hasAccess());

        AssignContentState colleague;
        for (const char *property : {"userId", "product", "method"})
            colleague.setProperty(property, form.property(property));
        colleague.setProperty("reason", "Ganó el concurso");
        QSignalSpy given(&colleague, &AssignContentState::assigned);
        colleague.assign();
        // With the duration left as it was, the second courtesy would not outlast the first and is
        // refused. A duration of 2 reaches further and is accepted; the spy counts that success
        // alone.
        QTRY_COMPARE(colleague.assigning().failure(), QString("Ya tiene acceso por más tiempo: esta cortesía no lo alargaría."));
        colleague.setProperty("duration", "2");
        colleague.assign();
        QTRY_COMPARE(given.size(), 1);
    }

    void keepsPersonalData()
    {
        m_server->database().run("delete from contacts where registered_user_id = ?", {student});
        StudentDataState data;
        data.setProperty("profile", QVariant::fromValue(wait(loadStudentProfile(student))));
        data.reload();
        QTRY_VERIFY(data.reading().loaded);
        InstitutionContact edited = data.contact();
        // With the contact deleted, the name can only come from the profile.
        QCOMPARE(edited.firstName, QString("Tamara"));
        // A blank name does not overwrite the known one: "Tamara" is stored below.
        edited.firstName = " ";
        edited.city = " Rosario ";
        edited.identificationType = "DNI"; // without a number it means nothing
        save(data, edited);
        const auto stored = [this] {
            return m_server->database()
                .value("select json_array(first_name, phone, city, identification_type, identification_number) from contacts"
                       " where registered_user_id = ?",
                    {student})
                .toString();
        };
        QCOMPARE(stored(), QString(R"(["Tamara",null,"Rosario",null,null])"));

        // "DNI" without a number was dropped silently above, but this type without one is reported
        // as a problem of the number.
        edited.identificationType = "Pasaporte"; // which somebody chose
        data.save(edited);
        QTRY_VERIFY(!data.saving().busy);
        QVERIFY(!data.saving().problemOf("identification_number").isEmpty());

        // What a colleague has written since stays.
        m_server->database().run("update contacts set phone = '123' where registered_user_id = ?", {student});
        // This contact was read before the phone was written, so a save that sent back unedited
        // fields would wipe out the "123".
        edited = data.contact();
        edited.identificationType = "CUIT";
        edited.identificationNumber = "20-1";
        save(data, edited);
        QCOMPARE(stored(), QString(R"(["Tamara","123","Rosario","CUIT","20-1"])"));

        // Whoever opened the page before there was a copy makes no second one.
        StudentDataState late;
        late.setProperty("profile", data.property("profile"));
        InstitutionContact first = late.contact();
        first.address = "Mitre 120";
        save(late, first);
        // A second copy would lack the colleague's phone. One row with both the new address and
        // that phone shows that the late save went into the existing contact.
        QCOMPARE(count("contacts where registered_user_id = '" + student + "' and address = 'Mitre 120' and phone = '123'"), 1);
    }

    void exportsOnlyWhatWasRead()
    {
        FakeOutside outside;
        QTemporaryDir folder;
        const QString path = folder.filePath("datos.csv");
        outside.answers = {path};
        // One consent is left without a record and another is refused, which gives the "sin
        // registro" and "rechazado" of the exported text.
        m_server->database().run("delete from legal_acceptances where document_type = 'org_data_processing'");
        m_server->database().run("update legal_acceptances set accepted = false where document_type = 'org_marketing'");
        StudentDataState data;
        data.setProperty("profile", QVariant::fromValue(wait(loadStudentProfile(student))));
        // Two answers are dropped, so a single repeat of the request would not get through either.
        // The page itself loads, but its consents do not, and the export must then write nothing.
        m_server->disturb({{"call", "rest/legal_acceptances"}, {"times", 2}, {"drop", true}});
        data.reload();
        QTRY_VERIFY(data.reading().loaded && !data.consentsReading().busy);
        data.exportCsv();
        QVERIFY(!QFile::exists(path));
        data.reloadConsents();
        QTRY_VERIFY(data.consentsReading().loaded);
        data.exportCsv();
        QTRY_VERIFY(QFile::exists(path));
        QFile file(path);
        QVERIFY(file.open(QIODevice::ReadOnly));
        const QByteArray text = file.readAll();
        QVERIFY(text.contains("\"tamara.segovia@correo.example\"") && text.contains("\"sin registro\",\"rechazado "));
    }

private:
    // Has the server lose one answer to the call, then presses and expects the action to get over
    // it without a failure. The action must be busy by the time press() returns, or the wait would
    // end before the work began.
    void lose(const QString &call, const Action &action, const std::function<void()> &press)
    {
        m_server->disturb({{"call", call}, {"times", 1}, {"lose", true}});
        press();
        QTRY_VERIFY(!action.busy);
        QCOMPARE(action.failure(), QString());
    }
    static void save(StudentDataState &data, const InstitutionContact &contact)
    {
        data.save(contact);
        QTRY_VERIFY(!data.saving().busy);
        QCOMPARE(data.saving().failure(), QString());
    }
    // The text is everything that follows "from", so callers add their own where clause. Nothing
    // is bound, and it is meant for the fixed ids above.
    int count(const QString &what) { return m_server->database().value(("select count(*) from " + what).toUtf8()).toInt(); }
    // Asks the database and not the page, so it tells what the service grants, whatever the screen
    // shows.
    bool hasAccess() { return count("course_access where user_id = '" + student + "' and course_id = '" + course + '\'') > 0; }

    std::optional<TestBackend> m_server;
};

QTEST_MAIN(PersonTest)
#include "person_test.moc"
