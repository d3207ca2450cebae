/*
 * Follows courses through an institution's catalogue: finding them, importing approved ones,
 * taking them out, selling them in the store, and setting the terms of their release. Each test
 * begins with a new backend, a signed-in coordinator and loaded stores, so the counts and names of
 * the demo data hold. Colleagues are played by writing to the database directly, and bad
 * connections by disturbing single calls. Screens and forms work asynchronously, so tests poll for
 * a state to come, but compare at once where the effect must be immediate.
 */
#include "cataloguecoursesscreen.h"
#include "clock.h"
#include "coursedecisions.h"
#include "courseimport.h"
#include "homeshell.h"
#include "institutioncontextstore.h"
#include "presale.h"
#include "publication.h"
#include "releasesettings.h"
#include "snackbars.h"
#include "storecatalogue.h"
#include "testbackend.h"
#include "userstores.h"

// Pads the number to two digits: 5 ends the id in "05" and 21 in "21". Numbers of three digits
// would make the id too long.
static QString id(int number)
{
    return QString("c0000000-0000-4000-8000-0000000000%1").arg(number, 2, 10, QChar('0'));
}

class CatalogueCoursesTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_server.emplace();
        signIn("coordinacion@demo.test");
        wait(shared<HomeShell>().startForUser());
        // Both the courses and the current institution are awaited, since the tests use them
        // without further checks.
        QTRY_VERIFY(shared<CoursesStore>().reading().loaded && !shared<InstitutionContextStore>().current().id.isEmpty());
    }
    void cleanup() { m_server.reset(); }

    void twoLettersFindACourse()
    {
        CatalogueCoursesScreenState screen;
        QCOMPARE(screen.courses()->total(), 14);
        // The search ignores case and accents: "COMP" finds "Cómputo".
        screen.courses()->setSearch("COMP");
        QCOMPARE(names(screen.courses()), "Cómputo y presupuesto");
        // Each word may match a different part of the name, here "Cómputo" and "presupuesto".
        screen.courses()->setSearch("comp pre");
        QCOMPARE(names(screen.courses()), "Cómputo y presupuesto");
        // Polled because the instructors' names arrive separately from the courses.
        QTRY_COMPARE(screen.instructorNames()[first(screen.courses()).instructorId], "Martín Acosta");
    }

    void approvedCoursesEnterAndLeaveTheCatalogue()
    {
        CatalogueCoursesScreenState screen;
        CourseImportState own, external;
        own.setExternal(false);
        external.setExternal(true);
        QCOMPARE(names(own.courses()), "Electricidad segura en obra, Estructuras de madera, Historia de la vivienda colectiva");
        QVERIFY(names(external.courses()).contains("Automatizar tareas repetidas"));

        // One of the three courses to be ticked loses its approval in the database while the list
        // still offers it.
        m_server->database().run(
            "update courses set approval_status = 'changes_requested' where id = ?", {id(21)}); // nobody has told yet
        own.courses()->tickShown();
        own.importTicked();
        // A second press while the first import runs must not import anything twice.
        own.importTicked();
        // Of the three ticked courses two are still approved, so 14 becomes 16, and the message
        // below accounts for the third.
        QTRY_COMPARE(screen.courses()->total(), 16);
        QTRY_VERIFY(!own.importing().busy);
        QCOMPARE(snackBars().current().text, "2 cursos importados al catálogo. 1 ya no está aprobado.");

        screen.courses()->setSearch("cómputo");
        const CatalogueCourse course = first(screen.courses());
        // Joining courses with profiles gives a row for each profile, and the limit keeps one
        // buyer. The order expired yesterday but its payment was reported, so it must still be
        // counted as waiting.
        m_server->database().run(
            "insert into orders (id, user_id, organization_id, course_id, amount, currency, status, expires_at) select new_id(), "
            "p.id, c.organization_id, c.id, 36, 'USD', 'payment_reported', now('-1 days') from courses c, profiles p where c.id = ? limit 1",
            {course.id});
        QSignalSpy asked(&screen, &CatalogueCoursesScreenState::removalAsked);
        screen.askToRemove(course);
        // The question is put together after asking the backend, so its text is read only once the
        // signal has come.
        QTRY_COMPARE(asked.size(), 1);
        QVERIFY2(screen.question().contains("1 compra espera su pago"), qPrintable(screen.question()));
        // The first removal is lost on the way, and the course has to stay in the list with the
        // failure shown. The same call then works when repeated.
        m_server->disturb({{"call", "rest/courses"}, {"times", 1}, {"drop", true}});
        screen.remove(course);
        QTRY_VERIFY(!screen.removing().busy);
        QVERIFY(!screen.removing().failure().isEmpty());
        QCOMPARE(screen.courses()->count(), 1);
        screen.remove(course);
        QTRY_COMPARE(screen.courses()->count(), 0);
        // Removal keeps the course's row but clears its publication, store visibility, plan and
        // invitation. It stays approved, so it can be imported again.
        QCOMPARE(
            m_server->database().value("select count(*) from courses where id = ? and not is_published and not store_visible "
                                       "and pricing_plan_id is null and invite_token is null and approval_status = 'approved'",
                {course.id}),
            1);
    }

    void aCourseGoesFromItsApprovalToTheStore()
    {
        const QString name = "Arquitectura que ahorra energía";
        CatalogueCoursesScreenState screen;
        CourseImportState import;
        import.setExternal(false);
        // Course 8 is not approved yet, so it isn't offered for import. The approval below makes
        // it appear in the same list without a new reading by the test.
        QVERIFY(!names(import.courses()).contains(name));
        shared<CourseDecisions>().approve(id(8));
        QTRY_VERIFY(names(import.courses()).contains(name));
        import.courses()->tick(id(8));
        // Only the first PATCH is disturbed, and the course must reach the catalogue all the same,
        // without a second importTicked().
        m_server->disturb({{"call", "rest/courses"}, {"method", "PATCH"}, {"times", 1}, {"lose", true}});
        import.importTicked();
        screen.courses()->setSearch("energia");
        QTRY_COMPARE(names(screen.courses()), name);

        // Plan, publication and visibility are set one after another, each once the last has
        // finished. The course is fetched from the list anew for each call, so that it carries the
        // changes made before.
        PublicationState selling;
        selling.assignPlan(first(screen.courses()), "d1000000-0000-4000-8000-000000000001");
        QTRY_VERIFY(selling.busy().isEmpty());
        selling.publish(first(screen.courses()), true);
        QTRY_VERIFY(selling.busy().isEmpty());
        selling.show(first(screen.courses()), true);
        QTRY_VERIFY(selling.busy().isEmpty());
        QVERIFY(first(screen.courses()).storeVisible); // at once

        // The coordinator's stores stop before a student signs in, so the store is then read with
        // the student's eyes.
        stopUserStores();
        signIn("estudiante@demo.test");
        shared<StoreCatalogue>().reload();
        QTRY_VERIFY(shared<StoreCatalogue>().reading().loaded && !shared<StoreCatalogue>().reading().busy);
        QCOMPARE(shared<StoreCatalogue>().find(id(8)).name, name);
    }

    void theTermsComeBeforeTheImport()
    {
        // Without accepted terms the import must ask for them first and leave the courses where
        // they are.
        m_server->database().run("update organizations set store_terms_accepted_at = null");
        CourseImportState external;
        external.setExternal(true);
        external.courses()->tickShown();
        QSignalSpy asked(&external, &CourseImportState::termsAsked);
        external.importTicked();
        QTRY_COMPARE(asked.size(), 1);
        QVERIFY(external.courses()->ticked().length() > 0);
        // All courses were ticked, so an equal total shows that none has been imported, and the
        // ticks remain for another try.
        QCOMPARE(external.courses()->total(), external.courses()->ticked().length()); // none has left
    }

    void aReleaseIsSavedAsItWasRead()
    {
        // The first reading fails, and a form without what was there before must not count as
        // having something to save.
        m_server->disturb({{"call", "rpc/release_info"}, {"times", 1}, {"drop", true}});
        auto release = open(5);
        QTRY_VERIFY(!release->reading().busy);
        QVERIFY(!release->reading().loaded && !release->isUnsaved()); // nothing to save over it with
        release->load();
        QTRY_VERIFY(release->reading().loaded);
        QCOMPARE(release->property("presalePrice"), "36");
        QVERIFY(!release->isUnsaved());

        release->setProperty("presalePrice", "40,50");
        // The old form is destroyed before the new one opens, so the typed price must have been
        // kept outside of it.
        release.reset();
        release = open(5); // the card was closed and opened again
        QTRY_VERIFY(release->isUnsaved());
        // Remembered to show that saving a price leaves the day of access exactly as it was.
        const QVariant opens =
            m_server->database().value("select access_from from product_releases where product_id = ?", {id(5)});
        // The call is disturbed as it saves. The form must still end up saved, and must not
        // mistake its own change for a colleague's.
        m_server->disturb({{"call", "rpc/set_product_release"}, {"times", 1}, {"lose", true}});
        release->save();
        QTRY_VERIFY(!release->isUnsaved() && !release->saving().busy);
        QCOMPARE(release->saving().failure(), ""); // nobody else has changed it
        QCOMPARE(m_server->database().value("select presale_price from product_releases where product_id = ?", {id(5)}), 40.5);
        QCOMPARE(m_server->database().value("select access_from from product_releases where product_id = ?", {id(5)}),
            opens); // nobody's access moves
        QVERIFY(release->preview().contains("US$\u00a040,50"));

        // Turning this off removes the release altogether, so the row is gone at the end of the
        // test.
        release->setProperty("later", false);
        m_server->database().run(
            "update product_releases set presale_price = 39 where product_id = ?", {id(5)}); // by a colleague
        const QSignalSpy asked(release.get(), &ReleaseSettingsState::opens);
        // Without confirmation save() only emits opens() and sends nothing, which is why it is
        // checked at once. save(true) is the confirmed form.
        release->save();
        QVERIFY(asked.size() == 1 && !release->saving().busy);
        release->save(true);
        QTRY_VERIFY(!release->saving().busy);
        // The first confirmed save meets the colleague's price and is refused, naming the 39. The
        // second goes through, as the user has now been told.
        QVERIFY(release->saving().failure().contains("Precio de prelanzamiento: 39"));
        release->save(true);
        QTRY_VERIFY(!release->isUnsaved() && !release->saving().busy);
        QCOMPARE(m_server->database().value("select count(*) from product_releases where product_id = ?", {id(5)}), 0);
    }

    void aPriceIsNotSavedWithoutTheDayThatItIsFor()
    {
        const auto release = open(5);
        QTRY_VERIFY(release->reading().loaded);
        release->setProperty("presalePrice", "41");
        // The day of access was in the deleted row. The form changed only the price, so saving
        // must fail rather than make a release from an outdated day.
        m_server->database().run("delete from product_releases where product_id = ?", {id(5)}); // by a colleague
        release->save();
        QTRY_VERIFY(!release->saving().busy);
        QVERIFY(release->saving().failure().startsWith("La fecha de acceso ya no está"));
    }

    void aTypedDayThatHasPassedIsChosenAnew()
    {
        StoppedClock clock;
        auto release = open(5);
        QTRY_VERIFY(release->reading().loaded);
        // The earliest day that is allowed now, which therefore becomes invalid as time passes.
        release->setProperty("from", ReleaseSettingsState::firstDay());
        QVERIFY(release->isValid());
        // The server's clock and the program's move together by 48 hours, or 172,800 seconds, so
        // that both agree on what day it is.
        m_server->disturb({{"clock_offset_s", 48 * 3600}});
        clock.advance(std::chrono::hours(48));
        QTRY_VERIFY(!release->isValid()); // it would open at once
        release = open(5);
        QTRY_VERIFY(release->reading().loaded);
        // The reopened form still has the typed day, as something unsaved, but doesn't accept it.
        QVERIFY(release->isUnsaved() && !release->isValid());
    }

    void theFormShowsThatItsPresaleHasEnded()
    {
        const auto release = open(5);
        QTRY_VERIFY(release->property("presale").toBool());
        ReleaseInfo info = wait(shared<ReleaseInfoCache>().get("course", id(5)));
        info.presaleEnabled = false;
        // Saved past the form, as if from elsewhere. The open form has to follow by itself,
        // without load().
        wait(setRelease("course", info));
        QTRY_VERIFY(!release->property("presale").toBool());
    }

    void aPriceIsTypedAnewInAnotherCurrency()
    {
        const auto release = open(5);
        QTRY_VERIFY(release->reading().loaded);
        release->setProperty("presalePrice", "40000");
        // Changing the currency starts another reading. 40000 was meant in dollars, so the figure
        // must not stay as an amount in pesos.
        release->setProperty("currency", "ARS");
        QTRY_VERIFY(!release->reading().busy);
        QVERIFY(release->property("presalePrice") != "40000");
    }

    void whoStudiesAlreadyKeepsTheAccess()
    {
        auto release = open(1);
        QTRY_VERIFY(release->reading().loaded);
        // Choosing a later opening without a day is not valid yet; the day follows below.
        release->setProperty("later", true);
        QVERIFY(!release->isValid());
        release->setProperty("from", ReleaseSettingsState::firstDay());
        release->save();
        QTRY_VERIFY(!release->saving().busy);
        // The day itself is valid, but the course has students already, so the save is refused and
        // the form keeps what was typed.
        QVERIFY(release->saving().failure().contains("Ya hay alumnos"));
        QVERIFY(release->isUnsaved());
    }

private:
    // Takes whatever is in the top row, so callers narrow the search first until the wanted course
    // is there.
    static CatalogueCourse first(ShownList *list) { return list->data(list->index(0), Qt::UserRole).value<CatalogueCourse>(); }
    // Joins the names in the order shown, so comparing the string checks the order and that there
    // are no others.
    static QString names(ShownList *list)
    {
        QStringList names;
        for (int row = 0; row < list->rowCount(); ++row)
            names.append(list->data(list->index(row), Qt::UserRole).value<CatalogueCourse>().name);
        return names.join(", ");
    }
    // Only starts the reading; callers wait for it themselves. The properties are set before
    // load(), which needs to know the product. Opening the same course twice makes two separate
    // forms, like a card that is closed and opened again.
    static std::unique_ptr<ReleaseSettingsState> open(int course)
    {
        auto release = std::make_unique<ReleaseSettingsState>();
        release->setProperty("kind", "course");
        release->setProperty("productId", id(course));
        release->setProperty("currency", "USD");
        release->load();
        return release;
    }

    std::optional<TestBackend> m_server;
};

QTEST_MAIN(CatalogueCoursesTest)
#include "courses_test.moc"
