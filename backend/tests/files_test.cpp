/*
 * Checks stored files through HTTP and SQL together. One test posts a form to a function and reads
 * the file back through a link made in the database; the other uploads two parts and has the
 * database join them. Ids tie the two sides together: SQL turns an id into a link, and the client
 * then requests that link. Both tests share one backend, but each makes its own client.
 */
#include "client.h"

using namespace Qt::StringLiterals;

class FilesTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void uploadAndSignedLink();
    void partsBecomeOneFile();

private:
    LocalBackend m_backend{{.demoData = false, .needsCaptcha = false}};
};

void FilesTest::uploadAndSignedLink()
{
    Client client(m_backend);
    QString id;
    m_backend.addFunction(u"keep"_s, [&](const QJsonObject &body) -> server::HttpResponse {
        // Kept before the refusal below, so the id of a refused upload is known too and can be
        // tried at the end.
        id = body["file"]["id"].toString();
        if (body["refuse"].toString() == "1"_L1)
            throw server::Refusal{400, u"P0001"_s, u"too_many"_s};
        return server::HttpResponse::json(body);
    });
    const auto upload = [&](const QByteArray &refuse) {
        // The content has a line break inside, which must not end the part: 4 + 2 + 5 = 11 bytes.
        return client.call("POST", u"/functions/v1/keep"_s,
            "--x\r\nContent-Disposition: form-data; name=\"refuse\"\r\n\r\n" + refuse +
                "\r\n--x\r\nContent-Disposition: form-data; name=\"file\"; filename=\"señal.txt\"\r\n"
                "Content-Type: application/octet-stream\r\n\r\n0123\r\n56789\r\n--x--\r\n",
            {{"Content-Type", "multipart/form-data; boundary=x"}});
    };
    const auto answer = upload("0");
    QCOMPARE(answer.json()["file"]["name"].toString(), u"señal.txt"_s);
    QCOMPARE(answer.json()["file"]["size_bytes"], QJsonValue(11));

    const QString link = m_backend.database().value("SELECT file_url(?, 60)", {id}).toString();
    QCOMPARE(client.call("GET", link).body, QByteArray("0123\r\n56789"));
    // Offsets 4 and 5 are the line break, so 6 and 7 hold "56".
    const auto range = client.call("GET", link, {}, {{"Range", "bytes=6-7"}});
    QCOMPARE(range.status, 206);
    QCOMPARE(range.body, QByteArray("56"));
    QCOMPARE(range.range, QByteArray("bytes 6-7/11"));
    QCOMPARE(client.call("GET", link, {}, {{"Range", "bytes=-2"}}).body, QByteArray("89"));
    // The last offset is 10, so a range from 11 has nothing to give.
    QCOMPARE(client.call("GET", link, {}, {{"Range", "bytes=11-"}}).status, 416);
    // Changing the first digit of the expiry must make the link invalid, not longer lived.
    QCOMPARE(client.call("GET", QString(link).replace(u"expires=1"_s, u"expires=2"_s)).status, 403);
    // One second more than the link's 60, without having to wait for it.
    client.call("POST", u"/control"_s, R"({"clock_offset_s":61})");
    QCOMPARE(client.call("GET", link).status, 403);
    client.call("DELETE", u"/control"_s);

    QCOMPARE(upload("1")["error"], u"too_many"_s);
    // A refusal in the function leaves no file behind, though a link for its id can still be made.
    QCOMPARE(client.call("GET", m_backend.database().value("SELECT file_url(?)", {id}).toString()).status, 404);
}

void FilesTest::partsBecomeOneFile()
{
    Client client(m_backend);
    server::Database &database = m_backend.database();
    QJsonArray parts;
    for (const char *bytes : {"uno ", "dos"}) {
        const QJsonValue id = database.value("SELECT new_id()");
        parts.append(id);
        const QString link = database.value("SELECT upload_url(?, 60)", {id}).toString();
        QCOMPARE(client.call("PUT", link, bytes).status, 200);
        // A link made for uploading must not work on the path for reading.
        QCOMPARE(client.call("PUT", QString(link).replace(u"/uploads/"_s, u"/files/"_s), bytes).status, 403);
    }
    const QJsonValue whole = database.value("SELECT new_id()");
    // "uno " has 4 bytes and "dos" 3; the order in parts decides the order of the content.
    QCOMPARE(database.value("SELECT join_files(?, ?, 'todo.txt')", {whole, parts}), QJsonValue(7));
    QCOMPARE(client.call("GET", database.value("SELECT file_url(?, 60)", {whole}).toString()).body, QByteArray("uno dos"));
    QVERIFY_THROWS_EXCEPTION(server::Refusal, database.value("SELECT join_files(?, ?, 'todo.txt')", {whole, parts}));
}

QTEST_GUILESS_MAIN(FilesTest)
#include "files_test.moc"
