/*
 * Stands between a call and its handler and disturbs the calls that a list of faults picks out.
 * answer() adds faults and moves the clock, and pass() uses up the first fault that fits. Held
 * responses wait in m_held until a DELETE sends them.
 */
#include "control.h"

#include <QTimer>

using namespace Qt::StringLiterals;

namespace server {

HttpResponse Control::answer(const HttpRequest &request)
{
    if (request.method == "DELETE") {
        m_faults.clear();
        m_clock.setOffset(0);
        // The list is emptied first, so a response held anew during the sending doesn't change the
        // list being walked.
        for (const auto &send : std::exchange(m_held, {}))
            send();
        return {204};
    }
    // Only a call with this type can't come from a web page unasked.
    if (request.method != "POST" || !request.header("content-type").startsWith("application/json"))
        return {415};
    const QJsonObject body = request.json();
    if (body.contains("clock_offset_s"_L1))
        m_clock.setOffset(body["clock_offset_s"_L1].toDouble());
    if (body.contains("call"_L1))
        m_faults.append({body["call"_L1].toString(), body["times"_L1].toInteger(1), body});
    return {204};
}

void Control::pass(
    const QString &call, const HttpRequest &request, const HttpServer::Answer &answer, const HttpServer::Handler &handler)
{
    // The oldest fitting fault wins. One without "select" fits any request, since every text
    // contains the empty one, and one without "method" fits every method.
    const auto fault = std::find_if(m_faults.begin(), m_faults.end(), [&](const Fault &fault) {
        return (fault.call == "*"_L1 || fault.call == call) &&
            request.parameter(u"select"_s).contains(fault.what["select"_L1].toString()) &&
            fault.what["method"_L1].toString(QString::fromLatin1(request.method)) == QLatin1String(request.method);
    });
    if (fault == m_faults.end())
        return handler(request, answer);
    const QJsonObject what = fault->what;
    // The count drops after the match, so 2 disturbs two calls, and 0 still disturbs one.
    if (--fault->times <= 0)
        m_faults.erase(fault);
    // With "hold" and "lose" the handler does its work, and only the response is kept back or
    // replaced by status 0.
    if (what["hold"_L1].toBool())
        return handler(request, [=, this](const HttpResponse &response) { m_held.append([=] { answer(response); }); });
    if (what["lose"_L1].toBool())
        return handler(request, [=](const HttpResponse &) { answer({0}); });
    if (what.contains("cut"_L1)) {
        HttpRequest beginning = request;
        beginning.body.truncate(what["cut"_L1].toInteger());
        return handler(beginning, [=](const HttpResponse &) { answer({0}); });
    }
    // Runs after pass() has returned, so it captures copies of the request and of both functions.
    const auto act = [=] {
        if (what["drop"_L1].toBool())
            answer({0});
        else if (what["garbage"_L1].toBool())
            answer({200, "<html>\xff{", {{"Content-Type", "application/json"}}});
        else if (const QJsonObject fail = what["fail"_L1].toObject(); !fail.isEmpty())
            answer(HttpResponse::json(fail["body"_L1], fail["status"_L1].toInt(500)));
        else
            handler(request, answer);
    };
    // The timer is tied to m_whileThere, so nothing fires once this object is gone.
    QTimer::singleShot(what["delay_ms"_L1].toInt(), &m_whileThere, act);
}

} // namespace server
