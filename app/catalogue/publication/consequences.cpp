/*
 * Builds the question from the paragraphs in `m_said`, and checks it again before the act.
 * `consider` stores what was found and then asks; `requireSaid` compares a new finding with it.
 */
#include "consequences.h"

#include "formrow.h"

Task<> Consequences::find(QString name, Task<QString> paragraph, QString unknown)
{
    try {
        insert(name, co_await std::move(paragraph));
    } catch (const std::exception &) {
        failure = std::current_exception();
        insert(name, unknown);
    }
}

QString ConsideredState::question() const
{
    QStringList paragraphs;
    for (const QJsonValue &text : m_said)
        paragraphs.append(text.toString());
    paragraphs.removeAll({});
    return paragraphs.join("\n\n");
}

void ConsideredState::say(const Consequences &found)
{
    m_said = found;
    Q_EMIT changed();
}

void ConsideredState::consider(Task<Consequences> finding, std::function<void()> ask)
{
    read(m_considering, std::move(finding), [this, ask](const Consequences &found) {
        say(found);
        ask();
    });
}

Task<> ConsideredState::requireSaid(Task<Consequences> finding)
{
    const Consequences now = co_await whileShown(std::move(finding));
    // A failure that the question already told of doesn't stop the act; a new one does, before
    // `m_said` is touched.
    if (now.failure && !m_said.failure)
        std::rethrow_exception(now.failure);
    // Taken before `m_said` is replaced, because `question()` reads from it.
    const QString asked = question();
    m_said = now;
    ::requireSaid(asked, question());
}

#include "moc_consequences.cpp"
