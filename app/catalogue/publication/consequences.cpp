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

void ConsideredState::consider(Task<Consequences> finding, std::function<void()> ask)
{
    read(m_considering, std::move(finding), [this, ask](const Consequences &found) {
        m_said = found;
        ask();
    });
}

Task<> ConsideredState::requireSaid(Task<Consequences> finding)
{
    const Consequences now = co_await whileShown(std::move(finding));
    if (now.failure && !m_said.failure)
        std::rethrow_exception(now.failure);
    const Consequences before = std::exchange(m_said, now);
    QJsonObject seen, news;
    for (auto text = now.begin(); text != now.end(); ++text) {
        if (text.value().toString().isEmpty()) // it does less
            continue;
        seen[text.key()] = before[text.key()];
        news[text.key()] = text.value();
    }
    requireSeen(seen, news, {});
}

#include "moc_consequences.cpp"
