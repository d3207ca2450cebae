#pragma once

#include "rows.h"
#include "screenstate.h"

#include <QDateTime>

/// How much video the students of an institution were sent this month.
struct DeliveredVideo {
    Q_GADGET
    QML_VALUE_TYPE(deliveredVideo)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString planCode MEMBER planCode)
    Q_PROPERTY(QString usedText READ usedText)
    Q_PROPERTY(QString includedText READ includedText)
    Q_PROPERTY(double percent READ percent)
    Q_PROPERTY(QString percentText READ percentText)
    Q_PROPERTY(QString projectionText READ projectionText)
    Q_PROPERTY(QString costText READ costText)

public:
    QString id;
    QString name;
    QString planCode; ///< empty without a plan
    std::optional<int> includedGb; ///< nothing: as much as is wanted
    qint64 usedBytes = 0;
    qint64 projectedBytes = 0; ///< by the end of the month, as it goes on now

    QString usedText() const;
    QString includedText() const;
    /// Of what is included; 0 where nothing is.
    double percent() const;
    QString percentText() const;
    QString projectionText() const;
    QString costText() const;
    bool operator==(const DeliveredVideo &) const = default;
};

/// What counts the deliveries of one zone.
struct DeliveryMeter {
    Q_GADGET
    QML_VALUE_TYPE(deliveryMeter)
    Q_PROPERTY(QString zone MEMBER zone)
    Q_PROPERTY(QDateTime countedUntil MEMBER countedUntil)
    Q_PROPERTY(QDateTime lastRun MEMBER lastRun)
    Q_PROPERTY(QString error MEMBER error)

public:
    QString zone;
    QDateTime countedUntil;
    QDateTime lastRun;
    QString error; ///< of the last run, as the service put it

    bool operator==(const DeliveryMeter &) const = default;
};

struct VideoDeliveryReport {
    QDate month;
    QList<DeliveredVideo> institutions; ///< who was sent most stands first
    qint64 unattributedBytes = 0;
    qint64 totalBytes = 0;
    qint64 projectedBytes = 0;
    QList<DeliveryMeter> meters;
};

VideoDeliveryReport parseVideoDeliveryReport(const QJsonObject &answer, const QDateTime &now);

class VideoDeliveryReportState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QAbstractItemModel *institutions READ institutions CONSTANT)
    Q_PROPERTY(bool empty READ isEmpty NOTIFY changed)
    Q_PROPERTY(QList<DeliveryMeter> meters READ meters NOTIFY changed)
    Q_PROPERTY(QString monthText READ monthText NOTIFY changed)
    Q_PROPERTY(QString totalText READ totalText NOTIFY changed)
    Q_PROPERTY(QString projectionText READ projectionText NOTIFY changed)
    Q_PROPERTY(QString costText READ costText NOTIFY changed)
    Q_PROPERTY(QString unattributedText READ unattributedText NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)

public:
    VideoDeliveryReportState() { load(); }

    Q_INVOKABLE void load();

    QAbstractItemModel *institutions() { return &m_institutions; }
    bool isEmpty() const { return m_institutions.all().isEmpty(); }
    const QList<DeliveryMeter> &meters() const { return m_report.meters; }
    QString monthText() const;
    QString totalText() const;
    QString projectionText() const;
    QString costText() const;
    QString unattributedText() const;
    const Reading &reading() const { return m_reading; }

private:
    VideoDeliveryReport m_report;
    Rows<DeliveredVideo> m_institutions;
    Reading m_reading;
};
