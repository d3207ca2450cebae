#include "csv.h"

#include <QRegularExpression>

static QString quoted(QString value)
{
    // A number or a phone may begin with a sign.
    static const QRegularExpression formula(R"(^\s*([=@]|[+-].*[^\d\s().,/+-]))", QRegularExpression::DotMatchesEverythingOption);
    if (formula.match(value).hasMatch())
        value.prepend('\'');
    return '"' + value.replace('"', "\"\"") + '"';
}

QByteArray csvText(const QStringList &columns, const QList<QStringList> &rows)
{
    QString text = columns.join(',') + '\n';
    for (const QStringList &row : rows) {
        QStringList values;
        for (const QString &value : row)
            values.append(quoted(value));
        text += values.join(',') + '\n';
    }
    return text.toUtf8();
}
