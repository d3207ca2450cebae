/*
 * Tests the decisions behind a profile page that need no server: phone numbers, social addresses,
 * avatar initials, the month of membership and the roles on offer. Where a slot has a twin ending
 * in _data, Qt Test runs it once for each row, so column names and types must agree with QFETCH
 * and QTEST. The slots share no state and can run in any order.
 */
#include "ownprofile.h"
#include "phonenumber.h"
#include "rolescard.h"
#include "socialnetworks.h"

#include <QtTest>

// The institution serves as both id and name, so one letter identifies it in the results. Because
// a plan is filled in by default, a test has to pass a blank one to get a membership without it.
static QJsonObject membership(const char *role, bool active, const char *institution, const char *plan = "MW1")
{
    return {{"organization_id", institution}, {"role", role}, {"is_role_active", active},
        {"organizations", QJsonObject{{"name", institution}, {"plan_code", plan}}}};
}

class ProfileDecisionsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void composesPhoneNumbers_data()
    {
        QTest::addColumn<QString>("code");
        QTest::addColumn<QString>("typed");
        QTest::addColumn<QString>("number");

        QTest::newRow("Argentina") << "+54" << "(362) 412-3456" << "+543624123456";
        // The limit of 15 digits covers code and number together: 2 + 13 fits and 2 + 14 does not,
        // while behind a one-digit code 1 + 14 fits. With a three-digit code, 3 + 13 is already
        // too long.
        QTest::newRow("longest") << "+54" << "1234567890123" << "+541234567890123";
        QTest::newRow("too long") << "+54" << "12345678901234" << "";
        QTest::newRow("longest behind a short code") << "+1" << "12345678901234" << "+112345678901234";
        QTest::newRow("too long behind a long code") << "+591" << "1234567890123" << "";
        QTest::newRow("no digits") << "+54" << "--" << "";
        // A code without its plus sign gives an empty result, even though the digits would fit.
        QTest::newRow("no code") << "54" << "3624123456" << "";
    }

    void composesPhoneNumbers()
    {
        QFETCH(QString, code);
        QFETCH(QString, typed);
        QTEST(DiallingCodes::compose(code, typed), "number");
    }

    void keepsAStoredPhoneNumber()
    {
        // Joins both parts so that one comparison covers them; in "+54 " the part after the space
        // is the empty digits.
        const auto split = [](const char *number) {
            const QVariantMap parts = DiallingCodes::split(number);
            return parts["code"].toString() + ' ' + parts["digits"].toString();
        };
        QCOMPARE(split("+5989912345"), "+598 9912345");
        // +39 is not among the codes normally offered, yet it is kept and not replaced by the
        // default.
        QCOMPARE(split("+39 333 123-4567"), "+39 3331234567");
        QCOMPARE(split("+351912345678"), "+351 912345678");
        // Without a leading plus the code falls back to +54 and every digit stays, including the
        // leading 0.
        QCOMPARE(split("0362 412-3456"), "+54 03624123456");
        QCOMPARE(split(""), "+54 ");
    }

    void offersAnUnlistedDiallingCodeWhileItIsChosen()
    {
        // +54 is one of the 14 listed codes, so nothing is added. An unlisted code is put in
        // front, which makes 15.
        QCOMPARE(DiallingCodes::choices("+54").size(), 14);
        const QVariantList choices = DiallingCodes::choices("+39");
        QCOMPARE(choices.size(), 15);
        QCOMPARE(choices.first().toMap()["label"], "+39");
    }

    void readsAndWritesSocialAddresses_data()
    {
        QTest::addColumn<int>("network");
        QTest::addColumn<QString>("typed");
        QTest::addColumn<QString>("address");
        QTest::addColumn<QString>("handle");

        const QString page = "https://www.linkedin.com/in/ana";
        QTest::newRow("user name") << 0 << "ana" << page << "ana";
        QTest::newRow("with an at") << 0 << " @ana " << page << "ana";
        QTest::newRow("pasted without scheme") << 0 << "linkedin.com/in/ana/" << "https://linkedin.com/in/ana/" << "ana";
        // The scheme becomes https, but host, path and both closing slashes stay as typed; only
        // the handle drops the slashes.
        QTest::newRow("insecure, in capitals") << 0 << "HTTP://LinkedIn.com/in/Ana//" << "https://LinkedIn.com/in/Ana//" << "Ana";
        // An address that is no personal page has no short handle, so the whole address is shown.
        QTest::newRow("another page there") << 0 << "https://www.linkedin.com/company/x" << "https://www.linkedin.com/company/x"
                                            << "https://www.linkedin.com/company/x";
        QTest::newRow("another site") << 1 << "http://ana.example/" << "https://ana.example/" << "https://ana.example/";
        QTest::newRow("own site") << 6 << "ana.example" << "https://ana.example" << "https://ana.example";
        QTest::newRow("nothing") << 0 << "  " << "" << "";
    }

    void readsAndWritesSocialAddresses()
    {
        QFETCH(int, network);
        QFETCH(QString, typed);
        // The handle is read back from the computed address, not from the column, so each row
        // tests the round trip.
        const QString address = socialAddress(socialNetworks()[network], typed);
        QTEST(address, "address");
        QTEST(socialHandle(socialNetworks()[network], address), "handle");
    }

    void standsInForAPhoto()
    {
        QCOMPARE(avatarInitials(" lucía ", "x@y.z"), "LU");
        QCOMPARE(avatarInitials("l", {}), "L");
        QCOMPARE(avatarInitials(" ", "ana@y.z"), "AN");
        QCOMPARE(avatarInitials({}, {}), "?");
    }

    void namesTheMonthOfMembership()
    {
        const QDateTime march({2024, 3, 15}, {12, 0});
        QCOMPARE(formatMemberSince(march, "es"), "Marzo 2024");
        QCOMPARE(formatMemberSince(march, "pt"), "Março 2024");
        // A language without month names of its own here gets the English one.
        QCOMPARE(formatMemberSince(march, "ru"), "March 2024");
        QCOMPARE(formatMemberSince({}, "es"), "");
    }

    void offersRolesToTurnOnAndOff_data()
    {
        QTest::addColumn<RoleRecords>("roles");
        QTest::addColumn<QString>("rows"); // "+" on, "-" off, "x" not to be had
        QTest::addColumn<QList<Role>>("defaults");

        using List = QList<Role>;
        // Without a student record Alumno cannot be had at all, while the other two are merely
        // off.
        QTest::newRow("nobody yet") << RoleRecords() << "-Instructor xAlumno -Administrador" << List();
        QTest::newRow("student") << RoleRecords{.student = true} << "-Instructor +Alumno -Administrador" << List{Roles::Student};
        QTest::newRow("own instructor") << RoleRecords{.registeredInstructor = true} << "+Instructor xAlumno -Administrador"
                                        << List{Roles::Instructor};
        // The membership takes the place of the plain Instructor row. Being inactive, it shows as
        // off and stays out of the defaults.
        QTest::newRow("instructor of an institution")
            << RoleRecords{.memberships = {membership("instructor", false, "A"), membership("student", true, "A")},
                   .registeredInstructor = true,
                   .student = true}
            << "-Instructor:A +Alumno -Administrador" << List{Roles::Student};
        // The profile's flags turn both plain roles off although their records exist. The list
        // comparison also fixes the order of the defaults, which differs from that of the rows.
        QTest::newRow("administrator, by code")
            << RoleRecords{.profile = {{"instructor_role_enabled", false}, {"student_role_enabled", false}},
                   .memberships = {membership("org_admin", true, "A"), membership("coordinator", true, "B")},
                   .registeredInstructor = true,
                   .student = true}
            << "+Administrador:A +Coordinador:B -Instructor -Alumno another" << List{Roles::Coordinator, Roles::InstitutionAdmin};
    }

    void offersRolesToTurnOnAndOff()
    {
        QFETCH(RoleRecords, roles);
        QStringList shown;
        for (const RoleRow &row : roleRows(roles)) {
            // Not possible outranks on, so such a row shows "x" whatever its switch says.
            const QString state = !row.possible ? "x" : row.on ? "+" : "-";
            shown += row.another ? "another" : state + row.name + (row.institution.isEmpty() ? "" : ':' + row.institution);
        }
        QTEST(shown.join(' '), "rows");
        QTEST(defaultRoleChoices(roles), "defaults");
    }

    void findsTheInstitutionThatNeedsAPlan()
    {
        // A has a plan and B lacks one but is not administered, which leaves C: a plan of spaces
        // counts as none.
        QCOMPARE(institutionWithoutPlan({.memberships = {membership("org_admin", true, "A"),
                                             membership("instructor", true, "B", ""), membership("org_admin", true, "C", " ")}}),
            "C");
    }
};

QTEST_GUILESS_MAIN(ProfileDecisionsTest)
#include "profiledecisions_test.moc"
