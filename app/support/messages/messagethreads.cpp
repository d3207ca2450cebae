/*
 * Keeps the message threads in memory and gives each screen its own view of them. MessageThreads
 * holds the one shared list, which markRead, reply and write alter before they emit changed. Each
 * MessageThreadsState answers that signal by copying its institution's threads into its rows, and
 * selected() looks the open thread up there. Which side is reading or writing comes from
 * m_operatorView.
 */
#include "messagethreads.h"

#include "clock.h"
#include "config.h"

#include <QCoreApplication>
#include <QUuid>

namespace {
struct SampleInstitution {
    QString id;
    QString code;
    QString name;
};

const QList<SampleInstitution> &sampleInstitutions()
{
    // Built at the first call and kept, so the reference handed out stays valid.
    static const QList<SampleInstitution> institutions{
        {"inst_001", "UPV-001", "Universidad Pública del Valle"},
        {"inst_002", "CFS-001", "Centro de Formación Sarmiento"},
        {"inst_003", "ETD-001", "Escuela Técnica Digital"},
        {"inst_004", "AEJ-001", "Academia Ejecutiva Jacarandá"},
    };
    return institutions;
}

InboxThread threadWith(const QString &institutionId, const QString &subject)
{
    InboxThread thread{
        .id = QUuid::createUuid().toString(QUuid::WithoutBraces), .institutionId = institutionId, .subject = subject};
    // An id that isn't among the samples keeps this dash as its name and an empty code.
    thread.institutionName = "—";
    for (const SampleInstitution &institution : sampleInstitutions()) {
        if (institution.id == institutionId) {
            thread.institutionName = institution.name;
            thread.institutionCode = institution.code;
        }
    }
    return thread;
}

QString authorOf(bool fromOperator)
{
    return fromOperator ? MessageThreads::tr("Equipo Tavello") : MessageThreads::tr("Administración");
}

void say(InboxThread &thread, const QString &text, bool fromOperator)
{
    // A message is news for the other side only: one from the operator sets the institution's
    // flag. The writer's own flag stays as it was.
    thread.messages.append({fromOperator, authorOf(fromOperator), text, Clock::now()});
    (fromOperator ? thread.unreadByInstitution : thread.unreadByOperator) = true;
}
}

MessageThreads::MessageThreads()
{
    if (!isPossible())
        return;
    // All sample times hang from this one moment. The last messages are 26 hours, 5 days and 8
    // days old, so of() lists the threads in the order written here.
    const QDateTime now = Clock::now();
    const auto sample = [&](const char *institution, const char *subject, bool unreadByOperator, bool unreadByInstitution,
                            const QList<InboxMessage> &messages) {
        InboxThread thread = threadWith(institution, subject);
        thread.unreadByOperator = unreadByOperator;
        thread.unreadByInstitution = unreadByInstitution;
        thread.messages = messages;
        // Added without emitting changed, as nothing can be connected while the object is being
        // constructed.
        m_threads.append(thread);
    };
    sample("inst_001", "Renovación del plan anual", true, false,
        {{false, "Carla Benítez",
            "Hola, nuestro plan vence el mes que viene. ¿Podemos renovarlo con factura a nombre de la fundación?",
            now.addSecs(-26 * 3600)}});
    sample("inst_001", "Certificados con dos firmas", false, true,
        {{false, "Carla Benítez", "¿Se puede agregar la firma de la decana a la plantilla de los certificados?", now.addDays(-6)},
            {true, authorOf(true),
                "Sí: subí la plantilla con las dos firmas en Usuarios, Certificados. Las próximas emisiones ya la "
                "usan.",
                now.addDays(-5)}});
    sample("inst_002", "Alta de un segundo administrador", false, false,
        {{false, "Hernán Soria", "Necesitamos sumar a Julia Paz como administradora.", now.addDays(-9)},
            {true, authorOf(true), "Listo, ya puede entrar con su cuenta.", now.addDays(-8)}});
}

bool MessageThreads::isPossible() const
{
    return config().hasSamples();
}

QVariantList MessageThreads::institutions() const
{
    QVariantList choices;
    for (const SampleInstitution &institution : sampleInstitutions())
        choices.append(QVariantMap{{"text", institution.name}, {"value", institution.id}});
    return choices;
}

QList<InboxThread> MessageThreads::of(const QString &institutionId) const
{
    // Filtering and sorting work on a copy, so m_threads keeps the order in which threads were
    // added.
    QList<InboxThread> threads = m_threads;
    if (!institutionId.isEmpty())
        threads.removeIf([&](const InboxThread &thread) { return thread.institutionId != institutionId; });
    // Being stable, the sort leaves threads with the same last time in the order they were added.
    std::ranges::stable_sort(threads, std::greater(), &InboxThread::lastTime);
    return threads;
}

void MessageThreads::markRead(const QString &threadId, bool byOperator)
{
    for (InboxThread &thread : m_threads) {
        if (thread.id == threadId)
            (byOperator ? thread.unreadByOperator : thread.unreadByInstitution) = false;
    }
    // Emitted even when no thread has the id. MessageThreadsState::select relies on this signal to
    // announce its new selection.
    Q_EMIT changed();
}

void MessageThreads::reply(const QString &threadId, const QString &text, bool fromOperator)
{
    for (InboxThread &thread : m_threads) {
        if (thread.id == threadId)
            say(thread, text, fromOperator);
    }
    Q_EMIT changed();
}

QString MessageThreads::write(const QString &institutionId, const QString &subject, const QString &text, bool fromOperator)
{
    // Case doesn't matter in the subject: "alta de usuarios" joins "Alta de usuarios" of the same
    // institution instead of opening a second thread.
    auto thread = std::ranges::find_if(m_threads, [&](const InboxThread &some) {
        return some.institutionId == institutionId && some.subject.compare(subject, Qt::CaseInsensitive) == 0;
    });
    // The insertion may move the list's storage, so the iterator is taken from its result and the
    // old end isn't used again.
    if (thread == m_threads.end())
        thread = m_threads.insert(m_threads.end(), threadWith(institutionId, subject));
    say(*thread, text, fromOperator);
    // Copied before the signal goes out, because a listener that alters m_threads would leave the
    // iterator invalid.
    const QString id = thread->id;
    Q_EMIT changed();
    return id;
}

MessageThreadsState::MessageThreadsState()
{
    connect(&shared<MessageThreads>(), &MessageThreads::changed, this, &MessageThreadsState::refresh);
    refresh();
}

void MessageThreadsState::setInstitutionId(const QString &id)
{
    m_institutionId = id;
    // The selection stays as it was, but selected() finds it only if the thread belongs to the new
    // institution.
    refresh();
}

void MessageThreadsState::refresh()
{
    m_threads.set(shared<MessageThreads>().of(m_institutionId));
    Q_EMIT changed();
}

InboxThread MessageThreadsState::selected() const
{
    for (const InboxThread &thread : m_threads.all()) {
        if (thread.id == m_selected)
            return thread;
    }
    // With nothing selected, or a thread outside the rows, the result is an empty thread,
    // recognisable by its empty id.
    return {};
}

void MessageThreadsState::select(const QString &threadId)
{
    // Stored before markRead, whose signal leads to refresh() and so to this object's changed. The
    // other way round, QML would read the former selection.
    m_selected = threadId;
    shared<MessageThreads>().markRead(threadId, m_operatorView);
}

void MessageThreadsState::reply(const QString &text)
{
    // With nothing selected no id matches, and the text is added nowhere.
    shared<MessageThreads>().reply(m_selected, text.trimmed(), m_operatorView);
}

void MessageThreadsState::write(const QString &institutionId, const QString &subject, const QString &text)
{
    // The thread's id is known only once the message is in, so selecting comes second. It opens
    // the thread, new or joined, and marks it read for the writer's side.
    select(shared<MessageThreads>().write(institutionId, subject.trimmed(), text.trimmed(), m_operatorView));
}

#include "moc_messagethreads.cpp"
