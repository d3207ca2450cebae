/*
 * Checks how a product gets a pricing plan, is published and appears in the store, with the same
 * rules for courses, programs, careers and bundles. A product's state is written in words such as
 * "plan published store": set() puts it straight into the row, the code under test changes it, and
 * stateOf() reads it back in the same words. The lower functions throw a Refusal, while
 * PublicationState turns results into snack bars and signals. Several tests hold a call at the
 * backend, change something meanwhile and then let it go, to see that decisions don't rest on
 * outdated facts.
 */
#include "coursesstore.h"
#include "presale.h"
#include "publication.h"
#include "publicationrule.h"
#include "snackbars.h"
#include "storeterms.h"
#include "testbackend.h"
#include "userstores.h"

static const QString institute = "b0000000-0000-4000-8000-000000000001";
// The plan that set() stores for the word "plan". stateOf() only tells whether there is a plan,
// not which one.
static const QString plan = "d1000000-0000-4000-8000-000000000004";

/// One of each kind, of the same institute.
static CatalogueProduct product(const QString &kind)
{
    static const QHash<QString, QString> ids{{"course", "c0000000-0000-4000-8000-000000000024"},
        {"program", "d3000000-0000-4000-8000-000000000003"}, {"career", "d4000000-0000-4000-8000-000000000001"},
        {"bundle", "d5000000-0000-4000-8000-000000000001"}};
    // Name, plan and switches stay at their defaults. A test in which it matters what the page
    // believes has to fill them in itself.
    return {.id = ids[kind], .kind = kind, .institutionId = institute};
}

// init() builds a new backend and signs in, but starts no stores, so the tests rely on the
// database and on what they load themselves.
class PublicationTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_server.emplace();
        signIn("coordinacion@demo.test");
    }
    void cleanup() { m_server.reset(); }

    // Ten steps for four kinds make 40 rows. Each row gives the state before, the act, the state
    // after and whether it is refused, and its name shows the first two, as in "course, plan:
    // publish".
    void oneRuleForEveryKind_data()
    {
        QTest::addColumn<QString>("kind");
        QTest::addColumn<QString>("before");
        QTest::addColumn<QString>("act");
        QTest::addColumn<QString>("after"); // as before when it is refused
        QTest::addColumn<bool>("refused");
        const QString all = "plan published store";
        for (const QString kind : {"course", "program", "career", "bundle"}) {
            const auto add = [&](const QString &before, const QString &act, const QString &after, bool refused = false) {
                QTest::newRow(qPrintable(kind + ", " + before + ": " + act)) << kind << before << act << after << refused;
            };
            add("", "publish", "", true);
            add("", "assign", "plan");
            add("plan", "publish", "plan published");
            // The store needs a published product; a plan alone isn't enough.
            add("plan", "show", "plan", true);
            add("plan published", "show", all);
            // Assigning the plan it already has must not take it off sale.
            add("plan published", "assign", "plan published");
            add(all, "hide", "plan published");
            // What is withdrawn leaves the store in the same step, so "store" never stays behind
            // without "published".
            add(all, "withdraw", "plan");
            add(all, "unassign", "");
            // The rules themselves don't lead to this state, but set() can make it. Withdrawing
            // must work even then, or such a product could not be taken off sale.
            add("published store", "withdraw", ""); // its plan is gone
        }
    }

    void oneRuleForEveryKind()
    {
        QFETCH(QString, kind);
        QFETCH(QString, before);
        QFETCH(QString, act);
        QFETCH(QString, after);
        QFETCH(bool, refused);
        CatalogueProduct sold = product(kind);
        // The product in hand has to agree with the row, because assignPlan() refuses when the
        // stored plan isn't the one the caller has seen.
        sold.pricingPlanId = before.contains("plan") ? plan : QString();
        set(sold, before);
        // Maps the five acts to three functions. What is neither about the plan nor about the
        // store is "publish" or "withdraw".
        const auto change = [&] {
            if (act == "assign" || act == "unassign")
                return assignPlan(sold, act == "assign" ? plan : QString());
            return act == "show" || act == "hide" ? setStoreVisible(sold, act == "show") : setPublished(sold, act == "publish");
        };
        bool wasRefused = false;
        // Without "times" the answer to each such PATCH is lost. An act that was carried out must
        // still not be reported as refused.
        m_server->disturb({{"call", "rest/" + kind + 's'}, {"method", "PATCH"}, {"lose", true}}); // it is done all the same
        try {
            wait(change());
        } catch (const Refusal &refusal) {
            // Counts only when the refusal has a text to show. Another kind of exception isn't
            // caught here and fails the test.
            wasRefused = !refusal.text().isEmpty();
        }
        QCOMPARE(wasRefused, refused);
        QCOMPARE(stateOf(sold), after);
    }

    // A plan is not enough for a course: it must be approved too. The refusal has to leave the row
    // as it was.
    void onlyApprovedCoursesArePublished()
    {
        const CatalogueProduct course = product("course");
        set(course, "plan");
        m_server->database().run("update courses set approval_status = 'pending_review' where id = ?", {course.id});
        QVERIFY_THROWS_EXCEPTION(Refusal, wait(setPublished(course, true)));
        QCOMPARE(stateOf(course), "plan");
    }

    // The plan's row is still there, only inactive, so having a plan id isn't sufficient. The
    // three states lead to the three acts that bring a product closer to a sale: assigning,
    // publishing and showing.
    void nothingIsPutOnSaleUnderADeletedPlan()
    {
        m_server->database().run("update pricing_plans set is_active = false where id = ?", {plan});
        const CatalogueProduct course = product("course");
        for (const QString &before : {"", "plan", "plan published"}) {
            set(course, before);
            const auto sell = [&] {
                return before.isEmpty() ? assignPlan(course, plan)
                    : before == "plan"  ? setPublished(course, true)
                                        : setStoreVisible(course, true);
            };
            QVERIFY_THROWS_EXCEPTION(Refusal, wait(sell()));
            QCOMPARE(stateOf(course), before);
        }
    }

    // The plan disappears after publishing has begun and before its first call is answered. The
    // course must not end up published without a plan.
    void aColleagueTakesThePlanMeanwhile()
    {
        const CatalogueProduct course = product("course");
        set(course, "plan");
        m_server->disturb({{"call", "rest/courses"}, {"times", 1}, {"hold", true}}); // what the rule reads
        Task<QJsonObject> publishing = setPublished(course, true);
        m_server->waitUntilDisturbed();
        set(course, "");
        m_server->calmDown();
        // A task is handed over to wait(), hence the move; it can't be used afterwards.
        QVERIFY_THROWS_EXCEPTION(Refusal, wait(std::move(publishing)));
        QCOMPARE(stateOf(course), "");
    }

    // A colleague publishes the course while our call is held. Ours has to succeed too, but
    // without making a new invitation link, since the colleague's may already have been passed on.
    void twoWhoPublishShareOneLink()
    {
        const CatalogueProduct course = product("course");
        set(course, "plan");
        m_server->disturb({{"call", "rest/courses"}, {"times", 1}, {"hold", true}});
        Task<QJsonObject> publishing = setPublished(course, true);
        m_server->waitUntilDisturbed();
        const QString link = "12345678-0000-4000-8000-000000000000";
        m_server->database().run("update courses set is_published = true, invite_token = ? where id = ?", {link, course.id});
        m_server->calmDown();
        wait(std::move(publishing));
        QCOMPARE(m_server->database().value("select invite_token from courses where id = ?", {course.id}).toString(), link);
    }

    // Publishing also writes to the approval history. When that is refused with 403 the course is
    // published all the same, so the page has to report success and not an error.
    void aMissingEntryInTheHistoryIsNoFailure()
    {
        set(product("course"), "plan");
        m_server->disturb({{"call", "rest/course_approval_history"}, {"fail", QJsonObject{{"status", 403}}}});
        PublicationState page;
        page.publish(product("course"), true);
        QTRY_VERIFY(page.busy().isEmpty());
        QCOMPARE(snackBars().current().look, SnackBar::Success);
        QCOMPARE(stateOf(product("course")), "plan published");
    }

    // The page keeps the expected product in "changing", by id, until the answer is there, so that
    // the switch moves at once. With the calls dropped it has to end in an error, with the row
    // untouched.
    void aSwitchShowsItsResultAtOnceAndGoesBackWhenItFails()
    {
        CatalogueProduct course = product("course");
        set(course, "plan");
        m_server->disturb({{"call", "rest/courses"}, {"drop", true}});
        PublicationState page;
        page.publish(course, true);
        // Read without waiting: the expected state must be there as soon as publish() returns.
        QVERIFY(page.property("changing").toMap()[course.id].value<CatalogueProduct>().isPublished);
        page.publish(course, false); // pressed again: the first press decides
        QTRY_VERIFY(page.busy().isEmpty());
        QCOMPARE(snackBars().current().look, SnackBar::Error);
        m_server->calmDown();
        QCOMPARE(stateOf(course), "plan");
    }

    // The change belongs to the user's stores and not to the page, so it is finished after the
    // page is gone, and the sign-out can wait for it.
    void theSignOutWaitsForASwitch()
    {
        CatalogueProduct course = product("course");
        // Needed because unsaved work is listed by name.
        course.name = "Excel inicial";
        set(course, "plan");
        m_server->disturb({{"call", "rest/courses"}, {"times", 1}, {"hold", true}});
        // The temporary PublicationState is destroyed at the end of this statement, while its call
        // is still on the way.
        std::make_unique<PublicationState>()->publish(course, true); // and the page is left
        m_server->waitUntilDisturbed();
        QCOMPARE(unsavedOfUserStores(), QStringList{"Excel inicial"});
        // Kept and looked at instead of waited for: the call is still held, so waiting here would
        // not end.
        const Task<> finishing = finishWritingUserStores();
        QVERIFY(!finishing.isReady());
        m_server->calmDown();
        QTRY_VERIFY(finishing.isReady());
        QCOMPARE(stateOf(course), "plan published");
        QCOMPARE(unsavedOfUserStores(), QStringList());
    }

    // The first user's change is completed even though somebody else has signed in, but its result
    // must not land in the store that now belongs to the student.
    void whoeverSignsInMeanwhileDoesntGetTheCourse()
    {
        const CatalogueProduct course = product("course");
        set(course, "plan published");
        m_server->disturb({{"call", "rest/courses"}, {"times", 1}, {"hold", true}});
        PublicationState page;
        page.publish(course, false);
        m_server->waitUntilDisturbed();
        signIn("estudiante@demo.test");
        m_server->calmDown();
        QTRY_COMPARE(stateOf(course), "plan");
        // The row is changed before the client has dealt with the answer. Looking for the course
        // right away could miss one that arrives late.
        m_server->settle();
        QVERIFY(!shared<CoursesStore>().find(course.id));
    }

    // When the accepted terms aren't the current ones, show() changes nothing and emits
    // termsAsked(). Accepting them doesn't continue the interrupted act here: the test calls
    // show() again after accepted().
    void theStoreAsksForItsTermsFirst()
    {
        const CatalogueProduct program = product("program");
        set(program, "plan published");
        m_server->database().run("update organizations set store_terms_version = '1.0' where id = ?", {institute});
        PublicationState page;
        QSignalSpy asked(&page, &PublicationState::termsAsked);
        page.show(program, true);
        QTRY_COMPARE(asked.size(), 1);
        QCOMPARE(stateOf(program), "plan published");

        StoreTermsState terms;
        terms.setProperty("institutionId", institute);
        terms.load();
        QTRY_VERIFY(terms.reading().loaded);
        QSignalSpy accepted(&terms, &StoreTermsState::accepted);
        terms.accept();
        QTRY_COMPARE(accepted.size(), 1);
        page.show(program, true);
        QTRY_VERIFY(page.busy().isEmpty());
        QCOMPARE(stateOf(program), "plan published store");
    }

    // Taking the plan away also ends the sale, a presale and open purchases. It isn't asked first,
    // so the message afterwards has to name what went with it.
    void losesItsPlanAtOnceAndSaysWhatGoesWithIt()
    {
        CatalogueProduct sold = product("program");
        set(sold, "plan published store");
        // assignPlan() needs to know the plan that is being taken away, and set() changes only the
        // row.
        sold.pricingPlanId = plan;
        // With the older orders cancelled, the pending one inserted below is the only one left,
        // which gives "1 compra".
        m_server->database().run("update orders set status = 'cancelled' where program_id = ?", {sold.id});
        m_server->database().run("insert into orders (user_id, organization_id, program_id, status, expires_at) "
                                 "select id, ?, ?, 'pending', now('+1 days') from profiles limit 1",
            {institute, sold.id});
        // Replaces a release the program may already have. Access starts in nine days, so the
        // presale is still running when the plan goes.
        m_server->database().run(
            "insert or replace into product_releases (product_type, product_id, access_from, presale_enabled, "
            "presale_price) values ('program', ?, now('+9 days'), true, 150)",
            {sold.id});
        PublicationState page;
        page.assignPlan(sold, {});
        QTRY_VERIFY(page.busy().isEmpty());
        QCOMPARE(stateOf(sold), "");
        const QString said = snackBars().current().text;
        QVERIFY2(said.contains("preventa") && said.contains("1 compra"), qPrintable(said));
    }

    // Being empty doesn't prevent publishing a bundle, but it has to be said. Its items are
    // deleted first to get there.
    void saysThatAFixedBundleWasPublishedEmpty()
    {
        const CatalogueProduct bundle = product("bundle");
        set(bundle, "plan");
        m_server->database().run("delete from bundle_items where bundle_id = ?", {bundle.id});
        PublicationState page;
        page.publish(bundle, true);
        QTRY_VERIFY(page.busy().isEmpty());
        QCOMPARE(stateOf(bundle), "plan published");
        QVERIFY2(snackBars().current().text.contains("Está vacío"), qPrintable(snackBars().current().text));
    }

    // The page believes in one plan while the row has another. Removing it would undo a choice
    // that the user never saw, so it is refused.
    void aColleaguesPlanIsntTakenAwayUnseen()
    {
        CatalogueProduct program = product("program");
        set(program, "plan"); // which the page hasn't heard of
        program.pricingPlanId = "d1000000-0000-4000-8000-000000000001";
        QVERIFY_THROWS_EXCEPTION(Refusal, wait(assignPlan(program, {})));
        QCOMPARE(stateOf(program), "plan");
    }

    // Here the row itself is out of date for the page. Instead of only failing, PublicationState
    // emits outdated(), so that the page can load the product anew.
    void whatAColleagueHasRetiredIsNotPublished()
    {
        const CatalogueProduct program = product("program");
        set(program, "plan");
        m_server->database().run("update programs set is_active = false where id = ?", {program.id});
        PublicationState page;
        QSignalSpy outdated(&page, &PublicationState::outdated);
        page.publish(program, true);
        QTRY_COMPARE(outdated.size(), 1);
        QCOMPARE(stateOf(program), "plan");
    }

    // A presale price is a bare number whose currency comes from the plan. This follows one price
    // of 36 from dollars to a free plan, back to dollars and towards pesos, and checks that it is
    // never read as 36 pesos.
    void noPresaleSurvivesAnotherCurrency()
    {
        CatalogueProduct course = product("course");
        course.id = "c0000000-0000-4000-8000-000000000005"; // sold in advance for US$ 36
        // Joins the plan's currency with the price, or with "none" when the presale is off: "USD
        // 36.0" or "ARS none". The joins need both a plan and a release, so without either there
        // is no row.
        const auto stored = [&] {
            return m_server->database()
                .value(
                    "select p.currency || ' ' || iif(presale_enabled, presale_price, 'none') from courses c join pricing_plans p on "
                    "p.id = pricing_plan_id join product_releases on product_id = c.id where c.id = ?",
                    {course.id})
                .toString();
        };
        const QString pesos =
            m_server->database()
                .value("select id from pricing_plans where currency = 'ARS' and organization_id = ?", {institute})
                .toString();
        const QJsonValue dollars = m_server->database().value("select pricing_plan_id from courses where id = ?", {course.id});
        course.pricingPlanId = dollars.toString();
        // Nobody can reserve what is free, yet its presale isn't over.
        const QString free = m_server->database()
                                 .value("select id from pricing_plans where price = 0 and organization_id = ?", {institute})
                                 .toString();
        wait(assignPlan(course, free));
        QVERIFY(!wait(shared<ReleaseInfoCache>().getNewest("course", course.id)).canReserve());
        course.pricingPlanId = free;
        wait(assignPlan(course, dollars.toString()));
        // The test has to keep the product's plan in step after each change, or the next
        // assignPlan() would be refused as outdated.
        course.pricingPlanId = dollars.toString();
        QCOMPARE(stored(), "USD 36.0");

        // Going straight from dollars to pesos is refused while the presale runs. The message
        // shows the price with a no-break space between sign and number.
        QVERIFY(failureOf(assignPlan(course, pesos)).message.contains("US$\u00a036"));
        QCOMPARE(stored(), "USD 36.0");

        // Without a plan there is nothing left to end: the number would be taken for one in the next currency.
        wait(assignPlan(course, {}));
        course.pricingPlanId.clear();
        wait(assignPlan(course, pesos));
        // Removing the plan has ended the presale, so the next plan can be in pesos without an old
        // price coming back to life.
        QCOMPARE(stored(), "ARS none");

        // Somebody who still sees dollars.
        ReleaseInfo typed = wait(shared<ReleaseInfoCache>().get("course", course.id));
        typed.presaleEnabled = true;
        typed.presalePrice = 36;
        // The typed currency travels with the price. The plan is in pesos by now, so the backend's
        // state and the form disagree and setRelease() refuses.
        typed.currency = "USD";
        QVERIFY_THROWS_EXCEPTION(Refusal, wait(setRelease("course", typed)));
        QCOMPARE(stored(), "ARS none");
    }

private:
    // Writes the three columns directly, past the rules under test. A word that is missing
    // switches its column off, so nothing is left from an earlier state.
    void set(const CatalogueProduct &product, const QString &state)
    {
        m_server->database().run("update " + tableOf(product.kind).toUtf8() +
                " set pricing_plan_id = ?, is_published = ?, store_visible = ? where id = ?",
            {state.contains("plan") ? QJsonValue(plan) : QJsonValue(), state.contains("published"), state.contains("store"),
                product.id});
    }
    // The counterpart of set(). The second and third word bring their own leading space, and
    // trim() removes it when there is no plan: " published store" becomes "published store".
    QString stateOf(const CatalogueProduct &product)
    {
        return m_server->database()
            .value(
                "select trim(iif(pricing_plan_id is null, '', 'plan') || iif(is_published, ' published', '') || iif(store_visible, ' store', '')) from " +
                    tableOf(product.kind).toUtf8() + " where id = ?",
                {product.id})
            .toString();
    }

    std::optional<TestBackend> m_server;
};

// No window is opened here, so an application without a GUI is enough.
QTEST_GUILESS_MAIN(PublicationTest)
#include "publication_test.moc"
