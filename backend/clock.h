#pragma once

#include <QDateTime>

namespace server {

/// The backend's time, which a test can move.
class Clock {
public:
    QDateTime now() const { return QDateTime::currentDateTimeUtc().addMSecs(qint64(m_offset * 1000)); }
    qint64 seconds() const { return now().toSecsSinceEpoch(); }
    QString after(qint64 seconds) const { return text(now().addSecs(seconds)); }
    void setOffset(double seconds) { m_offset = seconds; }

    /// The one form in which timestamps are stored, so that they compare as text.
    static QString text(const QDateTime &time)
    {
        return time.toUTC().toString(Qt::ISODateWithMs).chopped(1) + QLatin1String("+00:00");
    }

private:
    double m_offset = 0;
};

} // namespace server
