#include "typedvalue.h"

#include "clock.h"
#include "dates.h"

#include <QRegularExpression>

void TypedValue::type(const QString &text)
{
    m_typed = text;
    m_problem = None;
    Q_EMIT changed();
}

void TypedValue::finish()
{
    if (m_typed.isNull())
        return;
    const QString before = written();
    m_problem = m_typed.trimmed().isEmpty() && !m_optional ? Missing : take(m_typed);
    if (m_problem == None)
        m_typed = QString();
    Q_EMIT changed();
    if (written() != before)
        Q_EMIT edited();
}

void TypedValue::choose(const QString &text)
{
    type(text);
    finish();
}

void TypedValue::forgetTyped()
{
    m_typed = QString();
    m_problem = None;
    Q_EMIT changed();
}

void TypedDate::setDate(const QDate &date)
{
    if (std::exchange(m_date, date) != date)
        forgetTyped();
}

QString TypedDate::written() const
{
    return formatDateDayMonthYear(m_date.startOfDay());
}

QString TypedDate::example() const
{
    const QDate date = problem() == TooEarly ? m_minimum : problem() == TooLate ? m_maximum : Clock::now().date();
    return formatDateDayMonthYear(date.startOfDay());
}

TypedValue::Problem TypedDate::take(const QString &text)
{
    const QDate date = parseTypedDate(text, Clock::now().date());
    if (!date.isValid() && !text.trimmed().isEmpty())
        return Unreadable;
    if (date.isValid() && m_minimum.isValid() && date < m_minimum)
        return TooEarly;
    if (date.isValid() && m_maximum.isValid() && date > m_maximum)
        return TooLate;
    m_date = date;
    return None;
}

void TypedTime::setTime(const QTime &time)
{
    if (std::exchange(m_time, time) != time)
        forgetTyped();
}

TypedValue::Problem TypedTime::take(const QString &text)
{
    const QTime time = parseTypedTime(text);
    if (!time.isValid() && !text.trimmed().isEmpty())
        return Unreadable;
    m_time = time;
    return None;
}

QDate parseTypedDate(const QString &text, const QDate &today)
{
    static const QRegularExpression gap("[\\s/.,-]+");
    QStringList parts = text.split(gap, Qt::SkipEmptyParts);
    if (parts.size() == 1 && (parts[0].size() == 6 || parts[0].size() == 8))
        parts = {parts[0].left(2), parts[0].mid(2, 2), parts[0].mid(4)};
    if (parts.size() == 2)
        parts.append(QString::number(today.year()));
    if (parts.size() != 3)
        return {};
    if (parts[0].size() == 4)
        std::swap(parts[0], parts[2]);
    const int year = parts[2].toInt() + (parts[2].size() == 2 ? 2000 : 0);
    return year < 1000 ? QDate() : QDate(year, parts[1].toInt(), parts[0].toInt());
}

QTime parseTypedTime(const QString &text)
{
    static const QRegularExpression form("^\\s*(\\d{1,2})\\s*[:.h]?\\s*(\\d{2})?\\s*(h|hs)?\\s*$");
    const QRegularExpressionMatch match = form.match(text);
    return match.hasMatch() ? QTime(match.capturedView(1).toInt(), match.capturedView(2).toInt()) : QTime();
}

#include "moc_typedvalue.cpp"
