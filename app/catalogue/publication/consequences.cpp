#include "consequences.h"

#include "formrow.h"

QString questionText(const Consequences &said)
{
    QStringList paragraphs;
    for (const QJsonValue &text : said) {
        if (!text.toString().isEmpty())
            paragraphs.append(text.toString());
    }
    return paragraphs.join("\n\n");
}

void requireSaid(Consequences &said, const Consequences &now)
{
    if (now.unknown && !said.unknown)
        std::rethrow_exception(now.unknown);
    const Consequences before = std::exchange(said, now);
    QJsonObject seen, news;
    for (auto text = now.begin(); text != now.end(); ++text) {
        if (text.value().toString().isEmpty()) // it does less
            continue;
        seen[text.key()] = before[text.key()];
        news[text.key()] = text.value();
    }
    requireSeen(seen, news, {});
}
