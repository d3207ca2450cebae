#pragma once

#include "lookup.h"

#include <QQmlEngine>
#include <QUrl>

/// Tells whether this version may go on working, offers a newer one and installs it.
class UpdateGate : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(State state MEMBER m_state NOTIFY changed)
    Q_PROPERTY(QString installedVersion MEMBER m_installedVersion CONSTANT)
    Q_PROPERTY(QString newVersion READ newVersion NOTIFY changed)
    Q_PROPERTY(bool downloading MEMBER m_downloading NOTIFY changed)
    /// From 0 to 1, and -1 while nobody knows.
    Q_PROPERTY(double progress MEMBER m_progress NOTIFY changed)
    Q_PROPERTY(QString errorText MEMBER m_errorText NOTIFY changed)

public:
    enum State { UpToDate, Available, Required, PutOff };
    Q_ENUM(State)

    State state() const { return m_state; }
    bool downloading() const { return m_downloading; }
    const QString &errorText() const { return m_errorText; }

    struct Release {
        QString version;
        QString minimumVersion; ///< older ones may not go on working
        QUrl downloadUrl;
        QByteArray sha256;
    };
    /// Says whether an installer carries the valid signature of a publisher.
    using SignatureCheck = std::function<bool(const QString &installer, const QString &publisher)>;

    static UpdateGate *create(QQmlEngine *, QJSEngine *);

    QString newVersion() const { return m_release.version; }
    void setSignatureCheck(const SignatureCheck &check) { m_isSignedBy = check; }

    /// Looks for a newer version. Without an answer everything stays as it is.
    Q_INVOKABLE void check() { m_lookUp.run(); }
    Q_INVOKABLE void update();
    Q_INVOKABLE void later();

private:
    friend UpdateGate &shared<UpdateGate>();
    UpdateGate();

    void offer(const Release &newest);
    Task<> install();
    Task<bool> download(QString installer);

    LookUp m_lookUp;
    State m_state = UpToDate;
    QString m_installedVersion;
    Release m_release;
    bool m_downloading = false;
    double m_progress = -1;
    QString m_errorText;
    SignatureCheck m_isSignedBy;
};

/// What a release means for the installed version. Versions compare number by number.
UpdateGate::State updateState(const QString &installed, const UpdateGate::Release &release);
