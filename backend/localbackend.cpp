/*
 * Runs an HTTP server on the loopback address that answers sign-in, REST, procedure, function and
 * file calls from one database in this process. The constructor creates the tables, starts to
 * listen and only then loads data, since stored addresses hold the port. An ordinary request
 * enters at receive(), where m_control can step in and handlers added with serve() get their turn
 * before route() picks the answering part by path. Failures travel as Refusal exceptions and
 * become JSON in route() or callFunction(). The caller's claims are shared state in the database,
 * so they are set for a request and cleared after it.
 */
#include "localbackend.h"

#include <QDir>
#include <QMimeDatabase>

#include <algorithm>
#include <map>

using namespace Qt::StringLiterals;
using namespace server;

namespace {

// Sorted by name, so a script that builds on another one needs a name that sorts after it. A
// folder that doesn't exist gives an empty list.
QStringList sqlFiles(const QString &folder)
{
    QStringList files;
    for (const QFileInfo &file : QDir(folder).entryInfoList({u"*.sql"_s}, QDir::Files, QDir::Name))
        files.append(file.filePath());
    return files;
}

/// The name under which a call can be made to fail: `rpc/my_x`, `rest/profiles`, `auth/token`, `functions/y`.
QString callName(const QString &path)
{
    // The path starts with a slash, so its first part is empty and dropped. `/rest/v1/rpc/my_x`
    // leaves rest, v1, rpc, my_x and becomes `rpc/my_x`; `/auth/v1/token` becomes `auth/token`. A
    // path without v1 in second place, such as `/files/a`, only loses its slash.
    const QStringList parts = path.split(u'/').mid(1);
    if (parts.size() < 3 || parts[1] != "v1"_L1)
        return path.mid(1);
    return parts[2] == "rpc"_L1 ? parts.mid(2).join(u'/') : parts[0] + u'/' + parts.mid(2).join(u'/');
}

QString filesFolder(const LocalBackendOptions &options, const QTemporaryDir &temporary)
{
    // With a data file `x.db` the files go to `x.db.files` and last as long as it does; otherwise
    // they go to the temporary folder, which is removed together with the backend.
    return options.dataFile.isEmpty() ? temporary.path() : options.dataFile + u".files"_s;
}

HttpResponse refusedFunction(const Refusal &refusal)
{
    // P0001 is PostgreSQL's code for a plain RAISE EXCEPTION: its message becomes the error and
    // its details the message. With another code, the code itself is the error, so an unknown
    // function gives `NOT_FOUND` as error and the sentence as message.
    const bool isPlain = refusal.code == "P0001"_L1;
    QJsonObject body{{"error", isPlain ? refusal.message : refusal.code}};
    if (const QJsonValue message = isPlain ? refusal.details : refusal.message; !message.isNull())
        body["message"_L1] = message;
    // Added last, so a further field named error or message replaces the one set above.
    for (auto it = refusal.more.begin(); it != refusal.more.end(); ++it)
        body[it.key()] = it.value();
    return HttpResponse::json(body, refusal.status);
}

} // namespace

QString backendFolder()
{
    return QStringLiteral(LOCAL_BACKEND_FOLDER);
}

// The members are built in the order of their declaration in the class, not of this list, and that
// order matters: the database takes the clock, createTables() needs the database, and the parts
// after m_isNew find the tables in place. The server comes after the parts that answer and is
// destroyed before them.
LocalBackend::LocalBackend(const Options &options)
    : m_demoFolder(options.folder + u"/demo"_s), m_hosted(options.folder + u"/hosted"_s, options.hostedOnly),
      m_database(options.dataFile, m_clock), m_isNew(createTables(options)), m_hooks(m_database, options.folder + u"/hooks"_s),
      m_procedures(m_database, options.folder + u"/procedures"_s), m_edgeFunctions(m_database, options.folder + u"/functions"_s),
      m_schema(m_hosted), m_mails(m_database), m_captcha(m_clock),
      m_auth(m_database, m_mails, m_hooks, options.needsCaptcha ? &m_captcha : nullptr),
      m_files(m_database, filesFolder(options, m_temporary), m_auth.key()),
      m_streams(m_database, m_files, options.folder + u"/demo/stream"_s),
      m_videoUploads(m_database, m_files, filesFolder(options, m_temporary) + u"/videos"_s),
      m_checkouts(m_database, m_files, m_hooks), m_drive(m_database, m_files, m_hooks, m_demoFolder + u"/files"_s),
      m_realtime(m_database, m_schema, m_auth, m_hosted), m_rest(m_database, m_schema), m_control(m_clock),
      m_server([this](const HttpRequest &request, const HttpServer::Answer &answer) { receive(request, answer); })
{
    QObject::connect(&m_server, &HttpServer::upgradeRequested, &m_realtime, &Realtime::take);
    // The port is known only from here on, and url() is built from it, so the addresses can't be
    // handed out any earlier.
    listen(options.port);
    m_files.setAddress(url());
    m_streams.setAddress(url());
    m_checkouts.setAddress(url());
    m_drive.setAddress(url());
    m_videoUploads.setAddress(url());
    addFunction(u"bunny-reconcile-instructor"_s, [this](const QJsonObject &) { return m_videoUploads.reconcile(); });
    // A data file that already had its tables isn't filled again, while the extra SQL files run at
    // every start.
    if (m_isNew && options.demoData)
        fillWithDemoData();
    for (const QString &file : options.sqlFiles)
        m_database.runScript(file);
    // Read after the scripts, which may have added tables or columns.
    m_schema.load(m_database);
    // Set after the scripts, so the rows they write don't go to publish().
    m_database.onCommitted([this](const QList<RowChange> &changes) { m_realtime.publish(changes); });
}

void LocalBackend::receive(const HttpRequest &request, const HttpServer::Answer &answer)
{
    // Answered outside m_control.pass(), so that a failure arranged for other calls can't hit the
    // call that arranges them.
    if (request.path == "/control"_L1)
        return answer(route(request));
    m_control.pass(callName(request.path), request, answer, [this](const auto &request, const auto &answer) {
        // These handlers come before the paths in route() and can take their place. The added
        // slash lets `/shop` catch `/shop/1` but not `/shopping`. They give their own answer,
        // without the Date header set below.
        for (auto it = m_further.begin(); it != m_further.end(); ++it)
            if (request.path == it.key() || request.path.startsWith(it.key() + u'/'))
                return it.value()(request, answer);
        HttpResponse response = route(request);
        // The time comes from the clock that the database uses too, so the header agrees with it
        // when that clock differs from the computer's. The C locale gives the English day and
        // month names that HTTP demands.
        const QString time = QLocale::c().toString(m_clock.now(), u"ddd, dd MMM yyyy HH:mm:ss 'GMT'"_s);
        response.headers.append({"Date", time.toLatin1()});
        answer(response);
    });
}

bool LocalBackend::createTables(const Options &options)
{
    // Done before the check below, so that a data file with finished tables gets the functions as
    // well.
    for (const QString &file : sqlFiles(options.folder + u"/rules"_s))
        m_database.addSqlFunction(file);
    // The table row_rules serves as the mark that the schema scripts have run.
    if (!m_database.value("SELECT 1 FROM sqlite_schema WHERE name = 'row_rules'").isNull())
        return false;
    static QHash<QString, QByteArray> images; // a test program starts one backend for each of its tests
    // The first backend in memory runs the scripts and leaves an image under its folder; the next
    // one for that folder loads it and skips them. With a data file the pointer is null, so the
    // images are neither used nor filled.
    QByteArray *image = m_database.isOnDisk() ? nullptr : &images[options.folder];
    if (image && !image->isEmpty()) {
        m_database.load(*image);
        return true;
    }
    for (const QString &file : sqlFiles(options.folder + u"/schema"_s))
        m_database.runScript(file);
    if (image)
        *image = m_database.image();
    return true;
}

void LocalBackend::fillWithDemoData()
{
    struct Demo {
        QByteArray image;
        QString url;
        QList<Database::Values> files;
    };
    static std::map<QString, Demo> demos; // a test program starts one backend for each of its tests
    // A std::map leaves its entries in place when others are added, so this reference stays good
    // in import_demo_file, which outlives this method.
    Demo &demo = demos[m_demoFolder];
    const auto import = [this](const Database::Values &values) {
        m_files.import(values.value(0).toString(), u"%1/files/%2"_s.arg(m_demoFolder, values.value(1).toString()),
            values.value(2).toString());
    };
    // Both functions are registered before the scripts run, so that these can call them from SQL.
    m_database.addFunction("demo_url",
        [this](const Database::Values &values) -> QJsonValue { return u"%1/demo/%2"_s.arg(url(), values.value(0).toString()); });
    m_database.addFunction("import_demo_file", [&demo, import](const Database::Values &values) -> QJsonValue {
        import(values);
        // While there is no image yet, the arguments are kept for backends that load it later: the
        // image brings the rows, but each backend has to import the files into its own folder.
        if (demo.image.isEmpty())
            demo.files.append(values);
        return {};
    });
    if (!m_database.isOnDisk() && !demo.image.isEmpty()) {
        m_database.load(demo.image);
        // The image still holds the address of the backend that made it. If that one had port
        // 40001 and this one has 40002, the first address is exchanged for the second.
        m_database.changeAddresses(demo.url, url());
        std::ranges::for_each(demo.files, import);
        return;
    }
    for (const QString &file : sqlFiles(m_demoFolder))
        m_database.runScript(file);
    // The address is stored along with the image, because the exchange above needs to know what to
    // look for.
    if (!m_database.isOnDisk())
        std::tie(demo.image, demo.url) = std::pair(m_database.image(), url());
}

HttpResponse LocalBackend::demoFile(const HttpRequest &request, const QString &name) const
{
    const QString path = u"%1/files/%2"_s.arg(m_demoFolder, name);
    // A name with a folder in it differs from its own last part and is refused: `../a.sql` is
    // compared with `a.sql`.
    if (name != QFileInfo(name).fileName())
        throw Refusal{404, u"file_not_found"_s, u"File not found"_s};
    return Files::fileAnswer(request, path, QMimeDatabase().mimeTypeForFile(path).name().toUtf8());
}

void LocalBackend::listen(quint16 port)
{
    // Port 54321 leads to attempts from 54321 to 54370, so several backends can run side by side.
    // Port 0 leaves the choice to the system. If no attempt succeeds, the Refusal leaves the
    // constructor and there is no backend.
    constexpr int attempts = 50;
    for (int i = 0; i < attempts; ++i)
        if (m_server.listen(QHostAddress::LocalHost, port ? quint16(port + i) : 0))
            return;
    throw Refusal{500, u"no_port"_s, m_server.errorString()};
}

QString LocalBackend::url() const
{
    // Depends on the port that listen() found, so it must not be asked before.
    return u"http://127.0.0.1:%1"_s.arg(m_server.serverPort());
}

HttpResponse LocalBackend::route(const HttpRequest &request)
{
    const auto below = [&](const char *start) { return request.path.mid(qstrlen(start)); };
    // Runs on every way out, also after a Refusal, so that the claims of one caller don't last
    // into the next request.
    const auto signedOut = qScopeGuard([this] { m_database.setClaims({}); });
    try {
        if (request.path == "/control"_L1) {
            const HttpResponse answer = m_control.answer(request);
            // The sockets are closed only when the control call itself was accepted with 204.
            if (answer.status == 204 && request.json()["close_sockets"_L1].toBool())
                m_realtime.closeAll();
            return answer;
        }
        if (request.path == "/outbox"_L1 || request.path == "/outbox.json"_L1)
            return m_mails.answer(request);
        if (request.path.startsWith("/files/"_L1))
            return m_files.answer(request, below("/files/"));
        if (request.path == "/checkout"_L1)
            return m_checkouts.answer(request);
        if (request.path == "/drive"_L1)
            return m_drive.answer(request);
        if (Streams::isStream(request))
            return m_streams.answer(request);
        if (request.path.startsWith("/demo/"_L1))
            return demoFile(request, below("/demo/"));
        if (request.path.startsWith("/uploads/"_L1))
            return m_files.answer(request, below("/uploads/"));
        if (request.path == QLatin1String(VideoUploads::path))
            return m_videoUploads.answer(request);
        if (request.path == "/turnstile/v0/api.js"_L1)
            return m_captcha.script();
        if (request.path.startsWith("/auth/v1/"_L1)) {
            checkSignIn(request, below("/auth/v1/"));
            return m_auth.answer(request, below("/auth/v1/"));
        }
        if (request.path.startsWith("/functions/v1/"_L1))
            return callFunction(request, below("/functions/v1/"));
        if (request.path.startsWith("/rest/v1/"_L1)) {
            // Set before the two branches part, so that procedures and table queries both run with
            // the claims of the caller.
            m_database.setClaims(m_auth.caller(request));
            if (request.path.startsWith("/rest/v1/rpc/"_L1))
                return callProcedure(request, below("/rest/v1/rpc/"));
            return m_rest.answer(request, below("/rest/v1/"));
        }
        throw Refusal{404, u"not_found"_s, u"Not found"_s};
    } catch (const Refusal &refusal) {
        // Refusals below 500 are ordinary answers to the client and stay out of the log.
        if (refusal.status >= 500)
            qWarning("%s: %s", qUtf8Printable(request.path), qUtf8Printable(refusal.message));
        return HttpResponse::json(refusal.json(), refusal.status);
    }
}

void LocalBackend::checkSignIn(const HttpRequest &request, QString path)
{
    static const QRegularExpression id(u"[0-9a-f-]{36}"_s);
    // Ids in the path become `*`, so one name covers all users. The grant type stays in the name,
    // since it selects a different call: `token` with the password grant is looked up as
    // `auth/token?grant_type=password`. Other query keys count as arguments beside the body's
    // fields.
    path.replace(id, u"*"_s);
    QStringList arguments = request.json().keys();
    for (const auto &[key, value] : request.query) {
        if (key == "grant_type"_L1)
            path += u"?grant_type="_s + value;
        else
            arguments.append(key);
    }
    m_hosted.hasCall(u"auth/"_s + path, arguments);
}

HttpResponse LocalBackend::callProcedure(const HttpRequest &request, const QString &name)
{
    QJsonObject arguments = request.json();
    qint64 offset = 0;
    // Query parameters are arguments too and replace a body field of the same name.
    // `?offset=20&p_id=7` passes p_id as the text "7" and 20 as the offset. A negative or
    // unreadable offset becomes 0, and select is left out of the arguments.
    for (const auto &[key, value] : request.query) {
        if (key == "offset"_L1)
            offset = std::max(0ll, value.toLongLong());
        else if (key != "select"_L1)
            arguments[key] = value;
    }
    // A name or argument that hasCall() turns down gets the refusal for a missing procedure,
    // before anything runs.
    if (!m_hosted.hasCall(u"rpc/"_s + name, arguments.keys()))
        throw SqlCalls::missing(name, arguments);
    m_procedures.check(name, arguments);
    const QJsonValue answer = m_procedures.call(name, arguments, offset, Rest::mostRows);
    // PostgREST clients ask with this type for one object in place of an array, so the array is
    // taken apart and Rest::rows() forms the answer from its rows.
    if (answer.isArray() && request.header("accept").startsWith("application/vnd.pgrst.object")) {
        QByteArrayList rows;
        for (const QJsonValue &row : answer.toArray())
            rows.append(toJson(row));
        return Rest::rows(request, rows);
    }
    return HttpResponse::json(answer);
}

HttpResponse LocalBackend::callFunction(const HttpRequest &request, const QString &name)
{
    const Refusal unknownFunction{404, u"NOT_FOUND"_s, u"Requested function was not found"_s};
    // Declared outside the try block, so that the handler below can still see which files came in.
    QJsonObject body;
    try {
        m_database.setClaims(m_auth.caller(request));
        // Checked before the body is read, so that an upload to an unknown function isn't received
        // at all.
        if (!m_functions.contains(name) && !m_edgeFunctions.has(name))
            throw unknownFunction;
        body = request.header("content-type").startsWith("multipart/") ? m_files.receive(request) : request.json();
        if (!m_hosted.hasCall(u"functions/"_s + name, body.keys()))
            throw unknownFunction;
        // A function added in C++ wins over an SQL one of the same name.
        if (m_functions.contains(name))
            return m_functions[name](body);
        return HttpResponse::json(m_edgeFunctions.call(name, {{"body", body}}));
    } catch (const Refusal &refusal) {
        // m_files.receive() took the files in before the function ran, so a failed call has to
        // remove them again by their ids. If the failure came before the body was read, the body
        // is empty and nothing happens here.
        for (const QJsonValue &part : std::as_const(body))
            if (part.isObject() && request.header("content-type").startsWith("multipart/"))
                m_files.remove(part["id"_L1].toString());
        if (refusal.status >= 500)
            qWarning("%s: %s", qUtf8Printable(name), qUtf8Printable(refusal.message));
        return refusedFunction(refusal);
    }
}
