#pragma once

#include "refusal.h"

#include <QList>
#include <QString>

#include <memory>
#include <optional>

namespace server {

/// `name`, or a place inside a JSON column: `config->steps->>0`.
struct ColumnPath {
    QString column;
    QStringList keys;
    bool asText = false;
};

/// A comparison, or several joined with and/or.
struct Condition {
    enum Kind { Compare, And, Or } kind = And;
    bool negated = false;
    ColumnPath path;
    QString operation; ///< eq, neq, gt, gte, lt, lte, is, in, like, ilike
    QStringList values;
    QList<Condition> parts;
};

struct Ordering {
    ColumnPath path;
    bool descending = false;
    std::optional<bool> nullsFirst;
};

struct RestQuery;

/// One entry of a select list.
struct SelectedField {
    enum Kind { All, Plain, Embedded } kind = Plain;
    QString alias;
    ColumnPath path;
    QString cast;
    QString hint; ///< which foreign key, where several lead to the relation
    bool inner = false;
    std::shared_ptr<RestQuery> relation;

    QString name() const;
};

/// What a request on a table asks for; nothing in it is checked against the tables yet.
struct RestQuery {
    QString table;
    QList<SelectedField> fields;
    Condition where;
    QList<Ordering> order;
    std::optional<qint64> limit;
    qint64 offset = 0;

    static RestQuery parse(const QString &table, const QList<std::pair<QString, QString>> &parameters);
};

/// A realtime filter: `user_id=eq.5`.
Condition parseFilter(const QString &filter);

} // namespace server
