#pragma once

#include "screenstate.h"

#include <QJsonObject>
#include <optional>

/// How much room an instructor has for files and videos, and why.
struct StorageQuota {
    Q_GADGET
    QML_VALUE_TYPE(storageQuota)
    Q_PROPERTY(qint64 bytes MEMBER bytes)
    Q_PROPERTY(bool negotiated READ isNegotiated)
    Q_PROPERTY(QString source MEMBER source)
    Q_PROPERTY(qint64 usedBytes MEMBER usedBytes)
    Q_PROPERTY(qint64 videoBytes MEMBER videoBytes)
    Q_PROPERTY(qint64 defaultBytes MEMBER defaultBytes)
    Q_PROPERTY(bool hasPublished MEMBER hasPublished)

public:
    qint64 bytes = 0;
    std::optional<qint64> negotiated; ///< in place of the default
    QString source = "initial"; ///< override, published or initial
    qint64 usedBytes = 0;
    qint64 videoBytes = 0; ///< of the used ones
    qint64 defaultBytes = 0;
    bool hasPublished = false; ///< the default is larger then

    bool isNegotiated() const { return negotiated.has_value(); }
    bool operator==(const StorageQuota &) const = default;
};

StorageQuota parseStorageQuota(const QJsonObject &answer);

/// Typed gigabytes of 1024³ bytes, with a point or a comma before the decimals. Nothing when it is no number above 0.
std::optional<qint64> parseGigabytes(const QString &text);
/// The shortest text that parseGigabytes() reads as exactly these bytes.
QString gigabytesText(qint64 bytes);

/// The platform's operator gives an instructor a quota of their own, or the default one back.
class InstructorQuotaState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString instructorId MEMBER m_instructorId REQUIRED)
    Q_PROPERTY(StorageQuota quota READ quota NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)
    /// The negotiated gigabytes as they are being written; empty for the default quota.
    Q_PROPERTY(QString text READ text WRITE write NOTIFY changed)
    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)
    /// It was to be saved and is no quota.
    Q_PROPERTY(bool refused MEMBER m_refused NOTIFY changed)
    /// Less than what is in use.
    Q_PROPERTY(bool tooSmall READ isTooSmall NOTIFY changed)

public:
    Q_INVOKABLE void reload();
    Q_INVOKABLE void save();
    Q_INVOKABLE void returnToDefault();

    const StorageQuota &quota() const { return m_quota; }
    const Reading &reading() const { return m_reading; }
    const Action &saving() const { return m_saving; }
    const QString &text() const { return m_text; }
    void write(const QString &text);
    bool isUnsaved() const { return m_text != storedText(); }
    bool isTooSmall() const;

private:
    void set(std::optional<qint64> bytes);
    void show(const StorageQuota &quota);
    QString storedText() const { return m_quota.negotiated ? gigabytesText(*m_quota.negotiated) : QString(); }

    QString m_instructorId;
    StorageQuota m_quota;
    Reading m_reading;
    Action m_saving;
    QString m_text;
    bool m_refused = false;
};
