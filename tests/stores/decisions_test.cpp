/*
 * Feeds fixed input to rules of the stores and of forum text, and compares what they decide,
 * without starting a test backend. Functions ending in _data fill a table, and the test of the
 * same name runs once for a row, reading its columns. The other tests call one function several
 * times with values on both sides of a limit. Roles go through the shared RoleContext, which has
 * to be dropped after a row; the draft test works with real files in temporary folders.
 */
#include "forumdraft.h"
#include "forumtext.h"
#include "institutioncontextstore.h"
#include "institutionusagestore.h"
#include "notificationsstore.h"
#include "permissions.h"
#include "rolecontext.h"

#include <QtTest>

// Malformed JSON gives an empty array here, not an error, because a document that failed to parse
// holds no array. A typo in an expected value then shows up as a comparison with [].
static QJsonArray list(const char *json)
{
    return QJsonDocument::fromJson(json).array();
}

class DecisionsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    // Student is the active role before a row is applied, so "active" tells whether it survived
    // the new list.
    void availableRoles_data()
    {
        QTest::addColumn<QList<Role>>("given");
        QTest::addColumn<QList<Role>>("available");
        QTest::addColumn<Role>("active");

        using namespace Roles;
        QTest::newRow("the active one stays") << QList{Instructor, Student} << QList{Instructor, Student} << Student;
        // Student isn't in the list, so the first entry, InstitutionAdmin, becomes active.
        QTest::newRow("the first replaces it")
            << QList{InstitutionAdmin, Instructor} << QList{InstitutionAdmin, Instructor} << InstitutionAdmin;
        // Master removes the other roles, even Student, which was active and is in the given list.
        QTest::newRow("the operator is nothing else") << QList{Student, Master} << QList{Master} << Master;
        QTest::newRow("guests have no other role") << QList{Guest, Instructor} << QList{Instructor} << Instructor;
        // An empty list turns into Guest, so there is a role to be active.
        QTest::newRow("nobody is a guest") << QList<Role>() << QList{Guest} << Guest;
    }

    void availableRoles()
    {
        QFETCH(QList<Role>, given);
        RoleContext &roles = shared<RoleContext>();
        // This has to come before the new list. It gives the rows the same starting point, from
        // which the active role is kept or replaced.
        roles.setActiveRole(Roles::Student);
        roles.setAvailableRoles(given);
        QTEST(roles.availableRoles(), "available");
        QTEST(roles.activeRole(), "active");
        // The shared RoleContext would otherwise carry its roles into the next row.
        deleteSharedObjects();
    }

    void postsThatNobodyWritesAreUnreadable_data()
    {
        const QJsonObject picture{{"insert", QJsonObject{{"tvlo_image", QJsonObject{{"file_id", "1"}}}}}};
        // The closing newline comes on top of the letters, so text(longestForumText) holds one
        // character more than the limit. Together with two pictures it must still be readable.
        const auto text = [](int letters) { return QJsonObject{{"insert", QString(letters, 'a') + '\n'}}; };
        QJsonArray pictures;
        for (int i = 0; i < 3000; ++i)
            pictures.append(picture);
        QTest::addColumn<QJsonArray>("document");
        QTest::addColumn<bool>("unreadable");
        QTest::newRow("the longest") << QJsonArray{picture, picture, text(longestForumText)} << false;
        QTest::newRow("a million letters") << QJsonArray{text(1'000'000)} << true;
        QTest::newRow("thousands of pictures") << pictures << true;
        // In a delta a newline ends a line and carries its list format. This single insert of
        // 5,000 characters therefore makes 5,000 points, which a check of text length alone would
        // let through.
        const QJsonObject points{{"insert", QString(5'000, '\n')}, {"attributes", QJsonObject{{"list", "bullet"}}}};
        QTest::newRow("thousands of points in a list") << QJsonArray{points} << true;
    }
    void postsThatNobodyWritesAreUnreadable()
    {
        QFETCH(QJsonArray, document);
        const QString endless(1'000'000, 'a');
        const ForumPost post = parseForumPost({{"id", "1"}, {"body", endless}, {"body_delta", document}, {"can_edit", true}});
        QTEST(post.isUnreadable, "unreadable");
        // A post has either a document or the mark, so an empty document here means that the
        // formats were given up.
        QCOMPARE(post.document.isEmpty(), post.isUnreadable);
        // The body is cut in both cases, also when the document is readable. Although the row says
        // can_edit, such a post can't be edited.
        QVERIFY(post.body.size() < 2 * longestForumText && !post.isEditable()); // or the rest would be lost
    }

    void plansReachWhoTeaches()
    {
        using Store = InstitutionContextStore;
        const auto place = [](const QString &planCode, const QStringList &roles) {
            return UserInstitution{.id = "1", .planCode = planCode, .roles = roles};
        };
        // A plan counts only through a role that teaches or administers in that same institution.
        // Being a student where there is MW1 and an administrator where there is no plan gives
        // nothing.
        QCOMPARE(Store::planAccessOf({place("MW1", {"student"}), place("", {"org_admin"})}), Store::NoPlan);
        // The instructor role next to student is enough to reach the plan of the institution.
        QCOMPARE(
            Store::planAccessOf({place("MW1", {"student", "instructor"}), place("", {"org_admin"})}), Store::InstitutionsPlan);
        // Administering an institution with a plan outranks teaching in another one, though the
        // teaching place comes first in the list.
        QCOMPARE(Store::planAccessOf({place("MW1", {"instructor"}), place("MW2", {"org_admin"})}), Store::OwnPlan);
    }

    // Covers what becomes of a feature that isn't enabled: Locked names a plan to buy, Hidden
    // shows nothing, and Granted lets it through.
    void permissions_data()
    {
        QTest::addColumn<QStringList>("keys");
        QTest::addColumn<bool>("catalogueLoaded");
        QTest::addColumn<PermissionDecision::State>("state");
        QTest::addColumn<QString>("planName");

        using enum PermissionDecision::State;
        QTest::newRow("no key") << QStringList() << false << Granted << "";
        QTest::newRow("enabled") << QStringList{"forums"} << false << Granted << "";
        // One enabled key is enough, so campaigns isn't reported as missing.
        QTest::newRow("one of several enabled") << QStringList{"campaigns", "forums"} << true << Granted << "";
        // Without the catalogue nobody can tell whether a plan sells campaigns, so it is hidden
        // instead of locked or granted.
        QTest::newRow("not known yet") << QStringList{"campaigns"} << false << Hidden << "";
        QTest::newRow("no feature of any plan") << QStringList{"unheard-of"} << true << Granted << "";
        // The catalogue lists this one with isActive false, and it is treated like a feature that
        // isn't listed at all.
        QTest::newRow("withdrawn feature") << QStringList{"withdrawn"} << true << Granted << "";
        // MW2 has sortOrder 2 and MW3 has 3, so MW2 is named although it is listed later. MW_OP
        // has 1, but it isn't public and is passed over.
        QTest::newRow("in two plans") << QStringList{"campaigns"} << true << Locked << "Profesional";
        QTest::newRow("in a plan that nobody can buy") << QStringList{"operating"} << true << Hidden << "";
    }

    void permissions()
    {
        QFETCH(QStringList, keys);
        QFETCH(bool, catalogueLoaded);
        const QList<PlanFeature> features = {
            {.code = "campaigns"}, {.code = "operating"}, {.code = "withdrawn", .isActive = false}};
        const QList<PlatformPlan> plans = {
            {.code = "MW3", .label = "Institucional", .features = {"campaigns"}, .sortOrder = 3},
            {.code = "MW2", .label = "Profesional", .features = {"campaigns"}, .sortOrder = 2},
            {.code = "MW_OP", .features = {"campaigns", "operating"}, .isPublic = false, .sortOrder = 1},
        };
        // Only "forums" is enabled. std::nullopt stands for a catalogue that hasn't loaded, which
        // differs from a loaded one that is empty.
        const PermissionDecision decision =
            decidePermission(keys, {"forums"}, catalogueLoaded ? std::optional(features) : std::nullopt, plans);
        QTEST(decision.state, "state");
        QTEST(decision.planName, "planName");
        // Missing features are filled in exactly when the decision is Locked.
        QCOMPARE(decision.missingFeatures.isEmpty(), decision.state != PermissionDecision::Locked);
    }

    void planLimits()
    {
        QVERIFY(!planLimitReached(9, 10));
        QVERIFY(planLimitReached(10, 10));
        // An unknown limit, or an unknown count as in the next line, doesn't block anybody.
        QVERIFY(!planLimitReached(10, std::nullopt));
        QVERIFY(!planLimitReached(std::nullopt, 10));
        // A plain "count >= limit" would call 0 of 0 reached, so zero needs a case of its own.
        QVERIFY(!planLimitReached(0, 0));
    }

    void plansOfOddRows()
    {
        // A null max_students leaves no entry in limits, and a row without a currency gets USD.
        const PlatformPlan plain = parsePlatformPlan({{"code", "MW9"}, {"max_students", QJsonValue()}});
        QCOMPARE(plain, (PlatformPlan{.code = "MW9", .currency = "USD"}));

        // Here max_students is 0, which is kept as a limit, unlike null. One section has a blank
        // title and the other only blank items, so both go. The quota "Cursos" has no value and
        // goes too, while the number 500 becomes text.
        const PlatformPlan full = parsePlatformPlan({{"code", "MW9"}, {"max_students", 0}, {"features", QJsonArray{"a", 1}},
            {"marketing",
                QJsonObject{{"sections",
                                QJsonArray{QJsonObject{{"title", " "}, {"items", QJsonArray{"a"}}},
                                    QJsonObject{{"title", "b"}, {"items", QJsonArray{" "}}}}},
                    {"quotas", QJsonArray{QJsonObject{{"label", "Sedes"}, {"value", 500}}, QJsonObject{{"label", "Cursos"}}}}}}});
        QCOMPARE(full.limits, (QHash<QString, int>{{"max_students", 0}}));
        QCOMPARE(full.features, (QStringList{"a", "1"}));
        QVERIFY(full.marketing->sections.isEmpty());
        QCOMPARE(full.marketing->quotas, (QList<PlanQuotaLine>{{"Sedes", "500"}}));

        // A missing code, a price in quotes, a number for a flag and a text for a list are refused
        // with an exception, not replaced with defaults.
        for (const QJsonObject &row : {QJsonObject{}, {{"code", "MW9"}, {"monthly_price", "49"}},
                 {{"code", "MW9"}, {"is_active", 1}}, {{"code", "MW9"}, {"features", "a"}}})
            QVERIFY_THROWS_EXCEPTION(std::exception, parsePlatformPlan(row));
    }

    void salesTextsGiveWayToEditedLimits()
    {
        // The limit is 500. "1.500" contains those digits but means 1500, so a search for "500"
        // within the text wouldn't do.
        const std::pair<const char *, bool> values[]{{"500", true}, {"Hasta 500", true}, {"1.500", false}};
        for (const auto &[value, holds] : values) {
            const PlatformPlan plan = parsePlatformPlan({{"code", "MW9"}, {"max_students", 500}, {"max_video_storage_gb", 2000},
                {"marketing",
                    QJsonObject{
                        {"highlights", QJsonArray{QString("%1 alumnos").arg(value), "2 TB de video", "Soporte en 24 horas"}},
                        {"card_quotas", QJsonArray{QJsonObject{{"label", "Alumnos"}, {"value", value}}}}}}});
            QCOMPARE(plan.marketing->cardQuotas.size(), holds ? 1 : 0);
            // The video line stays because 2 TB matches the limit of 2000 GB, and "24 horas" stays
            // because its number speaks of no limit. Only the line about students can drop out,
            // which leaves two.
            QCOMPARE(plan.marketing->highlights.size(), holds ? 3 : 2);
        }
    }

    void notificationsOfTheViewedInstitution()
    {
        const QList<Notification> all = {{.id = "mine", .payload = {{"organization_id", "one"}}},
            {.id = "other", .payload = {{"organization_id", "two"}}}, {.id = "anyone's"}};
        // A notification without organization_id belongs to no institution and is shown in
        // whichever is viewed. With an empty id nothing is filtered.
        QCOMPARE(notificationsFor("one", all), (QList{all[0], all[2]}));
        QCOMPARE(notificationsFor("", all), all);
    }

    void takesWhatForumsKnow_data()
    {
        QTest::addColumn<QJsonArray>("document");
        QTest::addColumn<QJsonArray>("known");
        QTest::addColumn<QString>("plain");

        QTest::newRow("nothing") << list("[]") << list(R"([{"insert": "\n"}])") << "";
        QTest::newRow("formats")
            << list(R"([{"insert": "a\n", "attributes": {"bold": true, "header": 2, "link": "MAILTO:ana@a.example"}}])")
            << list(R"([{"insert": "a\n", "attributes": {"bold": true, "header": 2, "link": "MAILTO:ana@a.example"}}])") << "a";
        // Not one of these attributes has an accepted value: bold is a string, header is 4, and
        // the link runs a script. The whole "attributes" key goes, while the text stays.
        QTest::newRow("other formats")
            << list(
                   R"([{"insert": "a\n", "attributes": {"bold": "true", "color": "red", "header": 4, "list": "x", "link": "javascript:a"}}])")
            << list(R"([{"insert": "a\n"}])") << "a";
        QTest::newRow("other embeds")
            << list(R"([{"insert": {"external_video": {"video_id": "1"}}}, {"insert": {"tvlo_image": {"file_id": ""}}}])")
            << list(R"([{"insert": "\n"}])") << "[imagen][imagen]";
        // A width of 5 is dropped and 100 is kept. The document ends in an embed, so a newline is
        // added to close the last line.
        QTest::newRow("pictures of this computer")
            << list(
                   R"([{"insert": {"forum_local_image": {"slot": 0, "width": 5}}}, {"insert": {"forum_local_image": {"slot": 1, "width": 100}}}])")
            << list(
                   R"([{"insert": {"forum_local_image": {"slot": 0}}}, {"insert": {"forum_local_image": {"slot": 1, "width": 100}}}, {"insert": "\n"}])")
            << "[imagen][imagen]";
        QTest::newRow("a library video")
            << list(R"([{"insert": {"tvlo_video": {"video_id": "v", "title": "Muros"}}}, {"insert": " Miralo\n"}])")
            << list(
                   R"([{"insert": {"tvlo_video": {"video_id": "v", "title": "Muros", "duration_seconds": 0}}}, {"insert": " Miralo\n"}])")
            << "[video: Muros] Miralo";
    }

    void takesWhatForumsKnow()
    {
        QFETCH(QJsonArray, document);
        QFETCH(QJsonArray, known);
        QFETCH(QString, plain);
        QCOMPARE(sanitiseForumDelta(document), known);
        // The plain text comes from the original document, not from the sanitised one. That is why
        // embeds that were dropped above still leave "[imagen]".
        QCOMPARE(deltaToPlainText(document), plain);
    }

    void aDraftHasItsLimits()
    {
        const QTemporaryDir folder;
        // Resizing gives a file its size without writing content: 26 << 20 is 26 MB. An empty path
        // comes back when the file can't be made.
        const auto make = [&folder](const char *name, qint64 megabytes) {
            QFile file(folder.filePath(name));
            return file.open(QFile::WriteOnly) && file.resize(megabytes << 20) ? file.fileName() : QString();
        };
        ForumDraft draft;
        QVERIFY(draft.addFiles({make("plano.pdf", 26)}).startsWith("plano.pdf es demasiado grande"));
        QVERIFY(draft.addFiles({make("obra.mp4", 151)}).startsWith("obra.mp4 es demasiado grande"));
        // At 26 MB a video passes where a PDF was refused, so the two have different limits.
        QCOMPARE(draft.addFiles({make("recorrido.mov", 26)}), "");
        // Nothing was written, so the message gets a text that names what is attached.
        QCOMPARE(draft.message().document, list(R"([{"insert": "Video\n"}])"));

        // Only a file with this kind of name in the temporary folder is treated as a recording,
        // which the program deletes itself. The process id keeps parallel runs apart.
        const QString note = QDir::temp().filePath(QString("tavello-rec-%1.m4a").arg(QCoreApplication::applicationPid()));
        QVERIFY(QFile::copy(make("nota", 0), note));
        draft.setDocument(list(R"([{"insert": {"forum_local_image": {"slot": 0}}}])"));
        // The video, the picture in the text and these four files make six, one more than fits.
        // Those that fit are kept, which is why no room is left.
        QCOMPARE(draft.addFiles({note, make("a.pdf", 1), make("b.pdf", 1), make("c.pdf", 1)}),
            "Podés agregar hasta 5 imágenes y archivos.");
        QCOMPARE(draft.room(), 0);

        // A recording outlives its draft while it is being sent.
        std::optional<ForumMessage> sending = draft.message();
        draft.clear();
        QVERIFY(draft.isEmpty() && QFile::exists(note));
        // The message was the last to hold the recording, so letting go of it deletes the file.
        // The PDF belongs to the user and stays.
        sending.reset();
        QVERIFY(!QFile::exists(note) && QFile::exists(folder.filePath("a.pdf")));
    }
};

QTEST_GUILESS_MAIN(DecisionsTest)
#include "decisions_test.moc"
