/*
 * Checks the demo institute's SQL and its permissions by preparing statements, reading tables,
 * calling procedures and trying forbidden writes as different people. as() keeps a client for a
 * person and institute() a single backend, both made on first use and kept for the whole run, so
 * what one test changes, later ones see. Qt Test runs the slots in the order they are declared,
 * and the tests that expect fixed counts come before those that delete progress or alter steps.
 * Answers are shortened to words by gist(), so that a row of a table can state what several people
 * get.
 */
#include "client.h"

#include <QDir>

using namespace Qt::StringLiterals;

/// The demo institute: what its SQL says, and who may do what in it.
class InstituteTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void everyStatementFitsTheTables();
    void everyRowRuleHolds();
    void calls_data();
    void calls();
    void nobodyHelpsThemselves_data();
    void nobodyHelpsThemselves();
    void brokenConstraintsAreNamed();
    // Stays ahead of the next test, which deletes progress rows that this one compares with
    // attempts and submissions.
    void nobodyHasDoneWhatTheyCouldNot();
    void aLinearCourseIsHandedInStepByStep();
    void whatIsEarnedIsGivenAtOnce();
    void onlyAuthorsReadTheAnswers();

private:
    // Gives the client of a person, named by the part of the address before the @. It signs in on
    // the first call only, and later calls reuse the token. The empty name is a client of its own
    // that never signs in, for what a visitor may do.
    static Client &as(const QString &person)
    {
        static std::map<QString, std::unique_ptr<Client>> clients;
        auto &client = clients[person];
        if (!client) {
            client = std::make_unique<Client>(institute());
            if (!person.isEmpty())
                client->signIn(person + u"@demo.test"_s, u"Aprender2027"_s);
        }
        return *client;
    }
    // The backend is a local static and not a global one, so it starts on the first call, when the
    // application object that Qt's networking needs exists already.
    static LocalBackend &institute()
    {
        static LocalBackend backend({.needsCaptcha = false});
        return backend;
    }

    /// An answer in a word: a refusal's text, a list's length, an object's first key, else the value.
    static QString gist(const Client::Answer &answer)
    {
        const QJsonValue json = answer.json();
        // Looked at first, because a refusal is itself an object and would otherwise be shortened
        // to {}.
        if (answer.status >= 400)
            return answer["message"];
        if (json.isArray())
            return QString::number(json.toArray().size());
        // The content is dropped, so a table that expects {} checks only that an object came back.
        if (json.isObject())
            return u"{}"_s;
        // Null needs a visible sign, since the expected answers are words split at spaces.
        return json.isNull() || json.isUndefined() ? u"-"_s : json.toVariant().toString();
    }
};

void InstituteTest::everyStatementFitsTheTables()
{
    const QDir folder(backendFolder());
    for (const QString &name : {u"procedures"_s, u"functions"_s, u"hooks"_s}) {
        for (const QFileInfo &info : QDir(folder.filePath(name)).entryInfoList({u"*.sql"_s})) {
            QFile file(info.filePath());
            QVERIFY(file.open(QFile::ReadOnly));
            QByteArray sql = file.readAll();
            try {
                // Prepares one statement after another until a null one comes back. None is
                // stepped, so the files are checked against the tables without changing a row.
                while (!institute().database().prepareNext(sql).isNull()) {}
            } catch (const server::Refusal &refusal) {
                // The message alone would not tell which of the many files holds the statement.
                QFAIL(qPrintable(info.fileName() + u": "_s + refusal.message));
            }
        }
    }
}

void InstituteTest::everyRowRuleHolds()
{
    // A table can have several rules for reading, but one request for it is enough.
    auto tables = institute().database().prepare("SELECT DISTINCT table_name FROM row_rules WHERE action = 'read'");
    QStringList names;
    while (tables.step())
        names.append(QString::fromUtf8(tables.text(0)));
    for (const QString &person : {u""_s, u"estudiante"_s, u"instructor"_s, u"administracion"_s, u"operador"_s}) {
        for (const QString &name : std::as_const(names)) {
            // One row at most is asked for, since the point is that the rule can be evaluated for
            // this person. Somebody who may see nothing still passes with status 200 and an empty
            // list.
            const auto answer = as(person).call("GET", u"/rest/v1/%1?limit=1"_s.arg(name));
            QVERIFY2(answer.status == 200, qPrintable(name + u": "_s + answer["message"]));
        }
    }
}

void InstituteTest::calls_data()
{
    QTest::addColumn<QString>("call");
    QTest::addColumn<QString>("arguments");
    QTest::addColumn<QStringList>("answers"); // signed out, student, instructor, coordinator, administrator, operator
    // The arguments are part of the row's name, which tells apart two rows for the same procedure,
    // such as those of my_view_orgs. The answers are split at single spaces, so an expected word
    // cannot contain one.
    const auto row = [](const char *call, const char *arguments, const char *answers) {
        QTest::addRow("%s %s", call, arguments)
            << QString::fromUtf8(call) << QString::fromUtf8(arguments) << QString::fromUtf8(answers).split(u' ');
    };
    row("legal_active", R"({"p_language":"pt"})", "3 3 3 3 3 3");
    // For a visitor 3 documents are still pending, while for the five who are signed in none is
    // left.
    row("legal_pending", R"({"p_language":"en"})", "3 0 0 0 0 0");
    row("my_password_change_required", "{}", "- false false false false false");
    // The same procedure with two roles: only the student has an institution to view as a student,
    // and the other four have one as teachers.
    row("my_view_orgs", R"({"p_role":"student"})", "0 1 0 0 0 0");
    row("my_view_orgs", R"({"p_role":"teacher"})", "0 0 1 1 1 1");
    row("org_limit", R"({"p_org":"ORG","p_limit":"max_courses"})", "not_authorized 200 200 200 200 200");
    row("org_usage", R"({"p_org":"ORG"})", "not_authorized {} {} {} {} {}");
    row("org_online_payments", R"({"p_org":"ORG"})", "0 1 1 1 1 1");
    // The word "some" accepts any length above zero, for lists whose exact size does not matter
    // here.
    row("list_org_users", R"({"p_org":"ORG"})", "not_authorized not_authorized not_authorized some some some");
    row("org_certificates", R"({"p_org":"ORG"})", "not_authorized not_authorized not_authorized some some not_authorized");
    row("org_billing_status", R"({"p_org":"ORG"})", "not_authorized not_authorized not_authorized {} {} {}");
    row("org_student_status", R"({"p_org":"ORG","p_user":"STUDENT"})", "not_authorized {} not_authorized {} {} {}");
    // Only the operator gets an answer; being an administrator of an institution is not enough.
    row("master_users_page", R"({"p_limit":1})", "not_authorized not_authorized not_authorized not_authorized not_authorized {}");
    row("get_instructor_assignments_overview", "{}", "not_authenticated 0 3 0 0 0");
    row("get_instructor_students_tree", "{}", "not_authenticated 0 70 0 0 0");
    row("get_instructor_course_states", "{}", "not_authenticated 0 72 0 0 0");
    // Here the operator is refused while the coordinator and the administrator are let in: these
    // rights come from a role in the institution, and the operator's do not include them.
    row("get_instructor_student_quizzes", R"({"p_user":"STUDENT","p_course":"COURSE"})",
        "not_authorized not_authorized 1 1 1 not_authorized");
    row("get_instructor_forum_inbox", "{}", "not_authenticated {} {} {} {} {}");
    row("get_product_certificate", R"({"p_type":"course","p_id":"COURSE"})",
        "not_authorized not_authorized not_authorized {} {} not_authorized");
    row("get_product_certificate_issuer", R"({"p_type":"course","p_id":"COURSE"})",
        "not_authorized not_authorized not_authorized {} {} not_authorized");
    row("my_certificate_progress", "{}", "0 6 0 0 0 0");
    row("course_cards", R"({"p_ids":["COURSE"]})", "0 1 1 1 1 1");
    row("get_course_completion_state", R"({"p_user":"STUDENT","p_course":"COURSE"})",
        "not_authorized {} {} {} {} not_authorized");
    row("my_quiz_overview", "{}", "0 7 0 0 0 0");
    row("my_learning_products", "{}", "0 6 0 0 0 0");
    row("my_course_access_starts", "{}", "{} {} {} {} {} {}");
    row("my_required_assignment_ids", "{}", "0 4 0 0 0 0");
    row("get_instructor_quiz_attempts", R"({"p_user":"STUDENT","p_step":"c0010204-0000-4000-8000-000000000000"})",
        "not_authorized not_authorized {} {} {} not_authorized");
    row("my_suspended_institutions", "{}", "0 0 0 0 0 0");
    row("instructor_public_profile", R"({"p_user":"TEACHER"})", "- {} {} {} {} {}");
    row("instructor_storage_overview", "{}", "- {} {} {} {} {}");
    row("my_contact_invitations", "{}", "0 1 0 0 0 0");
    row("my_support_contacts", "{}", "0 1 0 0 0 0");
    row("my_support_tickets", "{}", "0 2 0 0 0 0");
    row("store_course_cards", "{}", "0 some some some some some");
    row("store_link_item", R"({"p_kind":"s","p_type":"course","p_ref":"COURSE"})", "link_not_found {} {} {} {} {}");
    row("resolve_invite_token", R"({"p_token":"b1000000-0000-4000-8000-000000000001"})", "1 1 1 1 1 1");
    // From here on the procedures write. The birth date is refused for everybody, so this row
    // leaves the data as it was.
    row("set_my_birth_date", R"({"p_birth":"1990-05-02"})",
        "not_authenticated birth_date_locked birth_date_locked birth_date_locked birth_date_locked birth_date_locked");
    // The student has the role but may not switch off the last one; the others do not have it, so
    // for them it is not found.
    row("set_my_role_active", R"({"p_org_id":"ORG","p_role":"student","p_active":false})",
        "not_found last_role_locked not_found not_found not_found not_found");
    // The student's call succeeds, so this row stands after my_contact_invitations, which expects
    // to find one invitation for the student.
    row("accept_contact_invitation", R"({"p_contact_id":"b2000000-0000-4000-8000-000000000001"})",
        "not_authenticated - invitation_not_found invitation_not_found invitation_not_found invitation_not_found");
    // Made out to the instructor alone. Even a visitor gets invitation_not_found here, and not
    // not_authenticated as in the row above.
    row("accept_invitation_after_registration", R"({"p_request_id":"b3000000-0000-4000-8000-000000000001"})",
        "invitation_not_found invitation_not_found - invitation_not_found invitation_not_found invitation_not_found");
}

void InstituteTest::calls()
{
    QFETCH(QString, call);
    QFETCH(QString, arguments);
    QFETCH(QStringList, answers);
    // Puts real ids in place of the short names that keep the table readable. The search respects
    // case, so "p_org" and the role "teacher" are left as they are.
    arguments.replace(u"ORG"_s, u"b0000000-0000-4000-8000-000000000001"_s)
        .replace(u"COURSE"_s, u"c0000000-0000-4000-8000-000000000001"_s)
        .replace(u"TEACHER"_s, u"a0000000-0000-4000-8000-000000000002"_s)
        .replace(u"STUDENT"_s, u"a0000000-0000-4000-8000-000000000001"_s);
    QStringList found;
    // The order must be that of the answers in the table. The calls run one after another on the
    // same data, so what one person changes is there for the next.
    for (const char *person : {"", "estudiante", "instructor", "coordinacion", "administracion", "operador"})
        found.append(gist(as(QString::fromLatin1(person)).call("POST", u"/rest/v1/rpc/"_s + call, arguments.toUtf8())));
    // Only where "some" is expected is a positive number replaced: "12" becomes "some", while "0"
    // or a refusal's text, which reads as 0, stays and fails the comparison. A row with too few
    // answers gives an empty string for the missing ones.
    for (qsizetype i = 0; i < found.size(); ++i)
        if (answers.value(i) == "some"_L1 && found[i].toInt() > 0)
            found[i] = u"some"_s;
    QCOMPARE(found, answers);
}

// Each row is a write by which somebody would give themselves, or their institution, something
// that others have to grant. Paths are relative to /rest/v1/, and the ids are those of the demo
// data.
void InstituteTest::nobodyHelpsThemselves_data()
{
    QTest::addColumn<QString>("person");
    QTest::addColumn<QByteArray>("method");
    QTest::addColumn<QString>("path");
    QTest::addColumn<QByteArray>("body");
    const auto row = [](const char *name, const char *person, const char *method, const char *path, const char *body) {
        QTest::newRow(name) << QString::fromLatin1(person) << QByteArray(method) << QString::fromLatin1(path) << QByteArray(body);
    };
    // The row is the student's own profile, so it is the column that has to be protected and not
    // just the row.
    row("operator", "estudiante", "PATCH", "profiles?id=eq.a0000000-0000-4000-8000-000000000001", R"({"is_master":true})");
    row("first administrator", "estudiante", "POST", "organization_members",
        R"({"user_id":"a0000000-0000-4000-8000-000000000001","organization_id":"b0000000-0000-4000-8000-000000000001","role":"org_admin"})");
    // A coordinator may not hand out a role above their own.
    row("higher role", "coordinacion", "PATCH", "organization_members?user_id=eq.a0000000-0000-4000-8000-000000000003",
        R"({"role":"org_admin"})");
    // The filter goes by status and not by id, so it reaches for whatever pending requests this
    // person can touch.
    row("own request approved", "bruno.castro", "PATCH", "organization_membership_requests?status=eq.pending",
        R"({"status":"approved"})");
    row("better plan", "administracion", "PATCH", "organizations?id=eq.b0000000-0000-4000-8000-000000000001",
        R"({"plan_code":"MW4"})");
    row("own course approved", "instructor", "PATCH", "courses?id=eq.c0000000-0000-4000-8000-000000000008",
        R"({"approval_status":"approved"})");
    // This course is published, so even its author may not replace its content directly.
    row("published content", "instructor", "PATCH", "courses?id=eq.c0000000-0000-4000-8000-000000000001", R"({"chapters":[]})");
    row("approval taken back", "instructor", "PATCH", "courses?id=eq.c0000000-0000-4000-8000-000000000001",
        R"({"approval_status":"draft"})");
    row("course put back into the store", "administracion", "PATCH", "courses?id=eq.c0000000-0000-4000-8000-000000000001",
        R"({"master_disabled":true})");
    row("another title than the verified one", "instructor", "PATCH",
        "instructor_profiles?user_id=eq.a0000000-0000-4000-8000-000000000002", R"({"window_title":"Premio Nobel"})");
    row("published links", "instructor", "PATCH", "courses?id=eq.c0000000-0000-4000-8000-000000000001",
        R"({"course_links":[{"id":"1"}]})");
    row("order paid", "estudiante", "PATCH", "orders?status=eq.pending", R"({"status":"paid"})");
    // The status has to be guarded on insert as well as on update, or an order could simply start
    // out as paid.
    row("born paid", "federico.luna", "POST", "orders",
        R"({"user_id":"a0000000-0000-4000-8000-000000000011","organization_id":"b0000000-0000-4000-8000-000000000001","course_id":"c0000000-0000-4000-8000-000000000004","status":"paid"})");
    row("graded", "estudiante", "PATCH", "assignment_submissions?status=eq.submitted", R"({"status":"approved"})");
    // The step belongs to the assignment that is drafted further down. Its progress may come only
    // from handing something in, not from a direct write.
    row("assignment not handed in", "estudiante", "POST", "step_progress",
        R"({"user_id":"a0000000-0000-4000-8000-000000000001","course_id":"c0000000-0000-4000-8000-000000000001","step_id":"c0010303-0000-4000-8000-000000000000","status":"completed"})");
    row("enrolled", "federico.luna", "POST", "course_enrollments",
        R"({"user_id":"a0000000-0000-4000-8000-000000000011","course_id":"c0000000-0000-4000-8000-000000000001","status":"approved"})");
}

void InstituteTest::nobodyHelpsThemselves()
{
    QFETCH(QString, person);
    QFETCH(QByteArray, method);
    QFETCH(QString, path);
    QFETCH(QByteArray, body);
    const auto answer = as(person).call(method, u"/rest/v1/"_s + path, body);
    // The code is compared and not just the failure: 42501 is PostgreSQL's code for insufficient
    // privilege, so a request that fails for another reason, such as a mistyped column, does not
    // pass as protected.
    QCOMPARE(answer["code"], u"42501"_s);
}

void InstituteTest::brokenConstraintsAreNamed()
{
    // Tries to add a plan and gives the text of the refusal. Everything but name and price is
    // fixed, so a call can break one constraint at a time.
    const auto add = [](const char *name, double price) {
        return as(u"administracion"_s)
            .post(u"/rest/v1/pricing_plans"_s,
                {{"organization_id", "b0000000-0000-4000-8000-000000000001"}, {"name", name}, {"modality", "elearning"},
                    {"price", price}, {"currency", "USD"}, {"access_value", 1}, {"access_unit", "months"}})["message"];
    };
    // The name is taken already, and a price of 0 is allowed, so only the unique index can object.
    QVERIFY(add("Gratis", 0).contains(u"idx_pricing_plans_org_name_unique"));
    // A new name with a negative price leaves only the check on the price.
    QVERIFY(add("Otro", -1).contains(u"valid_price"));
}

void InstituteTest::nobodyHasDoneWhatTheyCouldNot()
{
    // Handing in and passing leave these rows, and nothing else does.
    const QJsonValue wrong = institute().database().value(R"(
        with earned as (
            select user_id, step_id from quiz_attempts where passed
            union select user_id, step_id from assignment_submissions s join assignments a on a.id = s.assignment_id
                where status <> 'draft'
        ), written as (
            select user_id, step_id from step_progress join steps on steps.id = step_id
                where type in ('quiz', 'assignment')
        )
        select 'without its progress: ' || step_id from (select * from earned except select * from written)
        union all select 'never handed in: ' || step_id from (select * from written except select * from earned)
        union all select 'without a file: ' || id from assignment_submissions where status <> 'draft'
            and id not in (select assignment_key from org_storage_files where file_type = 'assignment'))");
    // Without a stray row the value is null and its text empty. Otherwise the failure shows what
    // is wrong and the id it concerns.
    QCOMPARE(wrong.toString(), QString());
}

void InstituteTest::aLinearCourseIsHandedInStepByStep()
{
    server::Database &database = institute().database();
    const auto call = [](const QString &procedure, const QJsonObject &arguments) {
        return gist(as(u"estudiante"_s).post(u"/rest/v1/rpc/"_s + procedure, arguments));
    };
    // The assignment is looked up by the start of its step's id, as its own id is not fixed here.
    const QJsonObject plans{{"p_assignment_id", database.value("select id from assignments where step_id like 'c0010303%'")}};
    const QJsonObject quiz{{"p_step_id", "c0010204-0000-4000-8000-000000000000"}, {"p_answers", QJsonObject()}};
    QCOMPARE(call(u"create_submission_draft"_s, plans), u"step_not_reached"_s);
    // Removes the student's progress in the steps whose ids begin with c00102, so that the quiz
    // among them can no longer be reached either. Before this only the assignment is out of reach.
    database.run("delete from step_progress where user_id like '%01' and step_id like 'c00102%'");
    QCOMPARE(call(u"submit_quiz_attempt"_s, quiz), u"step_not_reached"_s);

    // What is left before them is optional, or may be put off.
    database.run("update steps set is_required = false where id like 'c00102%' and type <> 'assignment'");
    database.run("update steps set is_required = false where id like 'c0010301%'");
    // No answers are given, which is enough: {} means that the attempt was accepted, whatever its
    // result.
    QCOMPARE(call(u"submit_quiz_attempt"_s, quiz), u"{}"_s);
    // A draft is answered with its id. The text of a refusal would not parse as one and would give
    // a null id.
    QVERIFY(!QUuid::fromString(call(u"create_submission_draft"_s, plans)).isNull());
}

void InstituteTest::whatIsEarnedIsGivenAtOnce()
{
    server::Database &database = institute().database();
    const QString student = u"a0000000-0000-4000-8000-000000000001"_s, course = u"c0000000-0000-4000-8000-000000000006"_s;
    const QString step = database.value("select id from steps where type = 'text' and course_id = ?", {course}).toString();
    const QJsonObject done{{"user_id", student}, {"course_id", course}, {"step_id", step}, {"status", "completed"}};
    // Runs the same completion under both modes. The expected text names the kind of certificate
    // and who issues it.
    for (const auto &[mode, given] :
        {std::pair{u"platform"_s, u"issued by Instituto Lapacho"_s}, {u"external"_s, u"external_link by Consejo"_s}}) {
        // The company is set in both rounds, so the first one also shows that a certificate of the
        // platform names the institute and ignores the company.
        database.run("update product_certificates set mode = ?, issuer_company = 'Consejo' where product_id = ?", {mode, course});
        // Certificate and progress must both go first. A certificate left from the demo data or
        // the first round would show up in the result, and the step has to be completed anew for
        // one to be given.
        database.run("delete from certificates where (user_id, product_id) = (?, ?)", {student, course});
        database.run("delete from step_progress where (user_id, step_id) = (?, ?)", {student, step});
        QCOMPARE(as(u"estudiante"_s).post(u"/rest/v1/step_progress"_s, done).status, 201);
        // All certificates for the course are joined into one text, so a second one makes the
        // comparison fail just as a missing one does. Nothing is called between the insert and
        // this query, which is what "at once" means.
        QCOMPARE(
            database
                .value(
                    "select group_concat(kind || ' by ' || issuer_name) from certificates where (user_id, product_id) = (?, ?)",
                    {student, course})
                .toString(),
            given);
    }
}

void InstituteTest::onlyAuthorsReadTheAnswers()
{
    // Gives the raw body, which is searched for quoted keys wherever they are nested in the
    // chapters.
    const auto chapters = [](const char *person) {
        return as(QString::fromLatin1(person))
            .call("GET", u"/rest/v1/courses?select=chapters&id=eq.c0000000-0000-4000-8000-000000000001"_s)
            .body;
    };
    // Shows that the key is there to be found; without this its absence for the student would
    // prove nothing.
    QVERIFY(chapters("instructor").contains("\"correct\""));
    // The student does get the questions with their choices, so the next check is not met by an
    // empty answer.
    QVERIFY(chapters("estudiante").contains("\"choices\""));
    QVERIFY(!chapters("estudiante").contains("\"correct\""));
}

QTEST_GUILESS_MAIN(InstituteTest)
#include "institute_test.moc"
