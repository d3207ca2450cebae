/*
 * Reads when products open and at which price, words that for display, and caches it by kind and
 * id. get() answers from a fresh entry or joins the waiting batch of its kind; read() sends that
 * batch and writes the entries, which the waiting get() calls then look up. forget() drops an
 * entry and signals it, so that listeners can ask again. clear() raises a counter that keeps
 * answers begun for an earlier user out of the entries.
 */
#include "releaseinfo.h"

#include "backendclient.h"
#include "clock.h"
#include "dates.h"
#include "fields.h"
#include "money.h"
#include "notificationsstore.h"
#include "refusedanswer.h"

#include <QCoroTimer>

constexpr int idsPerCall = 300;
constexpr int freshSeconds = 61;

static const RefusalTexts refusals{"ReleaseInfo",
    {
        {"not_pending", QT_TRANSLATE_NOOP("ReleaseInfo", "Ya está disponible.")},
        {"too_many", QT_TRANSLATE_NOOP("ReleaseInfo", "Tenés demasiados avisos pedidos.")},
    },
    QT_TRANSLATE_NOOP("ReleaseInfo", "No se pudo completar. Probá de nuevo.")};

QString ReleaseInfo::dayText() const
{
    return isPending() ? formatLongDate(accessFrom.toLocalTime()) : QString();
}

QString ReleaseInfo::shortDayText() const
{
    return isPending() ? formatShortDate(accessFrom) : QString();
}

QString ReleaseInfo::priceText() const
{
    return priceTextWith({});
}

QString ReleaseInfo::priceTextWith(const QString &note) const
{
    // A price of 0 reads "Gratis" and drops the note.
    const auto say = [&](double price) {
        if (price == 0)
            return QCoreApplication::translate("ReleaseInfo", "Gratis");
        return formatMoneyAmount(currency, price) + (note.isEmpty() ? QString() : " · " + note);
    };
    // canReserve() also guarantees that presalePrice is set, which the code below dereferences
    // unchecked.
    if (!canReserve())
        return showPrice && planPrice ? say(*planPrice) : QString();
    const QString presale = QCoreApplication::translate("ReleaseInfo", "Preventa: %1").arg(say(*presalePrice));
    // With 30 now and 48 later both are shown, and a note goes with the 30 only. With equal
    // prices, or no plan price, the presale stands alone.
    if (!planPrice || *planPrice == *presalePrice)
        return presale;
    return QCoreApplication::translate("ReleaseInfo", "%1 · Al lanzamiento: %2")
        .arg(presale, formatMoneyAmount(currency, *planPrice));
}

ReleaseInfo parseReleaseInfo(const QJsonObject &row)
{
    // A missing price has to stay apart from 0: zero means free, and as a plan price it rules out
    // reserving.
    const auto price = [&row](const char *column) {
        const QJsonValue value = row[QLatin1String(column)];
        return value.isDouble() ? std::optional(value.toDouble()) : std::nullopt;
    };
    ReleaseInfo info{.productId = required(row, "product_id"),
        .accessFrom = parseTimestamp(required(row, "access_from")),
        .presaleEnabled = row["presale_enabled"].toBool(),
        .presalePrice = price("presale_price"),
        .showPrice = row["show_price"].toBool(true),
        .planPrice = price("plan_price"),
        .watching = row["watching"].toBool()};
    if (const QString currency = textOf(row["currency"]); !currency.isEmpty())
        info.currency = currency;
    return info;
}

static QString keyOf(const QString &kind, const QString &productId)
{
    return kind + ':' + productId;
}

ReleaseInfoCache::ReleaseInfoCache()
{
    const auto forgetAll = [this] {
        // The keys are copied because forget() removes entries during the loop. They are split at
        // the first colon only, so an id may contain more of them.
        const QStringList known = m_entries.keys();
        for (const QString &key : known)
            forget(key.section(':', 0, 0), key.section(':', 1));
    };
    connect(&shared<Today>(), &Today::changed, this, forgetAll);
    whenNotified({"access_start_changed"}, this, forgetAll);
}

std::optional<ReleaseInfo> ReleaseInfoCache::peek(const QString &kind, const QString &productId) const
{
    // An entry read at 12:00:00 is still served at 12:01:00 and counts as unknown from 12:01:01
    // on.
    const auto entry = m_entries.constFind(keyOf(kind, productId));
    if (entry == m_entries.cend() || entry->readAt.secsTo(Clock::now()) >= freshSeconds)
        return std::nullopt;
    return entry->info;
}

void ReleaseInfoCache::forget(const QString &kind, const QString &productId)
{
    // Removed before the signal, as a listener may call get() right away and would find the old
    // entry.
    m_entries.remove(keyOf(kind, productId));
    Q_EMIT forgotten(kind, productId);
}

Task<ReleaseInfo> ReleaseInfoCache::getNewest(const QString &kind, const QString &productId)
{
    forget(kind, productId);
    return get(kind, productId);
}

Task<ReleaseInfo> ReleaseInfoCache::get(QString kind, QString productId)
{
    if (kind == "career")
        co_return {};
    if (const auto known = peek(kind, productId))
        co_return *known;
    std::shared_ptr<Batch> &waiting = m_batches[kind];
    if (!waiting) {
        // Stored before read() runs, which locks the weak pointer at once. The id can be added
        // afterwards, since read() pauses before it looks at the ids. Requests for a, b and a in
        // one turn thus make one call with two ids.
        waiting = std::make_shared<Batch>();
        waiting->reading = read(kind, waiting);
    }
    // Keeps the batch alive while waiting, after read() or clear() has taken it out of m_batches.
    const std::shared_ptr<Batch> batch = waiting;
    if (!batch->ids.contains(productId))
        batch->ids.append(productId);
    co_await batch->reading;
    co_return m_entries.value(keyOf(kind, productId)).info;
}

Task<> ReleaseInfoCache::read(QString kind, std::weak_ptr<Batch> waiting)
{
    const std::shared_ptr<Batch> batch = waiting.lock();
    const int user = m_user;
    // Gives way to the event loop once, so that other requests of this moment can join.
    co_await whileShown(QCoro::sleepFor(std::chrono::milliseconds(0)));
    // From here on new requests start a batch of their own. The comparison spares a newer batch
    // that was begun after clear().
    if (m_batches.value(kind) == batch)
        m_batches.remove(kind);
    QHash<QString, ReleaseInfo> found;
    // 650 ids go out as 300, 300 and 50, one call after the other.
    for (qsizetype first = 0; first < batch->ids.size(); first += idsPerCall) {
        const QJsonArray ids = QJsonArray::fromStringList(batch->ids.mid(first, idsPerCall));
        const QJsonValue rows = co_await whileShown(backend().call("release_info", {{"p_type", kind}, {"p_ids", ids}}));
        for (const QJsonValue &row : rows.toArray()) {
            const ReleaseInfo info = parseReleaseInfo(requireObject(row));
            found.insert(info.productId, info);
        }
    }
    if (user != m_user)
        co_return;
    // An id missing from the answer is stored with an empty info, which means open, so it isn't
    // asked for again at once. Nothing is stored until every call has succeeded.
    for (const QString &id : std::as_const(batch->ids))
        m_entries.insert(keyOf(kind, id), {Clock::now(), found.value(id)});
}

Task<ReleaseInfo> ReleaseInfoCache::watch(QString kind, QString productId, bool on)
{
    const int user = m_user;
    const QJsonObject answer = requireObject(
        co_await whileShown(backend().call("release_watch", {{"p_type", kind}, {"p_id", productId}, {"p_on", on}})));
    refusals.check(answer);
    Entry entry = m_entries.value(keyOf(kind, productId));
    entry.info.watching = answer["watching"].toBool();
    // Without a cached entry the info isn't pending and isn't stored, since it would pass for an
    // open product.
    if (user == m_user && entry.info.isPending())
        m_entries.insert(keyOf(kind, productId), {Clock::now(), entry.info});
    co_return entry.info;
}

void ReleaseInfoCache::clear()
{
    ++m_user;
    m_entries.clear();
    m_batches.clear();
}

#include "moc_releaseinfo.cpp"
