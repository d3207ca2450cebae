#pragma once

#include "task.h"

#include <QDateTime>
#include <QNetworkAccessManager>
#include <QNetworkReply>
#include <chrono>
#include <functional>
#include <optional>
#include <stop_token>

/// Follows a transfer, and can end it: then it fails with a Refusal, "aborted".
struct Transfer {
    std::function<void(qint64 done, qint64 total)> progress;
    std::stop_token stop;
    std::chrono::milliseconds longestSilence{30'000}; ///< without a byte either way; unless the request has a time-out
    qint64 largest = std::numeric_limits<qint64>::max(); ///< more than that ends it
};

struct HttpAnswer {
    int status = 0;
    QByteArray body;
    QList<QNetworkReply::RawHeaderPair> headers;

    QByteArray header(QByteArrayView name) const;
};

/// A form with at most one file, read from the disk while it is sent or given as data.
struct HttpForm {
    struct File {
        QString field;
        QString name;
        QString contentType;
        QString path;
        QByteArray data; ///< sent when there is no path
    };

    QList<std::pair<QString, QString>> fields;
    std::optional<File> file;
};

/// Sends every HTTP request of the program: only to hosts that are allowed, only over valid certificates.
/// Any status is an answer. A refused host, a lost connection or a time-out is a BackendError, what is wrong with a file here
/// is a Refusal.
class HttpClient : public QObject {
    Q_OBJECT

public:
    Task<HttpAnswer> get(const QNetworkRequest &request, const Transfer &transfer = {});
    Task<HttpAnswer> send(
        const QByteArray &method, const QNetworkRequest &request, const QByteArray &body = {}, const Transfer &transfer = {});
    Task<HttpAnswer> sendForm(const QNetworkRequest &request, const HttpForm &form, const Transfer &transfer = {});
    /// Sends `length` bytes of a file from `offset` on; -1 is the rest of it.
    Task<HttpAnswer> sendFile(const QByteArray &method, const QNetworkRequest &request, const QString &path, qint64 offset = 0,
        qint64 length = -1, const Transfer &transfer = {});
    /// Writes the answer to a file, replacing it. Only status 200 counts; after a failure there is no file.
    Task<> download(QNetworkRequest request, QString path, Transfer transfer = {});

    /// Of the program's window: who moves after a rest will click, and then the new connection is there.
    bool eventFilter(QObject *window, QEvent *event) override;

private:
    using Network = std::unique_ptr<QNetworkAccessManager>;

    bool hasRested() const;
    Network makeNetwork();
    QNetworkAccessManager &networkFor(const QNetworkRequest &request);
    /// One of its own: Qt opens six connections to a host, and nothing else would go through while that many files do.
    QNetworkAccessManager &networkForFile(const QNetworkRequest &request);

    Network m_network;
    std::vector<Network> m_left; ///< for nothing new, but whose requests may still run
    QDateTime m_lastRequest;
};
