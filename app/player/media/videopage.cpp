/*
 * Builds small HTML pages around one video. A banner has its addresses at hand and is shown at
 * once, while trailers and previews first ask a backend function for the address, both through
 * load, which ends with either a page or an error text.
 */
#include "videopage.h"

#include "applocalecontroller.h"
#include "backendclient.h"
#include "webpages.h"

static QString buildVideoPage(const QString &name, QJsonObject data)
{
    data["language"] = shared<AppLocaleController>().language();
    return buildPage("media/" + name + ".html", data);
}

void VideoPageState::showBanner(const QString &videoUrl, const QString &posterUrl)
{
    m_html = buildVideoPage("banner", {{"video", videoUrl}, {"poster", posterUrl}});
    Q_EMIT changed();
}

void VideoPageState::loadTrailer(const QString &courseId)
{
    runDetached(
        load("trailer", "course-trailer-url", {{"course_id", courseId}}, tr("El video de presentación no está disponible.")));
}

void VideoPageState::loadPreview(const QString &videoId)
{
    runDetached(load("preview", "bunny-preview-url", {{"video_id", videoId}}, tr("Vista previa no disponible.")));
}

// Takes its arguments by value, because it runs detached and goes on after the caller's own values
// are gone.
Task<> VideoPageState::load(QString page, QString function, QJsonObject body, QString fallback)
{
    // Cleared without a signal; the one at the end announces the outcome. A page from an earlier
    // load stays in place when this one fails.
    m_errorText.clear();
    try {
        const QJsonValue answer = co_await whileShown(backend().invoke(function, body));
        if (const QString url = answer["url"].toString(); url.isEmpty())
            m_errorText = fallback;
        else
            m_html = buildVideoPage(page,
                {{"url", url}, {"play", tr("Reproducir o pausar")}, {"mute", tr("Silenciar")}, {"volume", tr("Volumen")},
                    {"replay", tr("Volver a ver")}, {"sound_hint", tr("Está sin sonido. Hacé clic para activarlo.")}});
    } catch (const BackendError &error) {
        const QString said = textForPeople(error.body["message"].toString());
        // A lost connection has its own text. Otherwise the backend's message is shown if any of
        // it is fit for people, else the fallback.
        m_errorText = error.kind == BackendError::Kind::Connection ? tr("No se pudo cargar el video. Revisá tu conexión.")
            : said.isEmpty()                                       ? fallback
                                                                   : said;
    }
    Q_EMIT changed();
}

#include "moc_videopage.cpp"
