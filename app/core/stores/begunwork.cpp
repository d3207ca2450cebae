/*
 * Keeps unsent work as one JSON object for each user, held in m_work and written to the
 * preferences under a key with the user's id. at() and keep() call open() first, which loads the
 * object when another user has signed in; changes wait for a timer before write() stores them.
 */
#include "begunwork.h"

#include "backendclient.h"
#include "preferences.h"

#include <QJsonDocument>

using namespace std::chrono_literals;

static QString keptKey(const QString &userId)
{
    return "begun:" + userId;
}

BegunWork::BegunWork()
{
    preferences(); // which outlive this, that the last words can still be written
    m_writing.setSingleShot(true);
    m_writing.setInterval(2s);
    connect(&m_writing, &QTimer::timeout, this, &BegunWork::write);
}

/// False while nobody is signed in.
bool BegunWork::open()
{
    const QString userId = backend().currentUserId();
    if (!userId.isEmpty() && userId != m_userId) {
        // Still runs with the old m_userId, so the last changes of the user before go under that
        // user's key.
        write();
        m_userId = userId;
        m_work = QJsonDocument::fromJson(preferences().get<QString>(keptKey(m_userId)).toUtf8()).object();
    }
    return !m_userId.isEmpty();
}

QJsonObject BegunWork::at(const QString &place)
{
    return open() ? m_work.value(place).toObject() : QJsonObject();
}

void BegunWork::keep(const QString &place, const QJsonObject &work)
{
    if (!open() || at(place) == work)
        return;
    if (work.isEmpty())
        m_work.remove(place);
    else
        m_work[place] = work;
    // A running timer is not started again, or steady changes would put the writing off for as
    // long as they last.
    if (!m_writing.isActive())
        m_writing.start();
}

void BegunWork::write()
{
    m_writing.stop();
    if (m_userId.isEmpty())
        return;
    if (m_work.isEmpty())
        preferences().remove(keptKey(m_userId));
    else
        preferences().set(keptKey(m_userId), QString::fromUtf8(QJsonDocument(m_work).toJson(QJsonDocument::Compact)));
}

Task<> BegunWork::finishWriting()
{
    write();
    co_return;
}

QStringList BegunWork::unkeptNames() const
{
    return m_work.isEmpty() || preferences().areKept() ? QStringList() : QStringList{tr("Textos sin enviar")};
}

void BegunWork::clear()
{
    // Has to come before the id is cleared, since write() stores nothing without one.
    write();
    m_work = {};
    m_userId.clear();
}

#include "moc_begunwork.cpp"
