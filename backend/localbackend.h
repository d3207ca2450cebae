#pragma once

#include "auth.h"
#include "checkouts.h"
#include "control.h"
#include "drive.h"
#include "files.h"
#include "hostednames.h"
#include "realtime.h"
#include "rest.h"
#include "streams.h"
#include "videouploads.h"

#include <QTemporaryDir>

/// Where the SQL files stand.
QString backendFolder();

struct LocalBackendOptions {
    QString dataFile; ///< in memory when empty
    quint16 port = 0; ///< the first one to try; 0 takes any
    bool demoData = true;
    bool needsCaptcha = false;
    bool hostedOnly = false; ///< refuses what the hosted service isn't known to have
    QStringList sqlFiles; ///< run after the demo data
    QString folder = backendFolder();
};

/// What the hosted service does for this client, in this process. Fails with a Refusal when an SQL file is wrong.
class LocalBackend {
public:
    using Options = LocalBackendOptions;

    explicit LocalBackend(const Options &options = {});

    QString url() const;
    server::Database &database() { return m_database; }
    server::Files &files() { return m_files; }
    server::VideoUploads &videoUploads() { return m_videoUploads; }
    server::HostedNames &hosted() { return m_hosted; }
    const server::Control &control() const { return m_control; }
    const server::Realtime &realtime() const { return m_realtime; }

    /// Serves a further path and all below it.
    void serve(const QString &path, const server::HttpServer::Handler &handler) { m_further[path] = handler; }
    /// An edge function that SQL can't say.
    using Function = std::function<server::HttpResponse(const QJsonObject &body)>;
    void addFunction(const QString &name, const Function &function) { m_functions[name] = function; }

private:
    bool createTables(const Options &options); ///< false when the data file had them
    void fillWithDemoData();
    void listen(quint16 port);
    void receive(const server::HttpRequest &request, const server::HttpServer::Answer &answer);
    server::HttpResponse route(const server::HttpRequest &request);
    server::HttpResponse demoFile(const server::HttpRequest &request, const QString &name) const;
    void checkSignIn(const server::HttpRequest &request, QString path);
    server::HttpResponse callProcedure(const server::HttpRequest &request, const QString &name);
    server::HttpResponse callFunction(const server::HttpRequest &request, const QString &name);

    const QString m_demoFolder;
    server::HostedNames m_hosted;
    server::Clock m_clock;
    QTemporaryDir m_temporary;
    server::Database m_database;
    const bool m_isNew;
    server::SqlCalls m_hooks;
    server::SqlCalls m_procedures;
    server::SqlCalls m_edgeFunctions;
    server::Schema m_schema;
    server::Mails m_mails;
    server::Captcha m_captcha;
    server::Auth m_auth;
    server::Files m_files;
    server::Streams m_streams;
    server::VideoUploads m_videoUploads;
    server::Checkouts m_checkouts;
    server::Drive m_drive;
    server::Realtime m_realtime;
    server::Rest m_rest;
    server::Control m_control;
    server::HttpServer m_server;
    QHash<QString, server::HttpServer::Handler> m_further;
    QHash<QString, Function> m_functions;
};
