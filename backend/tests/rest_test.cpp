/*
 * Sends REST requests to a local backend and compares the answers with the JSON, status codes and
 * error codes that PostgREST clients expect. The table-driven tests pair a _data method, which
 * lists requests and expected answers, with a method that sends one row at a time as a signed-in
 * reader. Reads share one backend, while each write gets a new one and is also checked against the
 * books table itself. The other tests cover procedures kept as SQL files, the control call that
 * makes requests fail or moves the clock, and the messages about columns.
 */
#include "client.h"

#include "backend/sqlcalls.h"

using namespace Qt::StringLiterals;

class RestTest : public QObject {
    Q_OBJECT

private:
    // Each backend here is filled from library.sql instead of the demo data, so the ids, titles
    // and counts expected below all come from that file.
    static LocalBackend::Options options()
    {
        return {.demoData = false, .needsCaptcha = false, .sqlFiles = {backendFolder() + u"/tests/library.sql"_s}};
    }

private Q_SLOTS:
    void reads_data();
    void reads();
    void writes_data();
    void writes();
    void proceduresAreSqlFiles();
    void controlledCalls();
    void unlistedColumnsOfANewTableAreTold();
};

// Every row holds a path with its query, the expected status, and either the JSON of a 200 answer
// or the code of an error. Book 3 belongs to somebody else, so it must not turn up in any answer.
void RestTest::reads_data()
{
    QTest::addColumn<QString>("query");
    QTest::addColumn<int>("status");
    QTest::addColumn<QByteArray>("answer"); // rows, or an error's code
    const auto row = [](const char *name, const char *query, int status, const char *answer) {
        QTest::newRow(name) << QString::fromUtf8(query) << status << QByteArray(answer);
    };
    row("types", "books?id=eq.1", 200,
        R"([{"id":1,"shelf_id":"10000000-0000-4000-8000-000000000001","title":"Delta","pages":120,"lent":true,
        "notes":{"tags":["agua","isla"],"by":{"name":"Ana"}},"due_at":"2026-03-01T10:00:00.000+00:00"}])");
    row("only own rows", "books?select=id", 200, R"([{"id":1},{"id":2},{"id":4}])");
    row("alias and place in JSON", "books?select=n:id,notes->by->>name,tag:notes->tags->0&id=eq.1", 200,
        R"([{"n":1,"name":"Ana","tag":"agua"}])");
    // The filter reaches into the notes column: -> steps into the JSON and ->> takes the last step
    // as text, which is then compared with the value.
    row("place in JSON as filter", "books?select=id&notes->by->>name=eq.Ana", 200, R"([{"id":1}])");
    // Book 4 has no shelf, so it stays in the answer with a null in place of the shelf. With
    // !inner, further down, the same book is dropped.
    row("one row embedded", "books?select=id,shelves(name)&id=in.(1,4)", 200,
        R"([{"id":1,"shelves":{"name":"Ríos"}},{"id":4,"shelves":null}])");
    row("embedded by its key", "books?select=place:shelf_id(name)&id=eq.1", 200, R"([{"place":{"name":"Ríos"}}])");
    // The order and the filter carry the prefix books., so they apply to the embedded rows and not
    // to the shelves.
    row("rows embedded, filtered, ordered", "shelves?select=name,books(id)&books.order=id.desc&books.id=lt.9", 200,
        R"([{"name":"Ríos","books":[{"id":2},{"id":1}]}])");
    // The key from covers to books is unique, so a book has at most one cover and the answer holds
    // an object, not a list.
    row("unique key embeds one row", "books?select=covers(colour)&id=eq.1", 200, R"([{"covers":{"colour":"azul"}}])");
    row("counted", "shelves?select=books(count)", 200, R"([{"books":[{"count":2}]}])");
    row("inner drops rows without", "books?select=id,shelves!inner(name)&shelves.name=eq.R%C3%ADos", 200,
        R"([{"id":1,"shelves":{"name":"Ríos"}},{"id":2,"shelves":{"name":"Ríos"}}])");
    // Shelves refer to users by two keys, owner and keeper, so the request is ambiguous and gets a
    // 300 with a code of its own instead of an arbitrary choice.
    row("several keys", "shelves?select=auth_users(email)", 300, "PGRST201");
    row("unrelated", "covers?select=shelves(name)", 400, "PGRST200");
    // Book 2 has no page count. As in PostgreSQL, nulls come last in ascending order and first in
    // descending order, unless the request places them.
    row("nulls last going up", "books?select=id&order=pages", 200, R"([{"id":4},{"id":1},{"id":2}])");
    row("nulls first going down", "books?select=id&order=pages.desc&limit=2", 200, R"([{"id":2},{"id":1}])");
    // The full order is 1, 4, 2, since nullslast moves book 2 to the end. Skipping one row leaves
    // 4 and 2.
    row("nulls placed, offset", "books?select=id&order=pages.desc.nullslast,id&offset=1", 200, R"([{"id":4},{"id":2}])");
    // Quotes keep the comma inside the first title from splitting the list, and the backslashes
    // keep its inner quotes from ending the value. The list therefore has two items, not three.
    row("quoted value in list", R"(books?select=id&title=in.("Árbol, \"alto\"",Delta))", 200, R"([{"id":1},{"id":2}])");
    row("pattern ignores case", "books?select=id&title=ilike.*%C3%81RBOL*", 200, R"([{"id":2}])");
    row("pattern minds case", "books?select=id&title=like.delta", 200, "[]");
    // The value decodes to *100\%. The star stands for any text, while the backslash makes the
    // percent sign a plain character, so just the title ending in 100% matches.
    row("escaped percent", "books?select=id&title=like.*100%5C%25", 200, R"([{"id":4}])");
    row("negated", "books?select=id&pages=not.is.null&lent=not.eq.true", 200, R"([{"id":4}])");
    // Book 1 passes by its 120 pages, and book 2 by having no page count and not being lent. Book
    // 4 fails both sides.
    row("or with and", "books?select=id&or=(pages.gt.100,and(pages.is.null,lent.is.false))", 200, R"([{"id":1},{"id":2}])");
    // 07:00 at three hours behind UTC is 10:00 UTC, exactly when book 1 is due, so this checks
    // both the conversion and that gte includes the limit.
    row("time in another zone", "books?select=id&due_at=gte.2026-03-01T07:00:00-03:00", 200, R"([{"id":1}])");
    row("no such column", "books?select=nothing", 400, "42703");
    // The name decodes to id=1--, which would change the statement if it were pasted into the SQL.
    // It has to be refused while the request is parsed.
    row("column as SQL", "books?id%3D1--=eq.1", 400, "PGRST100");
    row("value of the wrong type", "shelves?id=eq.x", 400, "22P02");
    row("no such table", "nothing", 404, "PGRST205");
    row("table without a rule", "secrets", 403, "42501");
}

void RestTest::reads()
{
    QFETCH(QString, query);
    QFETCH(int, status);
    QFETCH(QByteArray, answer);
    // Static, so all rows share one backend and one session. That works because these requests
    // change nothing; the empty token tells the first row to sign in.
    static LocalBackend backend(options());
    static Client ana(backend);
    if (ana.token.isEmpty())
        ana.signIn(u"ana@library.test"_s);
    const auto found = ana.call("GET", u"/rest/v1/"_s + query);
    // Both sides are parsed before they are compared, so the order of keys and the line break
    // inside the types row do not count. The body comes before the status so that a mismatch shows
    // the error code first.
    if (status == 200)
        QCOMPARE(found.json(), server::parseJson(answer));
    else
        QCOMPARE(found["code"], QString::fromUtf8(answer));
    QCOMPARE(found.status, status);
}

// Besides the answer, each row gives the titles that must remain. The default is the untouched
// library, so a refused write also proves that it left nothing behind.
void RestTest::writes_data()
{
    QTest::addColumn<QByteArray>("method");
    QTest::addColumn<QString>("query");
    QTest::addColumn<QByteArray>("body");
    QTest::addColumn<QByteArray>("prefer");
    QTest::addColumn<int>("status");
    QTest::addColumn<QByteArray>("answer"); // rows, an error's code, or nothing
    QTest::addColumn<QString>("left"); // titles of all books afterwards
    const auto row = [](const char *name, const char *method, const char *query, const char *body, const char *prefer, int status,
                         const char *answer, const char *left = "Delta,Árbol, \"alto\",Cumbre,Mapa 100%") {
        QTest::newRow(name) << QByteArray(method) << QString::fromUtf8(query) << QByteArray(body) << QByteArray(prefer) << status
                            << QByteArray(answer) << QString::fromUtf8(left);
    };
    // Leaves out lent, which the insert row expects back as false, the column's default.
    const char *shelf = R"({"id":9,"title":"Nuevo","shelf_id":"10000000-0000-4000-8000-000000000001"})";
    row("insert", "POST", "books?select=title,lent", shelf, "return=representation", 201, R"([{"title":"Nuevo","lent":false}])",
        "Delta,Árbol, \"alto\",Cumbre,Mapa 100%,Nuevo");
    row("insert into another's", "POST", "books", R"({"title":"Nuevo","shelf_id":"10000000-0000-4000-8000-000000000002"})", "",
        403, "42501");
    // The first book is valid and the second repeats a title on the same shelf. The unique key
    // refuses the second, and the first must disappear with it.
    row("all or none", "POST", "books",
        R"([{"title":"Nuevo","shelf_id":"10000000-0000-4000-8000-000000000001"},{"title":"Delta","shelf_id":"10000000-0000-4000-8000-000000000001"}])",
        "", 409, "23505");
    row("unknown parent", "POST", "shelves",
        R"({"id":"10000000-0000-4000-8000-000000000003","name":"X","owner_id":"00000000-0000-4000-8000-00000000000a","keeper_id":"00000000-0000-4000-8000-0000000000ff"})",
        "", 409, "23503");
    row("merge", "POST", "books?on_conflict=id&select=id,title",
        R"({"id":1,"title":"Delta II","shelf_id":"10000000-0000-4000-8000-000000000001"})",
        "resolution=merge-duplicates,return=representation", 201, R"([{"id":1,"title":"Delta II"}])",
        "Delta II,Árbol, \"alto\",Cumbre,Mapa 100%");
    // Id 3 exists but belongs to another reader. A merge would turn the insert into an update of
    // that row, so it is refused instead.
    row("merge takes no foreign row", "POST", "books?on_conflict=id",
        R"({"id":3,"title":"Mío","shelf_id":"10000000-0000-4000-8000-000000000001"})", "resolution=merge-duplicates", 403,
        "42501");
    row("update", "PATCH", "books?id=eq.1", R"({"title":"Isla"})", "", 204, "", "Isla,Árbol, \"alto\",Cumbre,Mapa 100%");
    // Rows of others are invisible to the filter, so this is a success that touches nothing, not a
    // 403.
    row("update another's", "PATCH", "books?id=eq.3", R"({"title":"Mío"})", "return=representation", 200, "[]");
    // The book is the reader's own before the change but would stand on another's shelf after it.
    // The rule is checked on the new row too.
    row("give away", "PATCH", "books?id=eq.1", R"({"shelf_id":"10000000-0000-4000-8000-000000000002"})", "", 403, "42501");
    // Of the two ids just book 1 is deleted and returned. Book 3 is passed over silently, and its
    // title stays in the list.
    row("delete", "DELETE", "books?id=in.(1,3)&select=id", "", "return=representation", 200, R"([{"id":1}])",
        "Árbol, \"alto\",Cumbre,Mapa 100%");
    row("unknown column", "PATCH", "books?id=eq.1", R"({"nothing":1})", "", 400, "PGRST204");
}

void RestTest::writes()
{
    QFETCH(QByteArray, method);
    QFETCH(QString, query);
    QFETCH(QByteArray, body);
    QFETCH(QByteArray, prefer);
    QFETCH(int, status);
    QFETCH(QByteArray, answer);
    QFETCH(QString, left);
    // A new backend for each row, since a write would otherwise change the titles that the next
    // row expects.
    LocalBackend backend(options());
    Client ana(backend);
    ana.signIn(u"ana@library.test"_s);
    const auto result = ana.call(method, u"/rest/v1/"_s + query, body, {{"Prefer", prefer}});
    if (status < 300)
        QCOMPARE(result.json(), server::parseJson(answer));
    else
        QCOMPARE(result["code"], QString::fromUtf8(answer));
    QCOMPARE(result.status, status);
    // Read straight from the database, so the list includes Cumbre, which the signed-in reader
    // cannot see. The inner select fixes the order before the titles are joined.
    QCOMPARE(backend.database().value("SELECT group_concat(title) FROM (SELECT title FROM books ORDER BY id)").toString(), left);
}

void RestTest::proceduresAreSqlFiles()
{
    QTemporaryDir folder;
    const auto write = [&](const char *name, const char *sql) {
        QFile file(folder.filePath(QString::fromLatin1(name)));
        QVERIFY(file.open(QFile::WriteOnly));
        file.write(sql);
    };
    // The four statements run in order and share values: the column loan of the second select
    // becomes :loan in those after it. The first line asks for a single object instead of a list,
    // and the alias same:boolean names the column and gives its JSON type.
    write("lend.sql",
        "-- returns row\nselect refuse('not_found') where not exists (select 1 from things where id = :p_id);\n"
        "select new_id() as loan;\n"
        "update things set lent = 1, loan = :loan where id = :p_id;\n"
        "select id, lent, loan = :loan as \"same:boolean\", json_array(bool(0)) as list from things where id = :p_id;");
    // Deletes first and refuses afterwards, to show that a refusal undoes what the procedure has
    // already done.
    write("half.sql", "delete from things;\nselect refuse('PT402', 'too_many');");
    server::Clock clock;
    server::Database database({}, clock);
    database.run("CREATE TABLE things (id integer primary key, lent boolean, loan text)");
    database.run("INSERT INTO things VALUES (1, 0, NULL)");
    const server::SqlCalls calls(database, folder.path());

    QCOMPARE(calls.call(u"lend"_s, {{"p_id", 1}}), server::parseJson(R"({"id":1,"lent":true,"same":true,"list":[false]})"));
    // Runs the call and returns status, code and message as one line, or an empty string when
    // nothing is refused.
    const auto refusal = [&](auto call) {
        try {
            call();
        } catch (const server::Refusal &refusal) {
            return u"%1 %2 %3"_s.arg(refusal.status).arg(refusal.code, refusal.message);
        }
        return QString();
    };
    QCOMPARE(refusal([&] { calls.call(u"lend"_s, {{"p_id", 2}}); }), u"400 P0001 not_found"_s);
    // A code of PT and three digits sets the HTTP status, so PT402 gives 402. A refusal with just
    // a message, as in lend, gives 400 and P0001.
    QCOMPARE(refusal([&] { calls.call(u"half"_s, {}); }), u"402 PT402 too_many"_s);
    QCOMPARE(database.value("SELECT count(*) FROM things"), QJsonValue(1));
    // An argument that the file does not use makes the call unknown, as does a name that leads out
    // of the folder.
    QVERIFY(refusal([&] { calls.check(u"lend"_s, {{"p_other", 1}}); }).startsWith(u"404 PGRST202"_s));
    QVERIFY(refusal([&] { calls.check(u"../lend"_s, {}); }).startsWith(u"404 PGRST202"_s));
}

void RestTest::controlledCalls()
{
    LocalBackend backend(options());
    Client client(backend);
    // The comparison sits in a lambda, so a failure is recorded but ends the lambda alone; the
    // test goes on.
    const auto control = [&](const QByteArray &what) { QCOMPARE(client.call("POST", u"/control"_s, what).status, 204); };
    const auto status = [&] { return client.call("GET", u"/rest/v1/covers?limit=1"_s).status; };
    // The rules are used up in turn: two calls get 503, the third is dropped and shows as status
    // 0, and the fourth is answered normally.
    control(R"({"call":"rest/covers","times":2,"fail":{"status":503,"body":{"code":"53300"}}})");
    control(R"({"call":"*","drop":true})");
    QCOMPARE(status(), 503);
    QCOMPARE(status(), 503);
    QCOMPARE(status(), 0);
    QCOMPARE(status(), 200);

    client.signIn(u"ana@library.test"_s);
    // 3700 seconds are just over an hour, enough for the new token to expire. Once the control is
    // cleared the same token is accepted again.
    control(R"({"clock_offset_s":3700})");
    QCOMPARE(status(), 401);
    QCOMPARE(client.call("DELETE", u"/control"_s).status, 204);
    QCOMPARE(status(), 200);
    // One row was asked for, but the exact count covers all three books that the reader may see.
    // Those three rows are also why asking for a single object fails next.
    QCOMPARE(client.call("HEAD", u"/rest/v1/books?limit=1"_s, {}, {{"Prefer", "count=exact"}}).range, QByteArray("0-0/3"));
    QCOMPARE(
        client.call("GET", u"/rest/v1/books"_s, {}, {{"Accept", "application/vnd.pgrst.object+json"}})["code"], u"PGRST116"_s);
}

void RestTest::unlistedColumnsOfANewTableAreTold()
{
    LocalBackend backend(options());
    QStringList told;
    // Set before the request, because the messages are sent while it is answered.
    backend.hosted().tell = [&](const QString &text) { told.append(text); };
    Client(backend).call("GET", u"/rest/v1/app_releases"_s);
    QVERIFY(told.join(u' ').contains(u"app_releases.notes"_s));
    QVERIFY(!told.join(u' ').contains(u"app_releases.version"_s));
}

// Runs without a display. The moc include below is needed because a class with Q_OBJECT is defined
// in a source file.
QTEST_GUILESS_MAIN(RestTest)
#include "rest_test.moc"
