/*
 * Ends an action or a load: success clears the failure, a failure is kept as a function that makes
 * its text when asked, and forget() resets a load.
 */
#include "reading.h"

#include "applog.h"

#include <stdexcept>

void Action::succeed()
{
    busy = false;
    m_failure = {};
}

void Action::fail(const std::exception &error, const QObject *owner, Say say)
{
    busy = false;
    const auto *known = dynamic_cast<const BackendError *>(&error);
    m_refused = known && known->isRefusal();
    m_field.clear();
    if (const auto *refusal = dynamic_cast<const Refusal *>(&error)) {
        m_failure = refusal->text;
        m_field = refusal->field;
        return;
    }
    debugLog(owner->metaObject()->className(), error.what());
    // Copied into the function, since the exception is gone by the time the text is asked for.
    if (known)
        m_failure = [say, known = *known] { return say(known); };
    else
        m_failure = [say] { return say(std::runtime_error("unreadable")); };
}

void Reading::forget()
{
    // Carried across the reset: counting from 0 again could give an old load the newest number.
    const Newest next = m_newest + 1;
    *this = {};
    m_newest = next;
}

#include "moc_reading.cpp"
