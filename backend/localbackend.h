#pragma once

#include "auth.h"
#include "control.h"
#include "files.h"
#include "realtime.h"
#include "rest.h"

#include <QTemporaryDir>

struct LocalBackendOptions {
    QString dataFile; ///< in memory when empty
    quint16 port = 0; ///< the first one to try; 0 takes any
    bool demoData = true;
    bool needsCaptcha = true;
    QStringList sqlFiles; ///< run after the demo data
    QString folder = QStringLiteral(LOCAL_BACKEND_FOLDER);
};

/// What the hosted service does for this client, in this process. Fails with a Refusal when an SQL file is wrong.
class LocalBackend {
public:
    using Options = LocalBackendOptions;

    explicit LocalBackend(const Options &options = {});

    QString url() const;
    backend::Database &database() { return m_database; }
    backend::Files &files() { return m_files; }

    /// Serves a further path and all below it.
    void serve(const QString &path, const backend::HttpServer::Handler &handler) { m_further[path] = handler; }
    /// An edge function that SQL can't say.
    using Function = std::function<backend::HttpResponse(const QJsonObject &body)>;
    void addFunction(const QString &name, const Function &function) { m_functions[name] = function; }

private:
    bool createTables(const Options &options); ///< false when the data file had them
    void fillWithDemoData();
    void listen(quint16 port);
    void receive(const backend::HttpRequest &request, const backend::HttpServer::Answer &answer);
    backend::HttpResponse route(const backend::HttpRequest &request);
    backend::HttpResponse demoFile(const backend::HttpRequest &request, const QString &name) const;
    backend::HttpResponse callProcedure(const backend::HttpRequest &request, const QString &name);
    backend::HttpResponse callFunction(const backend::HttpRequest &request, const QString &name);

    const QString m_demoFolder;
    backend::Clock m_clock;
    QTemporaryDir m_temporary;
    backend::Database m_database;
    const bool m_isNew;
    backend::SqlCalls m_hooks;
    backend::SqlCalls m_procedures;
    backend::SqlCalls m_edgeFunctions;
    backend::Schema m_schema;
    backend::Mails m_mails;
    backend::Auth m_auth;
    backend::Files m_files;
    backend::Realtime m_realtime;
    backend::Rest m_rest;
    backend::Control m_control;
    backend::HttpServer m_server;
    QHash<QString, backend::HttpServer::Handler> m_further;
    QHash<QString, Function> m_functions;
};
