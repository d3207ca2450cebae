#pragma once

#include <QHash>
#include <QSet>
#include <QStringList>

#include <functional>

namespace server {

/// What the hosted service is known to have (hosted/*.tsv) and what this client had to invent (hosted/ours.tsv): a table
/// `courses`, its column `courses.name`, calls such as `rpc/my_orders`, `functions/legal-copy` and `auth/token`, and
/// what can be followed, `realtime/courses`.
class HostedNames {
public:
    /// `hostedOnly` makes it answer as the hosted service, which has nothing of ours.
    HostedNames(const QString &folder, bool hostedOnly);

    /// False when the hosted service would not know it. What isn't listed at all is told.
    bool has(const QString &name);
    bool hasCall(const QString &name, const QStringList &arguments);
    /// Whether all columns (`*`) include this one. What a table of ours isn't listed with is told.
    bool showsColumn(const QString &table, const QString &column);

    std::function<void(const QString &text)> tell;

private:
    struct Entry {
        bool ours = false;
        QHash<QString, bool> parameters; ///< whether a call needs it, by name
    };

    bool isRefused(const Entry &entry) const { return entry.ours && m_hostedOnly; }
    bool isUnlisted(const QString &question);

    const bool m_hostedOnly;
    QHash<QString, Entry> m_entries;
    QSet<QString> m_told;
};

} // namespace server
