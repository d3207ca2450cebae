#pragma once

#include "clock.h"
#include "httpserver.h"

namespace server {

/// Stands in for the captcha's vendor: its script takes everybody for a person, after a moment.
class Captcha {
public:
    explicit Captcha(const Clock &clock) : m_clock(clock) {}

    HttpResponse script();
    /// Whether a token was given out not long ago. It is good for one try.
    bool redeem(const QString &token);

private:
    const Clock &m_clock;
    QHash<QString, qint64> m_issued;
};

} // namespace server
