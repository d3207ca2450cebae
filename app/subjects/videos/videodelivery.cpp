/*
 * Reads how much video an institution delivered in a month and words it for the screen. load()
 * asks the backend through loadUsage, parseVideoDeliveryUsage turns the answer into one
 * VideoDeliveryUsage, and the text getters format what m_usage holds. Another institution empties
 * m_usage before it reads, while a changed plan code reads again with the old figures in place.
 */
#include "videodelivery.h"

#include "applocalecontroller.h"
#include "backendclient.h"
#include "clock.h"
#include "dates.h"
#include "fields.h"
#include "institutioncontextstore.h"
#include "money.h"

#include <cmath>

std::optional<double> VideoDeliveryUsage::projectedPercent() const
{
    // Gigabytes are decimal here: 150e9 bytes projected with 100 included give 150. Without a cap,
    // or with one of 0, there is no percentage and no division by zero.
    return includedGb.value_or(0) > 0 ? std::optional(projectedBytes / (*includedGb * 1e9) * 100) : std::nullopt;
}

VideoDeliveryUsage parseVideoDeliveryUsage(const QJsonObject &answer)
{
    const auto number = [](const QJsonValue &value) { return value.toVariant().toDouble(); }; // some come as texts
    // A key that is absent reads as undefined, not as null. Both have to leave the optionals
    // empty, or an unlimited plan would look like one with 0 GB.
    const auto known = [](const QJsonValue &value) { return !value.isNull() && !value.isUndefined(); };
    VideoDeliveryUsage usage{
        .month = QDate::fromString(textOf(answer["month"]).left(10), Qt::ISODate),
        .usedBytes = qint64(number(answer["used_bytes"])),
        .projectedBytes = qint64(number(answer["projected_bytes"])),
        .previousMonthBytes = qint64(number(answer["previous_month_bytes"])),
        .measuredAt = parseTimestamp(answer["meter_last_run"]),
    };
    // This has to come before daysInMonth() is used below, which gives 0 for an invalid date.
    if (!usage.month.isValid())
        usage.month = Clock::now().toUTC().date();
    if (known(answer["included_gb"]))
        usage.includedGb = int(number(answer["included_gb"]));
    if (known(answer["pct"]))
        usage.percent = number(answer["pct"]);
    // A day that has begun counts whole, so 3.2 becomes 4. Without the value the whole month
    // counts as elapsed.
    usage.daysElapsed =
        known(answer["days_elapsed"]) ? int(std::ceil(number(answer["days_elapsed"]))) : usage.month.daysInMonth();
    const QJsonArray daily = answer["daily"].toArray();
    // With no daily entries both lists stay empty. Otherwise each day of the month gets a place,
    // and those without an entry stay at 0.
    if (!daily.isEmpty())
        usage.dailyGb.fill(0, usage.month.daysInMonth());
    for (qsizetype day = 1; day <= usage.dailyGb.size(); ++day)
        usage.days.append(QString::number(day));
    for (const QJsonValue &day : daily) {
        const QDate date = QDate::fromString(textOf(day["day"]).left(10), Qt::ISODate);
        // Day 1 goes to index 0. A day past the month's length is passed over, which keeps the
        // index in range, and a repeated day keeps its last value.
        if (date.isValid() && date.day() <= usage.dailyGb.size())
            usage.dailyGb[date.day() - 1] = number(day["bytes"]) / 1e9;
    }
    return usage;
}

QString deliveryPercentText(double percent)
{
    if (percent > 0 && percent < 0.1)
        return "< " + VideoDeliveryState::tr("%1 %").arg(formatOneDecimal(0.1));
    // From 10 on the number is rounded to a whole one: 10.6 becomes 11, while 9.4 keeps its
    // decimal.
    return VideoDeliveryState::tr("%1 %").arg(percent >= 10 ? formatWhole(std::lround(percent)) : formatOneDecimal(percent));
}

static Task<VideoDeliveryUsage> loadUsage(QString institutionId)
{
    const QJsonObject answer = requireObject(co_await backend().call("org_video_delivery_usage", {{"p_org", institutionId}}));
    // This goes first because the check below takes every error, and would report a lack of
    // permission as a failed read.
    if (answer["error"] == "not_authorized")
        throw Refusal([] { return VideoDeliveryState::tr("No tenés permiso para ver el consumo de esta institución."); });
    if (answer.contains("error"))
        throw BackendError(
            BackendError::Kind::State, textOf(answer["error"]), VideoDeliveryState::tr("No se pudo leer el consumo."));
    co_return parseVideoDeliveryUsage(answer);
}

VideoDeliveryState::VideoDeliveryState()
{
    // What is included comes with the plan.
    connect(&shared<InstitutionContextStore>(), &InstitutionContextStore::changed, this, [this] {
        // The store's signal doesn't say what changed. Comparing with the code noted by the last
        // load() keeps other changes from reading again.
        if (const QString plan = planCode(); plan != m_planCode)
            load();
    });
}

QString VideoDeliveryState::planCode() const
{
    return shared<InstitutionContextStore>().find(m_institutionId).planCode;
}

void VideoDeliveryState::setInstitutionId(const QString &id)
{
    // The exchange stores the new id and hands back the former one, so setting the same id again
    // reads nothing.
    if (std::exchange(m_institutionId, id) == id)
        return;
    m_reading.forget();
    // Empty usage makes percent() 0 and uncapped, so no warning about the former institution stays
    // up while the new one is read.
    m_usage = {};
    load();
}

void VideoDeliveryState::load()
{
    m_planCode = planCode();
    if (!m_institutionId.isEmpty())
        read(m_reading, loadUsage(m_institutionId), [this](const VideoDeliveryUsage &usage) { m_usage = usage; });
}

QString VideoDeliveryState::monthName() const
{
    // Before the first answer the month is invalid and its number would be 0, which no month has,
    // so January's name stands in.
    return QLocale(shared<AppLocaleController>().language())
        .standaloneMonthName(m_usage.month.isValid() ? m_usage.month.month() : 1);
}

QString VideoDeliveryState::usedText() const
{
    return formatStorageGigabytes(m_usage.usedBytes);
}

QString VideoDeliveryState::includedText() const
{
    return isCapped() ? tr("de %1 incluidos · %2").arg(formatStorageGb(*m_usage.includedGb), deliveryPercentText(percent()))
                      : tr("entregados este mes · sin tope");
}

QString VideoDeliveryState::projectionText() const
{
    const QString amount = formatStorageGigabytes(m_usage.projectedBytes);
    const std::optional<double> percent = m_usage.projectedPercent();
    return percent ? amount + " (" + deliveryPercentText(*percent) + ')' : amount;
}

QString VideoDeliveryState::previousText() const
{
    return formatStorageGigabytes(m_usage.previousMonthBytes);
}

QString VideoDeliveryState::warning() const
{
    // The gravest case comes first and hides the others: 85 % used with 120 % projected shows the
    // text for 80 %. The used share comes from the backend, the projected one is worked out here.
    if (percent() >= 100)
        return tr(
            "Tus alumnos ya usaron la entrega incluida en tu plan. El video sigue funcionando. Si pasa seguido, te conviene el plan siguiente.");
    if (percent() >= 80)
        return tr("Llevás más del 80 % de la entrega incluida este mes.");
    if (m_usage.projectedPercent().value_or(0) >= 100)
        return tr("Con el ritmo actual vas a pasar la entrega incluida antes de fin de mes.");
    return {};
}

QString VideoDeliveryState::measuredText() const
{
    return m_usage.measuredAt.isValid()
        ? tr("Actualizado el %1. Se cuenta el video entregado a tus alumnos; no cuenta la subida ni la vista previa.")
              .arg(formatLocalDateTime(m_usage.measuredAt))
        : tr("La medición empieza a registrarse en los próximos minutos.");
}

#include "moc_videodelivery.cpp"
