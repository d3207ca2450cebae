/*
 * Shows an instructor's storage quota and lets the operator set one of their own or go back to the
 * default. Quotas are kept in bytes and typed in gigabytes, and the two conversions fit together
 * so that an untouched text means the same bytes. Both reading and writing go through ask(), which
 * requires the operator first. save() and returnToDefault() meet in set(), where no bytes mean the
 * default.
 */
#include "instructorquota.h"

#include "backendclient.h"
#include "fields.h"
#include "formrow.h"
#include "numbers.h"
#include "operatorguard.h"

#include <QLocale>
#include <cmath>

constexpr double giga = 1024. * 1024 * 1024;
constexpr double mostBytes = 1LL << 53; // beyond that JSON's numbers are no longer exact

StorageQuota parseStorageQuota(const QJsonObject &answer)
{
    // A missing or non-numeric field becomes 0. The negotiated quota is therefore tested for being
    // a number first, so that null means none and not 0 bytes.
    const auto bytes = [&answer](const char *key) { return qint64(answer[QLatin1String(key)].toDouble()); };
    return {
        .bytes = bytes("quota_bytes"),
        .negotiated = answer["override_bytes"].isDouble() ? std::optional(bytes("override_bytes")) : std::nullopt,
        .source = answer["source"].toString("initial"),
        .usedBytes = bytes("used_bytes"),
        .videoBytes = bytes("video_bytes"),
        .defaultBytes = bytes("default_bytes"),
        .hasPublished = answer["has_published"].toBool(),
    };
}

std::optional<qint64> parseGigabytes(const QString &text)
{
    // Text that is no number counts as 0 and fails the range below, like anything that rounds to
    // less than one byte. "1.5" gives 1610612736.
    const double bytes = std::round(parseNumber(text).value_or(0) * giga);
    return bytes >= 1 && bytes <= mostBytes ? std::optional(qint64(bytes)) : std::nullopt;
}

QString gigabytesText(qint64 bytes)
{
    QString text;
    // The empty text parses to nothing, so there is at least one round. For 1610612736 bytes, "2"
    // reads back as too much and "1.5" fits. Ten decimals are enough, as one byte is about
    // 0.0000000009 GB.
    for (int decimals = 0; decimals <= 10 && parseGigabytes(text) != bytes; ++decimals)
        text = QString::number(bytes / giga, 'f', decimals);
    return text.replace('.', QLocale().decimalPoint());
}

static Task<StorageQuota> ask(QString procedure, QJsonObject parameters)
{
    co_await requireOperator();
    co_return parseStorageQuota(requireObject(co_await backend().call(procedure, parameters)));
}

void InstructorQuotaState::show(const StorageQuota &quota)
{
    m_quota = quota;
    // storedText() is worked out from m_quota, which has to be replaced first.
    m_text = storedText();
    m_refused = false;
}

void InstructorQuotaState::reload()
{
    read(m_reading, ask("master_instructor_storage", {{"p_instructor", m_instructorId}}),
        [this](const StorageQuota &quota) { show(quota); });
}

void InstructorQuotaState::write(const QString &text)
{
    m_text = text;
    m_refused = false;
    Q_EMIT changed();
}

bool InstructorQuotaState::isTooSmall() const
{
    const auto bytes = parseGigabytes(m_text);
    // Text that can't be read isn't too small, nor is exactly what is in use. save() doesn't ask
    // for this.
    return bytes && *bytes < m_quota.usedBytes;
}

void InstructorQuotaState::save()
{
    const auto bytes = parseGigabytes(m_text);
    // An empty text is no mistake: it goes on to set() without bytes and brings back the default.
    m_refused = !bytes && !m_text.trimmed().isEmpty();
    Q_EMIT changed();
    if (!m_refused)
        set(bytes);
}

void InstructorQuotaState::returnToDefault()
{
    set({});
}

void InstructorQuotaState::set(std::optional<qint64> bytes)
{
    act(m_saving, [this, bytes]() -> Task<> {
        static const FieldNames names{
            "InstructorQuotaDialog", {{"quota", QT_TRANSLATE_NOOP("InstructorQuotaDialog", "Cuota en GB")}}};
        // Taken before m_quota is read afresh; afterwards both sides of the comparison would be
        // the same. m_text isn't touched until show(), so what was typed survives a failure in
        // between.
        const QString shown = storedText();
        m_quota = co_await whileShown(ask("master_instructor_storage", {{"p_instructor", m_instructorId}}));
        FormRow::requireUnchanged(
            {{"quota", shown}}, {{"quota", storedText()}}, {{"quota", bytes ? gigabytesText(*bytes) : QString()}}, names);
        show(co_await whileShown(ask("master_set_instructor_storage_quota",
            {{"p_instructor", m_instructorId}, {"p_bytes", bytes ? QJsonValue(*bytes) : QJsonValue()}})));
    });
}

#include "moc_instructorquota.cpp"
