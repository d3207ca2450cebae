/*
 * Carries one month of video delivery from the backend's answer to QML. VideoDeliveryState keeps
 * the last VideoDeliveryUsage it read, and its getters derive their texts and numbers from that,
 * so they change together. Setting institutionId starts the first read, and load() repeats it.
 */
#pragma once

#include "screenstate.h"

#include <QDateTime>

/// How much video an institution's students were sent in a month.
struct VideoDeliveryUsage {
    // Its month and year are what count. Without a valid date in the answer it is today's in UTC.
    QDate month;
    qint64 usedBytes = 0;
    qint64 projectedBytes = 0; ///< by the end of the month, as it goes on now
    qint64 previousMonthBytes = 0;
    std::optional<int> includedGb; ///< nothing: as much as is wanted
    // Taken from the answer as it comes, not worked out from usedBytes and includedGb.
    std::optional<double> percent;
    // The labels "1", "2" and so on, one for each place in dailyGb. Both lists are empty when the
    // answer has no daily entries.
    QStringList days;
    QList<double> dailyGb;
    int daysElapsed = 0; ///< the others are still to come
    // Invalid when the answer names no measurement, which measuredText() then words differently.
    QDateTime measuredAt;

    std::optional<double> projectedPercent() const;
    bool operator==(const VideoDeliveryUsage &) const = default;
};

VideoDeliveryUsage parseVideoDeliveryUsage(const QJsonObject &answer);
/// "< 0,1 %", "9,9 %" or "11 %"
QString deliveryPercentText(double percent);

class VideoDeliveryState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId WRITE setInstitutionId REQUIRED)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QString monthName READ monthName NOTIFY changed)
    Q_PROPERTY(QString usedText READ usedText NOTIFY changed)
    Q_PROPERTY(QString includedText READ includedText NOTIFY changed)
    Q_PROPERTY(bool capped READ isCapped NOTIFY changed)
    Q_PROPERTY(double percent READ percent NOTIFY changed)
    Q_PROPERTY(QString projectionText READ projectionText NOTIFY changed)
    Q_PROPERTY(QString previousText READ previousText NOTIFY changed)
    Q_PROPERTY(QString warning READ warning NOTIFY changed)
    Q_PROPERTY(QString measuredText READ measuredText NOTIFY changed)
    Q_PROPERTY(QStringList days READ days NOTIFY changed)
    Q_PROPERTY(QList<double> daily READ daily NOTIFY changed)
    Q_PROPERTY(int daysElapsed READ daysElapsed NOTIFY changed)

public:
    VideoDeliveryState();

    Q_INVOKABLE void load();
    void setInstitutionId(const QString &id);

    const Reading &reading() const { return m_reading; }
    QString monthName() const;
    QString usedText() const;
    QString includedText() const;
    // Also false before the first answer, when m_usage is still empty.
    bool isCapped() const { return m_usage.includedGb.has_value(); }
    double percent() const { return m_usage.percent.value_or(0); }
    QString projectionText() const;
    QString previousText() const;
    QString warning() const;
    QString measuredText() const;
    const QStringList &days() const { return m_usage.days; }
    const QList<double> &daily() const { return m_usage.dailyGb; }
    int daysElapsed() const { return m_usage.daysElapsed; }

private:
    QString planCode() const;

    QString m_institutionId;
    // The plan code at the last load(). The store's changes are compared with it to tell whether
    // what is included may be different.
    QString m_planCode;
    VideoDeliveryUsage m_usage;
    Reading m_reading;
};
