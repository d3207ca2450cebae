/*
 * Turns what a person types into a date, a time or a number. type() keeps the raw text and, unless
 * the field is patient, hands it to take(), which asks the subclass's read() for a value; finish()
 * does so again and only then makes the problem known. While m_typed holds something, that is the
 * text shown; otherwise the text is written from m_value. edited() reports a value changed by
 * typing, while setValue() sends changed() alone.
 */
#include "typedvalue.h"

#include "applocalecontroller.h"
#include "clock.h"
#include "dates.h"
#include "numbers.h"

#include <QRegularExpression>

void TypedValue::type(const QString &text)
{
    // Only the first letter saves m_before, so a half-typed text falls back to the value from
    // before the typing, not to one that an earlier letter made.
    if (!m_typed)
        m_before = m_value;
    m_typed = text;
    m_problem = None;
    if (!m_patient)
        take(text);
    Q_EMIT changed();
}

void TypedValue::finish()
{
    if (!m_typed)
        return;
    m_problem = take(*m_typed);
    // With a problem the text stays as typed, and m_before with it, so the person can go on
    // correcting.
    if (m_problem == None)
        m_typed.reset();
    Q_EMIT changed();
}

TypedValue::Problem TypedValue::take(const QString &text)
{
    // The read() methods write to value only on success, so with a problem m_before is what gets
    // stored.
    QVariant value = m_before;
    const Problem problem = text.trimmed().isEmpty() && !m_optional ? Missing : read(text.trimmed(), value);
    if (std::exchange(m_value, value) != value)
        Q_EMIT edited();
    return problem;
}

void TypedValue::choose(const QString &text)
{
    type(text);
    finish();
}

void TypedValue::setValue(const QVariant &value)
{
    // Handing back the value just typed must not wipe the text, so an equal value leaves m_typed
    // alone.
    if (std::exchange(m_value, value) == value)
        return;
    m_typed.reset();
    m_problem = None;
    Q_EMIT changed();
}

QString TypedDate::write(const QVariant &value) const
{
    return formatDateDayMonthYear(value.toDate().startOfDay());
}

QString TypedDate::example() const
{
    const QDate date = problem() == TooEarly ? m_minimum : problem() == TooLate ? m_maximum : Clock::now().date();
    return formatDateDayMonthYear(date.startOfDay());
}

TypedValue::Problem TypedDate::read(const QString &text, QVariant &value) const
{
    const QDate date = parseTypedDate(text, Clock::now().date());
    if (!date.isValid() && !text.isEmpty())
        return Unreadable;
    // A limit that isn't a valid date is no limit, and the limits themselves are allowed.
    if (date.isValid() && m_minimum.isValid() && date < m_minimum)
        return TooEarly;
    if (date.isValid() && m_maximum.isValid() && date > m_maximum)
        return TooLate;
    value = date;
    return None;
}

TypedValue::Problem TypedTime::read(const QString &text, QVariant &value) const
{
    const QTime time = parseTypedTime(text);
    if (!time.isValid() && !text.isEmpty())
        return Unreadable;
    value = time;
    return None;
}

void TypedNumber::setNumber(const QVariant &number)
{
    bool isNumber = false;
    const double value = number.toString().replace(',', '.').toDouble(&isNumber);
    setValue(isNumber ? QVariant(value) : QVariant());
}

QString TypedNumber::write(const QVariant &value) const
{
    const QString text = value.isValid() ? QString::number(value.toDouble(), 'f', QLocale::FloatingPointShortest) : QString();
    return m_decimals ? QString(text).replace('.', numberLocale().decimalPoint()) : text;
}

static std::optional<double> parseDecimal(QString text)
{
    // Takes "5,", ",5" and "-2.5", but not "1.234,5": there is no sign for thousands here.
    static const QRegularExpression form("^[-+]?(\\d+[.,]?\\d*|[.,]\\d+)$");
    return form.match(text).hasMatch() ? std::optional(text.replace(',', '.').toDouble()) : std::nullopt;
}

TypedValue::Problem TypedNumber::read(const QString &text, QVariant &value) const
{
    const std::optional<double> number = m_decimals ? parseDecimal(text) : parseNumber(text, 0);
    // A number out of bounds is Unreadable too. An empty text skips the test, and below it never
    // reaches *number.
    if (!text.isEmpty() && !(number && *number >= m_least && *number <= m_most))
        return Unreadable;
    value = text.isEmpty() ? QVariant() : QVariant(*number);
    return None;
}

QDate parseTypedDate(const QString &text, const QDate &today)
{
    static const QRegularExpression gap("[\\s/.,-]+");
    QStringList parts = text.split(gap, Qt::SkipEmptyParts);
    // "030427" becomes 03, 04 and 27; "03042027" becomes 03, 04 and 2027.
    if (parts.size() == 1 && (parts[0].size() == 6 || parts[0].size() == 8))
        parts = {parts[0].left(2), parts[0].mid(2, 2), parts[0].mid(4)};
    if (parts.size() == 2)
        parts.append(QString::number(today.year()));
    if (parts.size() != 3)
        return {};
    // A year written first changes places with the day: "2027-04-03" is read as 03, 04, 2027.
    if (parts[0].size() == 4)
        std::swap(parts[0], parts[2]);
    const int year = parts[2].toInt() + (parts[2].size() == 2 ? 2000 : 0);
    return year < 1000 ? QDate() : QDate(year, parts[1].toInt(), parts[0].toInt());
}

QTime parseTypedTime(const QString &text)
{
    static const QRegularExpression form("^\\s*(\\d{1,2})\\s*[:.h]?\\s*(\\d{2})?\\s*(h|hs)?\\s*$");
    const QRegularExpressionMatch match = form.match(text);
    // For "930" the hour first takes "93", but the lone "0" can't be minutes, so it gives back the
    // 3 and the time is 9:30. Missing minutes count as 0, and "25:00" fits the form but makes an
    // invalid QTime.
    return match.hasMatch() ? QTime(match.capturedView(1).toInt(), match.capturedView(2).toInt()) : QTime();
}

#include "moc_typedvalue.cpp"
