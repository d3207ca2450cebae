#include "csv.h"

#include <QRegularExpression>

static QString quoted(const QString &value)
{
    // A number or a phone may begin with a sign.
    static const QRegularExpression formula(
        R"(^[\s"]*([=@]|[+-].*[^\d\s().,/+-]))", QRegularExpression::DotMatchesEverythingOption);
    QStringList cells = value.split(';'); // as many spreadsheets take them, quoted or not
    for (QString &cell : cells) {
        if (formula.match(cell).hasMatch())
            cell.prepend('\'');
    }
    return '"' + cells.join(';').replace('"', "\"\"") + '"';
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
