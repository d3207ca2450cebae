#pragma once

#include "screenstate.h"

#include <QQmlEngine>

/// Something that a student takes at an institution, and can have a certificate of.
struct CertificateTarget {
    Q_GADGET
    QML_VALUE_TYPE(certificateTarget)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString kind MEMBER kind)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(bool given MEMBER given)
    Q_PROPERTY(bool unearned MEMBER unearned)

public:
    QString id;
    QString kind = "course"; ///< or program, career, bundle
    QString name;
    bool given = false;
    bool unearned = false; ///< the student hasn't done yet what the certificate asks for

    bool operator==(const CertificateTarget &) const = default;
};

/// Gives a student a certificate by hand: the institution's own, or another body's as a file or a link.
class GiveCertificateState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId REQUIRED)
    Q_PROPERTY(QString userId MEMBER m_userId REQUIRED)
    Q_PROPERTY(QList<CertificateTarget> targets MEMBER m_targets NOTIFY changed)
    /// There is something left to give a certificate of.
    Q_PROPERTY(bool canIssue READ canIssue NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action giving READ giving NOTIFY changed)
    /// Something was sent. Whoever shows certificates reads them anew, as the answer may have been lost.
    Q_PROPERTY(bool attempted MEMBER m_attempted NOTIFY changed)

    Q_PROPERTY(Way way MEMBER m_way WRITE setWay NOTIFY changed)
    Q_PROPERTY(CertificateTarget target MEMBER m_target NOTIFY changed)
    Q_PROPERTY(QString title MEMBER m_title NOTIFY changed)
    Q_PROPERTY(QString issuer MEMBER m_issuer NOTIFY changed)
    Q_PROPERTY(QString link MEMBER m_link NOTIFY changed)
    Q_PROPERTY(QString note MEMBER m_note NOTIFY changed)
    Q_PROPERTY(QString fileName READ fileName NOTIFY changed)

    Q_PROPERTY(QString targetProblem READ targetProblem NOTIFY changed)
    Q_PROPERTY(QString titleProblem READ titleProblem NOTIFY changed)
    Q_PROPERTY(QString issuerProblem READ issuerProblem NOTIFY changed)
    Q_PROPERTY(QString fileProblem READ fileProblem NOTIFY changed)
    Q_PROPERTY(QString linkProblem READ linkProblem NOTIFY changed)

public:
    enum Way { Own, File, Link };
    Q_ENUM(Way)

    Q_INVOKABLE void reload();
    Q_INVOKABLE void pickFile();
    Q_INVOKABLE void give();

    bool canIssue() const;
    const Reading &reading() const { return m_reading; }
    const Action &giving() const { return m_giving; }
    void setWay(Way way);
    QString fileName() const;
    QString targetProblem() const;
    QString titleProblem() const { return emptyProblem(m_title); }
    QString issuerProblem() const { return emptyProblem(m_issuer); }
    QString fileProblem() const;
    QString linkProblem() const;

Q_SIGNALS:
    void given();

private:
    QString emptyProblem(const QString &text) const;
    Task<> pick();
    Task<> send();
    Task<bool> wasGiven();

    QString m_institutionId;
    QString m_userId;
    QList<CertificateTarget> m_targets;
    Reading m_reading;
    Action m_giving;
    Way m_way = Own;
    CertificateTarget m_target;
    QString m_title;
    QString m_issuer;
    QString m_link = "https://";
    QString m_note;
    QString m_path;
    QString m_fileId; ///< of the chosen file, once it is stored
    bool m_isTooLarge = false;
    bool m_incomplete = false;
    bool m_attempted = false;
};
