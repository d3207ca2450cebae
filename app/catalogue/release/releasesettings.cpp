/*
 * Runs the form that sets when a product opens and how it is sold until then. Loading puts back
 * what was typed earlier, then merges the stored terms into it through show(), which also records
 * them in m_stored. Whether something is unsaved follows from comparing the form with m_stored.
 * Saving reads the stored terms once more, merges them the same way, and sends the result if it
 * still differs.
 */
#include "releasesettings.h"

#include "begunwork.h"
#include "clock.h"
#include "dates.h"
#include "fields.h"
#include "once.h"
#include "presale.h"
#include "snackbars.h"

// The hour is lost here, since the form works in whole local days. The price of a presale that is
// off is dropped, so it can't make two equal terms look different.
ReleaseTerms termsOf(const ReleaseInfo &info)
{
    if (!info.isPending())
        return {};
    return {info.accessFrom.toLocalTime().date(), info.presaleEnabled, info.presaleEnabled ? info.presalePrice : std::nullopt,
        info.showPrice};
}

QString storePreview(const ReleaseTerms &terms, const QString &currency)
{
    if (!terms.from.isValid())
        return {};
    const QString day = formatLongDate(terms.from.startOfDay());
    if (terms.presale) {
        return terms.presalePrice ? ReleaseSettingsState::tr("En el Store: \"Disponible el %1\" y \"Reservar ahora\" por %2.")
                                        .arg(day, formatMoneyAmount(currency, *terms.presalePrice))
                                  : ReleaseSettingsState::tr("En el Store: \"Disponible el %1\" y \"Reservar ahora\".").arg(day);
    }
    return (terms.showPrice
            ? ReleaseSettingsState::tr(
                  "En el Store: \"Disponible el %1\", con el precio del plan y \"Avisarme\". No se vende hasta esa fecha.")
            : ReleaseSettingsState::tr(
                  "En el Store: \"Disponible el %1\", sin precio y \"Avisarme\". No se vende hasta esa fecha."))
        .arg(day);
}

static QJsonObject valuesOf(const ReleaseTerms &terms)
{
    return {{"from", orNull(terms.from.toString(Qt::ISODate))}, {"presale", terms.presale},
        {"price", terms.presalePrice ? QJsonValue(*terms.presalePrice) : QJsonValue()}, {"show", terms.showPrice}};
}

ReleaseSettingsState::ReleaseSettingsState()
{
    connect(&shared<ReleaseInfoCache>(), &ReleaseInfoCache::forgotten, this, &ReleaseSettingsState::follow);
    connect(this, &FlowOwner::changed, this, &ReleaseSettingsState::keepTyped);
    connect(&shared<Today>(), &Today::changed, this, &ReleaseSettingsState::load); // the typed day may have begun
}

void ReleaseSettingsState::keepTyped()
{
    if (!m_reading.loaded || m_currency.isEmpty()) // its plan isn't known yet
        return;
    const QJsonObject form{{"later", m_later}, {"currency", m_currency}, {"from", m_from.toString(Qt::ISODate)},
        {"presale", m_presale}, {"price", m_presalePrice}, {"show", m_showPrice}, {"stored", m_row.toKeep()}};
    // An empty object replaces the kept form once nothing is unsaved; load() takes an empty one as
    // none.
    shared<BegunWork>().keep(formKey(), isUnsaved() ? form : QJsonObject());
}

void ReleaseSettingsState::setCurrency(const QString &currency)
{
    const QString before = std::exchange(m_currency, currency);
    if (before != currency && m_reading.loaded && !currency.isEmpty()) {
        fill(m_stored); // the price was in the other one
        load();
    }
    Q_EMIT changed();
}

// Tomorrow by the service's clock, in local days: today began at midnight, so choosing it would
// open the product at once. On 30 April it gives 1 May.
QDate ReleaseSettingsState::firstDay()
{
    return Clock::ofService().toLocalTime().date().addDays(1);
}

QDate ReleaseSettingsState::lastDay()
{
    // The end of the third year after this one: any day in 2025 gives 31 December 2028.
    return QDate(Clock::now().date().year() + 3, 12, 31);
}

// An open product has nothing to check. For a presale the price must be readable; what counts is
// that there is an amount, not how large it is.
bool ReleaseSettingsState::isValid() const
{
    return !m_later || (m_from.isValid() && (!m_presale || parseAmount(m_presalePrice)));
}

// With m_later off the defaults come back, whatever the other fields still hold, so leftovers
// there don't count as changes.
ReleaseTerms ReleaseSettingsState::typed() const
{
    if (!m_later)
        return {};
    return {m_from, m_presale, m_presale ? parseAmount(m_presalePrice) : std::nullopt, m_showPrice};
}

void ReleaseSettingsState::fill(const ReleaseTerms &terms)
{
    m_later = terms.from.isValid();
    m_from = terms.from;
    m_presale = terms.presale;
    m_presalePrice = terms.presalePrice ? typedAmount(*terms.presalePrice) : QString();
    m_showPrice = terms.showPrice;
}

// Takes over just the fields that the row reports as news and leaves the others as typed. typed()
// has to be read before a field is set, or it would no longer be what the person entered.
void ReleaseSettingsState::show(const ReleaseTerms &now)
{
    const QJsonObject news = m_row.take(valuesOf(now), valuesOf(typed()));
    m_stored = now;
    if (news.contains("from")) {
        m_later = now.from.isValid();
        m_from = now.from;
    }
    if (news.contains("presale"))
        m_presale = now.presale;
    if (news.contains("price"))
        m_presalePrice = now.presalePrice ? typedAmount(*now.presalePrice) : QString();
    if (news.contains("show"))
        m_showPrice = now.showPrice;
}

void ReleaseSettingsState::load()
{
    read(m_reading, shared<ReleaseInfoCache>().getNewest(m_kind, m_productId), [this](const ReleaseInfo &info) {
        const QJsonObject form = shared<BegunWork>().at(formKey());
        if (!form.isEmpty() && form["currency"] == m_currency) { // otherwise what was typed was meant in another one
            // The row first gets the values from when the form was kept, then the fields get what
            // was typed; show() below can then merge what is stored now against both.
            m_row.forget();
            m_row.take(form["stored"].toObject(), {});
            m_later = form["later"].toBool();
            m_from = QDate::fromString(form["from"].toString(), Qt::ISODate);
            if (m_from < firstDay())
                m_from = {}; // it would open at once
            m_presale = form["presale"].toBool();
            m_presalePrice = form["price"].toString();
            m_showPrice = form["show"].toBool();
        }
        show(termsOf(info));
    });
}

// Ignores the news while something is typed or being saved, so a reload can't get in between;
// write() ends with its own show().
void ReleaseSettingsState::follow(const QString &kind, const QString &productId)
{
    if (kind != m_kind || productId != m_productId || !m_reading.loaded || m_saving.busy || isUnsaved())
        return;
    read(m_reading, shared<ReleaseInfoCache>().get(kind, productId), [this](const ReleaseInfo &info) { show(termsOf(info)); });
}

void ReleaseSettingsState::cancel()
{
    fill(m_stored);
    m_saving.clearFailure();
    // This also reaches keepTyped(), which drops the kept form as nothing is unsaved any more.
    Q_EMIT changed();
}

void ReleaseSettingsState::save(bool mayOpen)
{
    if (!isValid())
        return;
    // Opening a product that still has a day needs a yes first: nothing is sent, and save(true) is
    // the call that goes through.
    if (!mayOpen && m_stored.from.isValid() && !m_later)
        return void(Q_EMIT opens());
    act(
        m_saving, [this] { return write(); },
        [](const std::exception &error) {
            return says(error, "org_suspended") ? tr("La institución tiene el servicio suspendido.") : errorUserText(error);
        });
}

Task<> ReleaseSettingsState::write()
{
    static const FieldNames names{"ReleaseSettings",
        {
            {"from", QT_TRANSLATE_NOOP("ReleaseSettings", "Acceso desde")},
            {"presale", QT_TRANSLATE_NOOP("ReleaseSettings", "Permitir compra anticipada")},
            {"price", QT_TRANSLATE_NOOP("ReleaseSettings", "Precio de prelanzamiento")},
            {"show", QT_TRANSLATE_NOOP("ReleaseSettings", "Mostrar el precio antes")},
        },
        [](const QString &column, const QJsonValue &value) {
            return column == "from" && value.isString()
                ? formatLongDate(QDate::fromString(value.toString(), Qt::ISODate).startOfDay())
                : QString();
        }};
    const auto stored = [this] { return shared<ReleaseInfoCache>().getNewest(m_kind, m_productId); };
    // Noted before show(), which may take the day away when it was removed elsewhere.
    const bool hadDay = typed().from.isValid();
    const ReleaseInfo info = co_await whileShown(stored());
    show(termsOf(info));
    if (hadDay && !typed().from.isValid())
        throw Refusal(
            [] { return tr("La fecha de acceso ya no está: la quitaron o ya pasó. Elegí otra si querés guardar esto."); });
    const bool isChanged = !m_row.toSave(valuesOf(typed()), names).isEmpty();
    const ReleaseTerms wanted = typed();
    int moved = 0;
    const auto isDone = [&]() -> Task<bool> { co_return termsOf(co_await whileShown(stored())) == wanted; };
    // With 08:00 stored for the same day, 08:00 is sent again; another day starts at its first
    // local moment.
    const auto send = [&]() -> Task<> {
        // The same day may have begun elsewhere: moving it by hours would move the students' access, and tell them.
        const QDateTime opens = wanted.from == termsOf(info).from ? info.accessFrom : wanted.from.startOfDay();
        moved = co_await whileShown(setRelease(m_kind,
            {.productId = m_productId,
                .accessFrom = opens,
                .presaleEnabled = wanted.presale,
                .presalePrice = wanted.presalePrice,
                .showPrice = wanted.showPrice,
                .currency = m_currency}));
    };
    // Both lambdas refer to locals of this coroutine, which stay alive because it awaits the call
    // here.
    if (isChanged)
        co_await decideOnce("release " + m_productId, send, isDone);
    // Makes what was saved the stored state, so the form no longer counts as unsaved.
    show(wanted);
    snackBars().show(moved < 1 ? tr("Guardado.") : tr("Guardado. Se corrió el acceso de %n alumnos y se les avisó.", "", moved),
        SnackBars::Success);
}

#include "moc_releasesettings.cpp"
