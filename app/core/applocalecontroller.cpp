/*
 * Keeps the program's language and brings the default locale, the translators and the layout
 * direction in line with it. The constructor applies the stored code and setAppLanguage() a new
 * one, both through apply(), whose signal makes the QML engine translate open texts again.
 */
#include "applocalecontroller.h"

#include "preferences.h"
#include "shared.h"

#include <QGuiApplication>
#include <QLibraryInfo>

static const char key[] = "pref_locale";

static QString currentCode(const QString &code)
{
    static const QHash<QString, QString> deprecated{{"iw", "he"}, {"in", "id"}, {"ji", "yi"}, {"jw", "jv"}, {"mo", "ro"}};
    // Region and script are dropped: "pt-BR" and "pt_BR" both become "pt".
    const QString language = code.section(QRegularExpression("[-_]"), 0, 0).toLower();
    return deprecated.value(language, language);
}

AppLocaleController::AppLocaleController()
{
    const QString kept = currentCode(preferences().get<QString>(key));
    // This accepts more than setAppLanguage() does: a stored "ar", "ru" or "zh" remains the
    // language, though apply() loads Spanish texts for it.
    apply(QStringList{"es", "en", "pt", "ar", "ru", "zh"}.contains(kept) ? kept : "es");
}

AppLocaleController *AppLocaleController::create(QQmlEngine *engine, QJSEngine *)
{
    auto &controller = shared<AppLocaleController>();
    connect(&controller, &AppLocaleController::changed, engine, &QQmlEngine::retranslate);
    return &controller;
}

void AppLocaleController::setAppLanguage(const QString &code)
{
    const QString language = currentCode(code);
    apply(language == "en" || language == "pt" ? language : "es");
    preferences().set(key, m_language);
}

void AppLocaleController::apply(const QString &code)
{
    // m_language is empty at first, so the constructor's call goes through.
    if (code == m_language)
        return;
    m_language = code;
    const QString texts = code == "en" || code == "pt" ? code : "es";
    QLocale::setDefault(localeOf(texts));
    // Loading tells every receiver that the language has changed.
    for (QTranslator *translator : {&m_texts, &m_qtTexts})
        QCoreApplication::removeTranslator(translator);
    if (m_qtTexts.load("qtbase_" + texts, QLibraryInfo::path(QLibraryInfo::TranslationsPath)))
        QCoreApplication::installTranslator(&m_qtTexts);
    // Qt searches the translator installed last first, so the program's texts go before Qt's own.
    if (m_texts.load(":/texts/" + texts))
        QCoreApplication::installTranslator(&m_texts);
    QGuiApplication::setLayoutDirection(code == "ar" ? Qt::RightToLeft : Qt::LeftToRight);
    Q_EMIT changed();
}

QLocale numberLocale()
{
    // Without this, a caller that comes before the controller exists would get the system's
    // locale.
    shared<AppLocaleController>(); // sets it
    return QLocale();
}

QLocale localeOf(const QString &language)
{
    // Spain leaves four digits ungrouped, which Latin America doesn't.
    return language == "en" ? QLocale(QLocale::English, QLocale::UnitedKingdom) : QLocale(language == "es" ? "es_AR" : language);
}

QString currentLanguageEsOrEn()
{
    return shared<AppLocaleController>().language() == "es" ? "es" : "en";
}

#include "moc_applocalecontroller.cpp"
