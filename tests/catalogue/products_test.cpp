/*
 * Exercises how catalogue products are composed, edited and deleted, by driving the screens' state
 * objects and the loading and writing functions beneath them against a TestBackend. A test
 * typically signs in through init(), lets a state object or task act, and then compares what the
 * object shows with the rows in the backend's database. Colleagues are played by SQL run behind
 * the client's back, and bad connections by disturb(), which delays, holds, drops or refuses the
 * named calls. Since answers come later, tasks go through wait() and state objects are polled with
 * the QTRY macros before their results are read.
 */
#include "composition.h"
#include "coursesstore.h"
#include "finditem.h"
#include "institutioncontextstore.h"
#include "look.h"
#include "producteditor.h"
#include "productparts.h"
#include "productsscreen.h"
#include "snackbars.h"
#include "testbackend.h"
#include "userstores.h"

#include <QQmlApplicationEngine>
#include <QQuickItem>
#include <QQuickWindow>

static const QString program = "d3000000-0000-4000-8000-000000000001"; ///< three courses, the second requires the first

// Qt Test runs the private slots as separate tests, with init() before and cleanup() after each of
// them, so a test may change rows and leave calls disturbed without tidying up.
class CatalogueProductsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        // The backend has to exist before the sign-in, and the sign-in has to come before
        // currentUserId() is read for the stores.
        m_server.emplace();
        signIn("coordinacion@demo.test");
        startOwnStores(backend().currentUserId());
        startTeachingStores(backend().currentUserId());
        // The institution arrives some time after the stores have started. Tests read current().id
        // without waiting, so the wait belongs here.
        QTRY_VERIFY(!shared<InstitutionContextStore>().current().id.isEmpty());
    }
    // Runs after a failed test too, so the next init() doesn't meet the old backend.
    void cleanup() { m_server.reset(); }

    // There is no check at the end: the test passes when take() copes with an empty value while
    // nothing was changed.
    void anEditorMayCloseWithoutAChange()
    {
        ProductsScreenState list;
        list.setProperty("kind", "program");
        list.take({});
    }

    // Covers three things in one order: quick moves end in the order shown last, a hidden course
    // keeps its place, and two courses can't require each other. Call the courses A, B and C by
    // their places 0, 1 and 2. C gets archived, B requires A from the start, and A is made to
    // require C.
    void keepsCoursesInOrder()
    {
        // An archived course isn't shown, but has its place too.
        m_server->database().run(
            "update courses set lifecycle_state = 'archived' where id = "
            "(select course_id from program_courses where program_id = ? order by sort_order limit 1 offset 2)",
            {program});
        // ?1 stands twice in the statement, so the one bound value serves both the inner and the
        // outer query.
        m_server->database().run("update program_courses set prerequisite_course_id = (select course_id from program_courses "
                                 "where program_id = ?1 and sort_order = 2) where program_id = ?1 and sort_order = 0",
            {program});
        ProductPartsState parts;
        parts.setProperty("product", QVariant::fromValue(CatalogueProduct{.id = program, .kind = "program"}));
        parts.load();
        // Two of three, because the archived course is left out of the list.
        QTRY_COMPARE(parts.count(), 2);

        // Quick moves are stored one after the other, also on a slow connection.
        m_server->disturb({{"call", "rest/program_courses"}, {"times", 3}, {"delay_ms", 100}});
        // From A, B the three moves give B, A, then A, B, then B, A. Were they stored out of turn,
        // the table could end with the second result.
        parts.move(0, 1);
        parts.move(0, 1);
        parts.move(1, 0);
        // Read straight after the moves, before their slow writes can be through: the list takes a
        // new order at once, and the table has to catch up with it.
        const QString first = parts.all()[0].productId;
        const auto stored = [this](const char *column, int place) {
            return m_server->database().value(
                QByteArray("select ") + column + " from program_courses where program_id = ? and sort_order = ?",
                {program, place});
        };
        QTRY_COMPARE(stored("course_id", 0).toString(), first);
        QTRY_COMPARE(stored("course_id", 1).toString(), parts.all()[1].productId);
        // The moves only knew of places 0 and 1. Place 2 must still be taken by the archived
        // course, or it would have been lost or overwritten.
        QVERIFY(!stored("course_id", 2).isNull());
        QCOMPARE(stored("prerequisite_course_id", 0).toString(), parts.all()[1].productId); // they keep what they require
        // A now stands at place 1 and still requires the archived C, which the list never showed.
        QCOMPARE(stored("prerequisite_course_id", 1), stored("course_id", 2));

        // Both could never be begun.
        parts.require(parts.all()[1], first);
        // B already requires A, so letting A require B would close a circle. The refusal comes as
        // a snack bar, and the row below must still name C.
        QTRY_VERIFY(snackBars().current().text.contains("ninguno de los dos"));
        QCOMPARE(stored("prerequisite_course_id", 1), stored("course_id", 2));
    }

    // The list object is destroyed while its order is half written and the next call is dropped.
    // The writing has to go on without the object and get over the lost call.
    void storesAnOrderThoughItsCardClosesAndTheConnectionIsLost()
    {
        auto parts = std::make_unique<ProductPartsState>();
        parts->setProperty("product", QVariant::fromValue(CatalogueProduct{.id = program, .kind = "program"}));
        parts->load();
        QTRY_COMPARE(parts->count(), 3);
        // From A, B, C the first move gives C, A, B and the second C, B, A, which is what the
        // table has to hold in the end.
        parts->move(2, 0);
        parts->move(2, 1);
        QStringList wanted;
        for (const ProductPart &part : parts->all())
            wanted.append(part.id);
        // While an order is being written, a row is parked at a place of 100000 or more. Waiting
        // for exactly one such row makes sure that the connection fails in the middle and not
        // before or after the writing.
        QTRY_COMPARE(m_server->database().value("select count(*) from program_courses where sort_order >= 100000").toInt(), 1);
        m_server->disturb({{"call", "rest/program_courses"}, {"times", 1}, {"drop", true}});
        parts.reset();
        // Places below 3 are the final ones. A row that stayed parked would be missing from the
        // joined text, so the comparison also shows that none was left behind. For a program the
        // id of a part is its course's id, which is why the two lists can be compared.
        QTRY_COMPARE(m_server->database()
                         .value("select group_concat(course_id) from (select course_id from program_courses where program_id = ? "
                                "and sort_order < 3 order by sort_order)",
                             {program})
                         .toString(),
            wanted.join(','));
    }

    // Adding goes on after its ProductPartsState is gone, and the stores of the user know about
    // it. Until it is through, unsavedOfUserStores() gives the product's name, and
    // finishWritingUserStores() is ready only when the additions are stored.
    void theSignOutWaitsForWhatIsBeingAdded()
    {
        const QString institution = shared<InstitutionContextStore>().current().id;
        const QStringList there =
            m_server->database()
                .value("select group_concat(course_id) from program_courses where program_id = ?", {program})
                .toString()
                .split(',');
        // Two choices that aren't in the program yet. The first is held at the backend, so the
        // second shows that the rest of the queue is written as well.
        const QList<ProductPart> choices = wait(loadPartChoices("program", institution, there)).mid(0, 2);
        auto parts = std::make_unique<ProductPartsState>();
        parts->setProperty("product", QVariant::fromValue(CatalogueProduct{.id = program, .kind = "program", .name = "Datos"}));
        m_server->disturb({{"call", "rest/program_courses"}, {"times", 1}, {"hold", true}});
        parts->add(choices);
        // Without this wait the object could be destroyed before its first call has reached the
        // backend, and the test would look at another case.
        m_server->waitUntilDisturbed();
        parts.reset();
        // The entry is the name given to the product above, which is what a person can recognise
        // when asked about unsaved work.
        QCOMPARE(unsavedOfUserStores(), QStringList{"Datos"});
        m_server->calmDown();
        wait(finishWritingUserStores());
        // Both additions must be there, the held one and the one that was still waiting behind it.
        QCOMPARE(m_server->database().value("select count(*) from program_courses where program_id = ?", {program}).toInt(),
            there.size() + 2);
    }

    // A course that others require is taken out in two steps: its own row is deleted, then the
    // links to it are cleared with PATCH. The order matters. If the deletion is refused, the links
    // must be as before; if the connection goes after the deletion, no reader may see a link to a
    // course that is out.
    void keepsWhatACourseRequiresWhenTheRequiredOneStays()
    {
        ProductPartsState parts;
        parts.setProperty("product", QVariant::fromValue(CatalogueProduct{.id = program, .kind = "program"}));
        parts.load();
        QTRY_COMPARE(parts.count(), 3);
        // The second course requires the first, so this is the first one's id.
        const QString required = parts.all()[1].prerequisiteId;
        const auto requiring = [&] {
            return m_server->database()
                .value("select count(*) from program_courses where prerequisite_course_id = ?", {required})
                .toInt();
        };
        const int before = requiring();
        // With no link at the start, the comparison after the failed removal would hold without
        // proving anything.
        QVERIFY(before > 0);
        // The trigger makes the database abort deletions from this table while other changes still
        // pass. Had the links been cleared first, the count below would have dropped.
        m_server->database().run("create trigger stays before delete on program_courses begin select raise(abort, 'no'); end");
        for (const ProductPart &part : parts.all()) {
            if (part.productId == required)
                failureOf(removePart("program", program, part));
        }
        QCOMPARE(requiring(), before);

        // The connection goes once it is out.
        m_server->database().run("drop trigger stays");
        m_server->disturb({{"call", "rest/program_courses"}, {"method", "PATCH"}, {"times", 1}, {"drop", true}});
        for (const ProductPart &part : parts.all()) {
            if (part.productId == required)
                wait(removePart("program", program, part));
        }
        // Asks the loaded parts and not the table: what counts is that a reader doesn't get the
        // departed course as a requirement.
        for (const ProductPart &part : wait(loadParts("program", program)))
            QVERIFY(part.prerequisiteId != required);
    }

    // With "lose" the backend does the work and only the answer disappears, unlike "drop", where
    // nothing has been done. The form can't tell the two apart, so whatever it does next must not
    // make a second bundle, and it still has to report saved() once.
    void makesAProductOnceThoughTheAnswerIsLost()
    {
        ProductEditorState form;
        form.setProperty("kind", "bundle");
        form.setProperty("name", "Todo junto");
        QSignalSpy saved(&form, &ProductEditorState::saved);
        m_server->disturb({{"call", "rest/bundles"}, {"times", 1}, {"lose", true}});
        form.save();
        QTRY_COMPARE(saved.size(), 1);
        QCOMPARE(m_server->database().value("select count(*) from bundles where name = 'Todo junto'").toInt(), 1);
    }

    // A colleague deletes the middle row while the list still shows three. Moving the last to the
    // front gives last, first, second on the screen. The writing must notice the missing row, drop
    // it from the list and keep the wanted order of the other two.
    void keepsTheOrderWhenAColleagueHasTakenACourseOut()
    {
        ProductPartsState parts;
        parts.setProperty("product", QVariant::fromValue(CatalogueProduct{.id = program, .kind = "program"}));
        parts.load();
        QTRY_COMPARE(parts.count(), 3);
        const QString first = parts.all()[0].id, second = parts.all()[1].id, last = parts.all()[2].id;
        m_server->database().run("delete from program_courses where program_id = ? and course_id = ?", {program, second});
        parts.move(2, 0);
        QTRY_COMPARE(parts.count(), 2);
        QCOMPARE(parts.all()[0].id, last);
        QCOMPARE(parts.all()[1].id, first);

        // What the new order allows is asked for while it is still being written.
        m_server->disturb({{"call", "rest/program_courses"}, {"times", 3}, {"delay_ms", 100}});
        // The list goes from last, first to first, last. Only in that order may the last course
        // require the first, and the table doesn't have it yet, so require() has to wait for the
        // move or be judged by the new order.
        parts.move(1, 0);
        parts.require(parts.all()[1], first);
        // An empty busy list means that neither the move nor the requirement is still being
        // written.
        QTRY_VERIFY(parts.property("busy").toStringList().isEmpty());
        QCOMPARE(parts.all()[1].prerequisiteId, first);
    }

    // Follows one student who reaches a program both by a career and by a bundle, through
    // counting, asking, removing a course and deleting the two products. The counts are compared
    // with the number from before, so the test doesn't depend on how many students the backend
    // starts with.
    void saysWhoLosesACourseByACareerOrABundle()
    {
        const QString student =
            m_server->database().value("select id from profiles where email = 'invitada@demo.test'").toString();
        const QString institution = shared<InstitutionContextStore>().current().id;
        const QJsonObject career = wait(createProduct("career",
            {{"organization_id", institution}, {"name", "Oficios"}, {"academic_level", "grado"}, {"career_type", "tecnicatura"},
                {"duration_value", 1}, {"duration_unit", "years"}}));
        const QJsonObject bundle = wait(createProduct("bundle", {{"organization_id", institution}, {"name", "Todo junto"}}));
        // Taken before the student is enrolled; the later numbers are this one plus 1 or plus 2.
        const int before = wait(loadHolders("program", program, true)).students;
        for (const auto &[kind, product] : {std::pair{QString("career"), career}, {QString("bundle"), bundle}}) {
            wait(addPart(kind, product["id"].toString(), {.id = program, .productId = program, .kind = "program"}));
            // The kind gives both the table and its column, as in career_enrollments with
            // career_id, so one statement serves both products.
            m_server->database().run("insert into " + kind.toUtf8() + "_enrollments (user_id, " + kind.toUtf8() +
                    "_id, organization_id, status) values (?, ?, ?, 'approved')",
                {student, product["id"].toString(), institution});
        }
        m_server->database().run(
            "insert into orders (id, user_id, organization_id, bundle_id, amount, currency, status) values (new_id(), ?, ?, ?, 180, 'USD', 'paid')",
            {student, institution, bundle["id"].toString()});
        // Clears away the orders that still await payment, so that the one inserted next is the
        // only one and the question can be checked for exactly "1 compra".
        m_server->database().run("update orders set status = 'cancelled' where status in ('pending', 'payment_reported')");
        m_server->database().run(
            "insert into orders (id, user_id, organization_id, bundle_id, amount, currency, status) "
            "select new_id(), id, ?, ?, 180, 'USD', 'payment_reported' from profiles where email = 'federico.luna@demo.test'",
            {institution, bundle["id"].toString()});
        const Holders holders = wait(loadHolders("program", program, true));
        // The student has two enrolments but is one person: counting enrolments would give before
        // + 2.
        QCOMPARE(holders.students, before + 1); // one person, by two ways
        QVERIFY(holders.paying > 0);
        QCOMPARE(holders.promisingBundles, QStringList{"\"Todo junto\""});

        ProductPartsState parts;
        parts.setProperty("product", QVariant::fromValue(CatalogueProduct{.id = program, .kind = "program"}));
        parts.load();
        QTRY_COMPARE(parts.count(), 3);
        QTRY_VERIFY(parts.careersText().contains("Oficios"));
        QSignalSpy asked(&parts, &ProductPartsState::removalAsked);
        // Removing a course that people study has to be asked first. The question is built from
        // numbers that are loaded, so it can be read once removalAsked() has come.
        parts.askToRemove(parts.all()[0]);
        QTRY_COMPARE(asked.size(), 1);
        QVERIFY2(parts.question().contains(QString::number(before + 1) + " alumno"), qPrintable(parts.question()));
        QVERIFY2(parts.question().contains("Todo junto"), qPrintable(parts.question()));
        QVERIFY2(parts.question().contains("1 compra"), qPrintable(parts.question())); // of the bundle

        const QString course = parts.all()[0].productId;
        const auto studies = [&] {
            return m_server->database()
                .value("select count(*) from course_access where user_id = ? and course_id = ?", {student, course})
                .toInt();
        };
        // One row for the career and one for the bundle. Both have to go when the course leaves
        // the program.
        QCOMPARE(studies(), 2);

        // Another one buys it while it is asked.
        m_server->database().run("insert into program_enrollments (program_id, user_id, organization_id, status) "
                                 "select ?, id, ?, 'approved' from profiles where email = 'mariano.beltran@demo.test'",
            {program, institution});
        // The question spoke of before + 1 students, and now there is one more. The first remove()
        // must stop, tell the new number and leave access as it was. The second comes after that
        // number was told, and goes through.
        parts.remove(parts.all()[0]);
        QTRY_VERIFY(parts.removing().failure().contains(QString::number(before + 2) + " alumno"));
        QCOMPARE(studies(), 2);
        parts.remove(parts.all()[0]);
        QTRY_COMPARE(studies(), 0);

        // What is deleted opens nothing any more.
        wait(retireProduct("career", career["id"].toString()));
        wait(retireProduct("bundle", bundle["id"].toString()));
        const Holders left = wait(loadHolders("program", program, true));
        // The student of the career and the bundle no longer counts, while the one enrolled in the
        // program itself stays: before + 1 again, but for another person.
        QCOMPARE(left.students, before + 1);
        QCOMPARE(left.promisingBundles, QStringList());
    }

    // Where nobody would lose anything, askToRemove() removes straight away. Both parts are
    // pressed without waiting, so the second press comes while the first may still be under way
    // and must not be swallowed.
    void takesAllThatIsPressedOutOfABundleThatNobodyHas()
    {
        ProductPartsState parts;
        const CatalogueProduct bundle{.id = "d5000000-0000-4000-8000-000000000003", .kind = "bundle"};
        parts.setProperty("product", QVariant::fromValue(bundle));
        parts.load();
        QTRY_COMPARE(parts.count(), 2);
        const QSignalSpy asked(&parts, &ProductPartsState::removalAsked);
        // A copy, because the list in the state object shrinks while the loop is running.
        const QList<ProductPart> all = parts.all();
        for (const ProductPart &part : all)
            parts.askToRemove(part);
        QTRY_COMPARE(parts.count(), 0);
        QVERIFY(asked.isEmpty());
    }

    // The list shows a move before it is stored. When the backend refuses it with 403, the list
    // must go back to the stored order.
    void showsTheStoredOrderWhenItCouldNotBeChanged()
    {
        ProductPartsState parts;
        parts.setProperty("product", QVariant::fromValue(CatalogueProduct{.id = program, .kind = "program"}));
        parts.load();
        QTRY_COMPARE(parts.count(), 3);
        const QString first = parts.all()[0].productId;
        m_server->disturb({{"call", "rest/program_courses"}, {"times", 1}, {"fail", QJsonObject{{"status", 403}}}});
        parts.move(2, 0);
        // Must hold before the answer has arrived. Without it the last line would also pass if the
        // move had never been shown.
        QVERIFY(parts.all()[0].productId != first);
        QTRY_COMPARE(parts.all()[0].productId, first);
    }

    // The number of lent courses needs both the parts and the courses in CoursesStore. That store
    // may have read the course before its origin was changed, so it is reloaded.
    void showsWhichCoursesAreOnLoan()
    {
        m_server->database().run("update courses set origin = 'personal_draft_loaned' where id = (select course_id from "
                                 "program_courses where program_id = ? limit 1)",
            {program});
        ProductPartsState parts;
        parts.setProperty("product", QVariant::fromValue(CatalogueProduct{.id = program, .kind = "program"}));
        parts.load();
        QTRY_COMPARE(parts.count(), 3);
        shared<CoursesStore>().reload();
        QTRY_COMPARE(parts.lentCount(), 1);
        // A second load must neither add to the number nor set it back to zero.
        parts.load();
        QTRY_VERIFY(!parts.reading().busy);
        QCOMPARE(parts.lentCount(), 1);
    }

    // A deleted program keeps its row, so the other writes have to be refused by its state and not
    // by a missing id.
    void whatIsDeletedIsNeitherSoldNorChanged()
    {
        const auto stored = [this](const char *what) {
            return m_server->database().value(QByteArray("select ") + what + " from programs where id = ?", {program}).toString();
        };
        const QString name = stored("name");
        wait(retireProduct("program", program));
        QVERIFY(failureOf(updateProduct("program", program, {{"name", "De una colega"}})).code != "none");
        QCOMPARE(stored("name"), name);
        // In SQL || joins texts, so three switches that are off read as "000".
        QCOMPARE(stored("is_active || is_published || store_visible"), "000");
        const QString career = m_server->database().value("select id from careers where is_active limit 1").toString();
        // Built by hand, as a list that was loaded before the deletion would still offer it. The
        // refusal has to name the product, so that one can tell which entry is out of date.
        const ProductPart listed{.productId = program, .kind = "program", .name = name};
        QVERIFY(failureOf(addPart("career", career, listed)).message.contains(name));
    }

    // The form compares three versions: what it opened with, what was typed and what is stored
    // now. A colleague's change to another field survives, a clash in the same field is told, and
    // rules that depend on others are checked again when saving.
    void writesOnlyWhatWasChangedInItsForm()
    {
        const ComposedProduct opened =
            wait(loadComposedProducts("program", shared<InstitutionContextStore>().current().id)).first();
        ProductEditorState form;
        form.setProperty("kind", "program");
        form.setProperty("edited", QVariant::fromValue(opened));
        form.start();
        // Saving before this check has ended would mix its outcome with that of the form.
        QTRY_VERIFY(!form.modelNote().contains("Comprobando"));

        m_server->database().run("update programs set description = 'De una colega' where id = ?", {opened.id});
        form.setProperty("name", "Otro nombre");
        form.save();
        QTRY_VERIFY(!form.saving().busy);
        // Only the name was typed here, so the description the colleague wrote in the meantime has
        // to be left alone.
        QCOMPARE(
            m_server->database().value("select name || ': ' || description from programs where id = ?", {opened.id}).toString(),
            QString("Otro nombre: De una colega"));

        // What both have changed is told first.
        m_server->database().run("update programs set name = 'De otra colega' where id = ?", {opened.id});
        form.setProperty("name", "Un nombre mejor");
        form.save();
        QTRY_VERIFY(!form.saving().busy);
        // The form last stored "Otro nombre" and the table now says something else. The message
        // quotes the colleague's name, so nothing is overwritten unseen.
        QVERIFY2(form.saving().failure().contains("De otra colega"), qPrintable(form.saving().failure()));

        // Somebody enrols while it is open.
        m_server->database().run("insert into program_enrollments (program_id, user_id, organization_id, status) "
                                 "select ?, id, ?, 'approved' from profiles limit 1",
            {opened.id, opened.institutionId});
        // Takes the opposite of what is stored, so that it is a change whichever model the program
        // has.
        form.setProperty("contentModel", opened.contentModel == "fixed" ? "evolving" : "fixed");
        form.save();
        QTRY_VERIFY(!form.saving().busy);
        QVERIFY(form.saving().failure().contains("ya no se cambia"));

        form.setProperty("name", " ab ");
        form.save();
        // Two letters between spaces. The form finds the problem itself: busy is false right after
        // save(), with no wait.
        QVERIFY(!form.nameProblem().isEmpty() && !form.saving().busy);
    }

    // A product can't be deleted while money for it may be on its way. That is checked when asking
    // and again when deleting, because an order can change while the question is open.
    void isKeptWhileSomebodysPaymentForItWaits()
    {
        ProductsScreenState list;
        list.setProperty("kind", "program");
        list.load();
        QTRY_VERIFY(list.reading().loaded);
        const ComposedProduct product = parseComposedProduct("program", {{"id", program}, {"name", "Datos"}});
        const auto isSold = [this] {
            return m_server->database().value("select is_active from programs where id = ?", {program}) == 1;
        };
        m_server->database().run(
            "insert into orders (id, user_id, organization_id, program_id, amount, currency, status) select new_id(), "
            "'a0000000-0000-4000-8000-000000000001', organization_id, id, 180, 'USD', 'payment_reported' from programs where id = ?",
            {program});
        // Sets both columns at once, so a gateway status from an earlier step doesn't linger into
        // the next one.
        const auto setOrder = [this](const char *status, const char *online = "") {
            m_server->database().run(
                "update orders set status = ?, gateway_status = ? where program_id = ?", {status, online, program});
        };

        QSignalSpy asked(&list, &ProductsScreenState::retirementAsked);
        list.askToRetire(product);
        QTRY_VERIFY(snackBars().current().text.contains("un pago por validar o en proceso"));
        QCOMPARE(asked.size(), 0);
        setOrder("pending"); // nobody says that they have paid
        list.askToRetire(product);
        QTRY_COMPARE(asked.size(), 1);
        const QString question = list.question();
        // An order that is merely pending doesn't prevent the deletion, but the question warns
        // about money to be given back.
        QVERIFY2(question.contains("vas a tener que devolver"), qPrintable(question));
        // Nothing has changed when the connection is lost.
        m_server->disturb({{"call", "*"}, {"drop", true}});
        list.retire(product);
        QTRY_VERIFY(!list.retiring().busy && !list.retiring().failure().isEmpty());
        // A lost connection must not be told as if the facts had changed, and the same question
        // stays open for another try.
        QVERIFY2(!list.retiring().failure().contains("cambió"), qPrintable(list.retiring().failure()));
        QCOMPARE(list.question(), question);
        m_server->calmDown();

        // Two forms of a payment under way: reported by the buyer, or still pending here but in
        // process at the gateway. Each has to stop a deletion that was already asked about.
        for (const bool isOnline : {false, true}) {
            isOnline ? setOrder("pending", "in_process") : setOrder("payment_reported");
            list.retire(product);
            QTRY_VERIFY(!list.retiring().busy);
            QVERIFY(list.retiring().failure().contains("un pago por validar o en proceso"));
            QVERIFY(isSold());
        }

        // Back to a plain pending order, and the same call now goes through. This shows that the
        // payment alone was in the way.
        setOrder("pending");
        list.retire(product);
        QTRY_VERIFY2(!isSold(), qPrintable(list.retiring().failure()));
    }

    // Runs the real screen, since the matter is the life of its items: an open card with its parts
    // has to be destroyed when its product is deleted, without the list being loaded again by the
    // test.
    void anOpenCardGoesWhenItsProductIsDeleted()
    {
        prepareLook();
        QQmlApplicationEngine engine;
        engine.addImportPath("qrc:/qt/qml");
        engine.loadData("import QtQuick\nimport Tavello\n"
                        "Window { width: 1280; height: 720; visible: true; Loader { anchors.fill: parent; "
                        "Component.onCompleted: setSource(Navigator.urlOf('ProductsScreen.qml'), {kind: 'program'}) } }");
        auto &window = *qobject_cast<QQuickWindow *>(engine.rootObjects().first());
        QQuickItem *card = nullptr;
        // The extra parentheses hold an assignment. The macro repeats it until the card has been
        // created.
        QTRY_VERIFY((card = findItemOf("ComposedProductCard", window.contentItem())));
        QMetaObject::invokeMethod(card, "openRequested", Q_ARG(bool, true));
        // The card must have its rows before the deletion, or only a closed card would have been
        // tested.
        QTRY_VERIFY(findItemOf("ProductPartRow", card));

        // A QPointer turns null when its item is destroyed, so it can be asked after the card is
        // gone, where a plain pointer would dangle.
        const QPointer<QQuickItem> shown(card);
        auto &products = *window.findChild<ProductsScreenState *>();
        // Copied out of the card, so that the product outlives it.
        const auto product = card->property("row").value<ComposedProduct>();
        QSignalSpy asked(&products, &ProductsScreenState::retirementAsked);
        products.askToRetire(product);
        QTRY_COMPARE(asked.size(), 1);
        products.retire(product);
        QTRY_VERIFY(!shown);
    }

    // 1100 rows are added, so a list that stops at a thousand would come up short. The order has
    // to hold across the whole list as well: places run from high to low, and equal ones may stand
    // side by side.
    void knowsMoreThanAThousand()
    {
        const QString institution = shared<InstitutionContextStore>().current().id;
        m_server->database().run("insert into bundles (name, organization_id) with recursive n(i) as "
                                 "(select 1 union all select i + 1 from n where i < 1100) select 'Bundle ' || i, ? from n",
            {institution});
        const QList<ComposedProduct> bundles = wait(loadComposedProducts("bundle", institution));
        QVERIFY(bundles.size() >= 1100);
        QVERIFY(std::ranges::is_sorted(bundles, std::greater(), &ComposedProduct::place));
    }

    // Takes a program through its whole way in a career and in a bundle: offered, added, added
    // again, loaded and removed. The many courses first make sure that the choices aren't cut at a
    // thousand either.
    void putsAProgramIntoACareerAndABundle()
    {
        const QString institution = shared<InstitutionContextStore>().current().id;
        m_server->database().run(
            "insert into courses (name, organization_id, approval_status) with recursive n(i) as "
            "(select 1 union all select i + 1 from n where i < 1100) select 'Curso ' || i, ?, 'approved' from n",
            {institution});
        QVERIFY(wait(loadPartChoices("program", institution, {})).size() > 1100);
        const QJsonObject career = wait(createProduct("career",
            {{"organization_id", institution}, {"name", "Oficios"}, {"academic_level", "grado"}, {"career_type", "tecnicatura"},
                {"duration_value", 1}, {"duration_unit", "years"}}));
        const QJsonObject bundle = wait(createProduct("bundle", {{"organization_id", institution}, {"name", "Todo junto"}}));
        for (const auto &[kind, product] : {std::pair{"career", career}, {"bundle", bundle}}) {
            const QString id = product["id"].toString();
            const QList<ProductPart> choices = wait(loadPartChoices(kind, institution, {}));
            // Looked up by product, because its position among the choices isn't fixed.
            const auto choice = std::ranges::find(choices, program, &ProductPart::productId);
            QVERIFY(choice != choices.end());
            wait(addPart(kind, id, *choice));
            wait(addPart(kind, id, *choice)); // the answer to the first one was lost
            const QList<ProductPart> parts = wait(loadParts(kind, id));
            // The repeated addition has to succeed without a second row.
            QCOMPARE(parts.size(), 1);
            // The program has three courses, which count for a bundle; for a career the result is
            // 0. The kind is a plain char pointer here, and wrapping the literal in a QString
            // makes this a comparison of text and not of addresses.
            QCOMPARE(countDistinctCourses(parts), kind == QString("bundle") ? 3 : 0);
            wait(removePart(kind, id, parts[0]));
            QVERIFY(wait(loadParts(kind, id)).isEmpty());
        }
    }

private:
    // Optional, so that init() can build the backend and cleanup() destroy it while the test
    // object itself lives on.
    std::optional<TestBackend> m_server;
};

// Starts an application with a GUI, which the test with the QML window needs.
QTEST_MAIN(CatalogueProductsTest)
#include "products_test.moc"
