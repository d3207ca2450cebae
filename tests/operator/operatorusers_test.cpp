#include "config.h"
#include "operatoruser.h"
#include "testbackend.h"

class OperatorUsersTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init() { m_service = std::make_unique<TestBackend>(); }
    void cleanup() { m_service.reset(); }

    void tellsRolesApart_data();
    void tellsRolesApart();
    void saysWhoAndWhere_data();
    void saysWhoAndWhere();

private:
    std::unique_ptr<TestBackend> m_service;
};

static QJsonObject member(const char *role, const char *institution = "Norte", bool active = true)
{
    return {{"organization_id", institution}, {"organization_name", institution}, {"role", role}, {"is_active", active}};
}

void OperatorUsersTest::tellsRolesApart_data()
{
    QTest::addColumn<QJsonObject>("row");
    QTest::addColumn<QString>("seen"); // role, how many more, where, and whether active
    const auto memberships = [](const QJsonArray &all) { return QJsonObject{{"memberships", all}}; };
    QTest::newRow("nobody yet") << QJsonObject() << "guest+0 () inactive";
    QTest::newRow("operator") << QJsonObject{{"is_master", true}, {"memberships", QJsonArray{member("org_admin")}}}
                              << "master+0 (Norte) active";
    QTest::newRow("administrator") << memberships({member("student"), member("org_admin")}) << "org_admin+3 (Norte) active";
    QTest::newRow("former administrator") << memberships({member("org_admin", "Norte", false)}) << "guest+0 () inactive";
    QTest::newRow("coordinator of one, student of another")
        << memberships({member("coordinator"), member("student", "Sur")}) << "coordinator+2 (Norte, Sur) active";
    QTest::newRow("instructor of an institution") << memberships({member("instructor")}) << "instructor+1 (Norte) active";
    QTest::newRow("instructor who learns") << QJsonObject{{"instructor_registered", true}, {"has_enrollment", true}}
                                           << "instructor+1 () active";
    QTest::newRow("buyer") << QJsonObject{{"has_enrollment", true}} << "student+0 () active";
    QTest::newRow("a role of later") << memberships({member("auditor")}) << "guest+0 (Norte) active";
}

void OperatorUsersTest::tellsRolesApart()
{
    QFETCH(QJsonObject, row);
    const OperatorUserRow user = parseOperatorUserRow(row);
    QTEST(QString("%1+%2 (%3) %4")
              .arg(user.role())
              .arg(user.furtherRoles())
              .arg(user.institutions().join(", "), user.isActive() ? "active" : "inactive"),
        "seen");
}

void OperatorUsersTest::saysWhoAndWhere_data()
{
    QTest::addColumn<QJsonObject>("row");
    QTest::addColumn<QString>("seen"); // name, device, place and picture
    const QString windows = "\"Windows 11 Pro\" 10.0 (Build 22631)";
    QTest::newRow("all is known") << QJsonObject{{"full_name", " Ana Paz "}, {"email", "ana@x.test"}, {"os_version", windows},
                                         {"screen", "1920x1080"}, {"city", " Rosario"}, {"country", "Argentina"},
                                         {"avatar_url", "media:/ana.png"}}
                                  << "Ana Paz|Windows 11 Pro · 1920x1080|Rosario, Argentina|media:/ana.png";
    QTest::newRow("only an address") << QJsonObject{{"full_name", " "}, {"email", "ana@x.test"}, {"screen", "1366x768"}}
                                     << "ana|1366x768||";
    QTest::newRow("a picture of a host that begins like the platform's")
        << QJsonObject{{"email", "ana"}, {"avatar_url", "media:.evil.test/ana.png"}} << "ana|||";
}

void OperatorUsersTest::saysWhoAndWhere()
{
    QFETCH(QJsonObject, row);
    const QString media = config().mediaUrl;
    row["avatar_url"] = row["avatar_url"].toString().replace("media:", media);
    const OperatorUserRow user = parseOperatorUserRow(row);
    QTEST(QStringList({user.name(), user.device(), user.place(), user.avatarUrl}).join('|').replace(media, "media:"), "seen");
}

QTEST_GUILESS_MAIN(OperatorUsersTest)
#include "operatorusers_test.moc"
