#pragma once

#include <QObject>
#include <QStringList>
#include <optional>

/// A link to a product of the store, from a web page, a message or the search field. Whether there is such a product
/// only the backend knows.
struct StoreLink {
    QString kind; ///< "i" or "s"
    QString productType; ///< course, program or bundle
    QString reference;

    bool operator==(const StoreLink &) const = default;
};

/// Reads tavello://open/<kind>/<type>/<id>, and the same path of the product's web site.
std::optional<StoreLink> parseStoreLink(const QString &text);

/// Keeps the newest store link until the home screen has time for it.
class PendingStoreLink : public QObject {
    Q_OBJECT

public:
    void put(const StoreLink &link);
    std::optional<StoreLink> take() { return std::exchange(m_link, {}); }

Q_SIGNALS:
    void arrived();

private:
    std::optional<StoreLink> m_link;
};

/// Hands a text on as pending link. False when it is no store link.
bool queueStoreLink(const QString &text);

/// Hands on the first store link of the program's arguments.
void queueLaunchLink(const QStringList &arguments);

/// The invitation that a link among the program's arguments brings in its query: tavello://...?token=...
QString launchToken(const QStringList &arguments);
