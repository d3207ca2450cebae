/*
 * Turns the backend's answer about a month's video deliveries into a report, and its amounts into
 * texts. load goes through loadVideoDeliveryReport, which turns down an answer with an error and
 * leaves the adding up, projecting and sorting to parseVideoDeliveryReport. The result is kept in
 * m_report, and its institutions also become the rows of the list. Amounts stay in bytes until a
 * text, a share or a cost is asked for.
 */
#include "videodeliveryreport.h"

#include "applocalecontroller.h"
#include "backendclient.h"
#include "clock.h"
#include "dates.h"
#include "fields.h"
#include "money.h"
#include "names.h"
#include "videodelivery.h"

#include <cmath>

// A decimal gigabyte, not 1024³ bytes. Costs and shares both count by it.
static const double bytesOfGb = 1e9;

// 250e9 bytes are 250 GB, and at 0.005 dollars each they cost 1.25.
static QString costOf(qint64 bytes)
{
    const double dollarsOfGb = 0.005;
    return formatMoneyAmount("USD", bytes / bytesOfGb * dollarsOfGb, true);
}

QString DeliveredVideo::usedText() const
{
    return formatStorageGigabytes(usedBytes);
}

QString DeliveredVideo::includedText() const
{
    // An included amount of 0 is still a limit and is shown as one; only a missing value means
    // that there is none.
    return includedGb ? formatStorageGb(*includedGb) : VideoDeliveryReportState::tr("Sin tope");
}

static double shareOf(qint64 bytes, const std::optional<int> &includedGb)
{
    // Already in per cent, and it can pass 100: 150 GB of 100 included give 150. A missing limit
    // and one of 0 both give 0, which also avoids dividing by zero.
    return includedGb.value_or(0) > 0 ? bytes / (*includedGb * bytesOfGb) * 100 : 0;
}

double DeliveredVideo::percent() const
{
    return shareOf(usedBytes, includedGb);
}

QString DeliveredVideo::percentText() const
{
    // Empty rather than 0 %, which would look as if nothing had been used.
    return includedGb.value_or(0) > 0 ? deliveryPercentText(percent()) : QString();
}

QString DeliveredVideo::projectionText() const
{
    const QString amount = formatStorageGigabytes(projectedBytes);
    return includedGb.value_or(0) > 0 ? QString("%1 (%2)").arg(amount, deliveryPercentText(shareOf(projectedBytes, includedGb)))
                                      : amount;
}

QString DeliveredVideo::costText() const
{
    return costOf(usedBytes);
}

VideoDeliveryReport parseVideoDeliveryReport(const QJsonObject &answer, const QDateTime &now)
{
    // A missing value becomes 0. Going through double is exact up to 2^53 bytes, about 9 million
    // GB.
    const auto bytes = [](const QJsonValue &value) { return qint64(value.toVariant().toDouble()); }; // some come as texts
    // The first ten characters are the date, even when a time follows, as in
    // "2025-03-01T00:00:00Z".
    VideoDeliveryReport report{
        .month = QDate::fromString(textOf(answer["month"]).left(10), Qt::ISODate),
        .unattributedBytes = bytes(answer["unattributed_bytes"]),
    };
    if (!report.month.isValid())
        report.month = now.toUTC().date();
    // The elapsed time is counted from the first of the month, whatever day the answer names.
    report.month.setDate(report.month.year(), report.month.month(), 1);

    // Before a day has gone by nobody can tell how the month will go on.
    const double elapsed = std::max(1.0, report.month.startOfDay(Qt::UTC).secsTo(now) / 86400.0);
    const double days = report.month.daysInMonth();
    // In a month of 30 days, 100 GB after 10 days become 100 * 30 / 10 = 300. Once the month is
    // over, elapsed exceeds days, and the lower bound of 1 keeps the projection from falling below
    // what was used.
    const auto projected = [&](qint64 used) { return qint64(std::llround(used * std::max(1.0, days / elapsed))); };

    report.totalBytes = report.unattributedBytes;
    for (const QJsonValue &row : answer["orgs"].toArray()) {
        if (!row.isObject())
            continue;
        // The id is the place among the rows as they arrived, so after sorting it says nothing
        // about the rank.
        DeliveredVideo video{
            .id = QString::number(report.institutions.size()),
            .name = shownName(textOf(row["name"])),
            .planCode = textOf(row["plan_code"]),
            .usedBytes = bytes(row["used_bytes"]),
        };
        // Without this check a missing limit would become 0 and no longer mean that there is none.
        if (const QJsonValue included = row["included_gb"]; !included.isNull() && !included.isUndefined())
            video.includedGb = included.toVariant().toInt();
        video.projectedBytes = projected(video.usedBytes);
        report.totalBytes += video.usedBytes;
        report.institutions.append(video);
    }
    // Institutions with equal amounts stay in the order of the answer.
    std::ranges::stable_sort(report.institutions, std::greater(), &DeliveredVideo::usedBytes);
    // Projected from the whole sum, so it also covers what belongs to no institution.
    report.projectedBytes = projected(report.totalBytes);
    for (const QJsonValue &row : answer["zones"].toArray()) {
        if (row.isObject()) {
            report.meters.append({textOf(row["pull_zone_id"]), parseTimestamp(row["processed_until"]),
                parseTimestamp(row["last_run_at"]), shownName(textOf(row["last_error"]))});
        }
    }
    return report;
}

static Task<VideoDeliveryReport> loadVideoDeliveryReport()
{
    const QJsonObject answer = requireObject(co_await backend().call("master_video_delivery"));
    // A refusal comes as an ordinary object. Parsed, it would look like a month without
    // deliveries.
    if (const QJsonValue error = answer["error"]; !error.isNull() && !error.isUndefined())
        throw Refusal([] { return VideoDeliveryReportState::tr("Solo un operador puede ver este resumen."); });
    co_return parseVideoDeliveryReport(answer, Clock::now());
}

void VideoDeliveryReportState::load()
{
    read(m_reading, loadVideoDeliveryReport(), [this](const VideoDeliveryReport &report) {
        m_report = report;
        m_institutions.set(report.institutions);
    });
}

QString VideoDeliveryReportState::monthText() const
{
    const QLocale locale(shared<AppLocaleController>().language());
    // Some languages have another form of the month's name when it stands without a day.
    return m_report.month.isValid()
        ? QString("%1 %2").arg(locale.standaloneMonthName(m_report.month.month())).arg(m_report.month.year())
        : QString();
}

QString VideoDeliveryReportState::totalText() const
{
    return formatStorageGigabytes(m_report.totalBytes);
}

QString VideoDeliveryReportState::projectionText() const
{
    return formatStorageGigabytes(m_report.projectedBytes);
}

QString VideoDeliveryReportState::costText() const
{
    return costOf(m_report.totalBytes);
}

// Already part of the total and its cost, so it must not be added to them again.
QString VideoDeliveryReportState::unattributedText() const
{
    return formatStorageGigabytes(m_report.unattributedBytes);
}

#include "moc_videodeliveryreport.cpp"
