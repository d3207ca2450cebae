/*
 * Fills the store's views from the shared catalogue. The catalogue's changes arrive in show(),
 * which renews the lists only for a new edition and starts fetching the first pictures once; what
 * the person types or chooses goes through setQuery() and setKind(), which renew only the found
 * products. Kind, place and query are kept in HomeShell as one text, so that the next instance can
 * start where this one was.
 */
#include "storescreen.h"

#include "backendclient.h"
#include "clock.h"
#include "homeshell.h"
#include "ownaccess.h"

#include <QCoroTimer>

using namespace std::chrono_literals;

StoreScreenState::StoreScreenState()
{
    connect(&m_catalogue, &FlowOwner::changed, this, &StoreScreenState::show);
    const QString before = shared<HomeShell>().remembered("store");
    if (m_catalogue.instructorName().isEmpty()) {
        // Takes apart what remember() put together: "course 120 piano inicial" gives the kind
        // "course", the place 120 and the query "piano inicial". The query comes last because it
        // may hold spaces itself.
        m_kind = before.section(' ', 0, 0);
        m_place = before.section(' ', 1, 1).toDouble();
        m_query = before.section(' ', 2);
    }
    m_picturesReady = m_catalogue.reading().loaded; // what has arrived waits for nothing
    if (!m_catalogue.reading().busy)
        m_catalogue.reload();
    shared<OwnAccess>().reload();
    show();
}

void StoreScreenState::remember()
{
    if (!m_user.isHere())
        return;
    shared<HomeShell>().remember("store", QString("%1 %2 %3").arg(m_kind).arg(m_place).arg(m_query));
}

void StoreScreenState::setPlace(double place)
{
    m_place = place;
    remember();
}

void StoreScreenState::setQuery(const QString &query)
{
    m_query = query;
    // A new search starts at the top. setPlace() also remembers the query, so m_query has to be
    // set before.
    setPlace(0);
    showFound();
    // The flag stays set until the field is blank again, so typing on without a match doesn't
    // reload the catalogue with each letter.
    if (m_query.trimmed().isEmpty())
        m_lookedAgain = false;
    else if (m_found.all().isEmpty() && !std::exchange(m_lookedAgain, true) && !m_catalogue.reading().busy)
        m_catalogue.reload(); // it may have been published since the store was opened
    Q_EMIT changed();
}

void StoreScreenState::setKind(const QString &kind)
{
    m_kind = kind;
    setPlace(0);
    showFound();
    Q_EMIT changed();
}

bool StoreScreenState::isFrontPage() const
{
    return m_kind.isEmpty() && m_query.trimmed().isEmpty() && m_catalogue.instructorName().isEmpty();
}

Reading StoreScreenState::reading() const
{
    Reading reading = m_kind.isEmpty() ? m_catalogue.reading() : m_catalogue.readingOf(m_kind);
    // The front page passes for still loading until its pictures are ready; the other views don't
    // wait for them.
    if (isFrontPage() && reading.loaded && !m_picturesReady) {
        reading.loaded = false;
        reading.busy = true;
    }
    return reading;
}

void StoreScreenState::show()
{
    // A change without a new edition, such as a reading that begins, leaves the lists alone.
    if (m_edition != m_catalogue.edition()) {
        m_edition = m_catalogue.edition();
        showShelves();
        showFound();
    }
    if (m_catalogue.reading().loaded && !std::exchange(m_fetchingPictures, true))
        runDetached(fetchPictures());
    Q_EMIT changed();
}

void StoreScreenState::showShelves()
{
    m_careers.set(m_catalogue.products("career"));
    m_bundles.set(m_catalogue.products("bundle"));
    m_programs.set(m_catalogue.products("program"));
    m_courses.set(m_catalogue.products("course"));

    QList<StoreProduct> dearest = m_careers.all() + m_programs.all() + m_courses.all();
    // The sort is stable, so at equal prices careers come before programs and programs before
    // courses. Bundles are not among them.
    std::ranges::stable_sort(dearest, std::greater(), &StoreProduct::price);
    m_featured.set(dearest.mid(0, 5));
}

void StoreScreenState::showFound()
{
    // On the front page neither branch runs and m_found keeps its last content, which that page
    // doesn't show.
    if (!m_catalogue.instructorName().isEmpty())
        m_found.set(m_catalogue.matching(m_query, m_catalogue.productsOfInstructor()));
    else if (!isFrontPage())
        m_found.set(m_catalogue.search(m_query, m_kind));
}

Task<> StoreScreenState::fetchPictures()
{
    QStringList addresses;
    if (!m_featured.all().isEmpty())
        addresses = {m_featured.all()[0].thumbnailUrl, m_featured.all()[0].titleLogoUrl};
    const QList<StoreProduct> first = (m_careers.all() + m_bundles.all() + m_programs.all() + m_courses.all()).mid(0, 8);
    for (const StoreProduct &product : first)
        addresses.append(product.posterUrl);
    addresses.removeAll({});
    addresses.removeDuplicates();
    for (const QString &address : std::as_const(addresses))
        m_pictures.append(shared<Pictures>().at(address));

    const auto isLoading = [](const std::shared_ptr<Picture> &picture) { return picture->status == Picture::Loading; };
    const auto end = Clock::steady() + 3s;
    // Looks again every 30 ms, for 3 seconds at most. Only pictures still loading hold it up, so a
    // failed one doesn't, and after the time is over the page appears without the rest.
    while (std::ranges::any_of(m_pictures, isLoading) && Clock::steady() < end)
        co_await whileShown(QCoro::sleepFor(30ms));
    m_picturesReady = true;
    Q_EMIT changed();
}

#include "moc_storescreen.cpp"
