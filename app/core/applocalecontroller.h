#pragma once

#include "shared.h"

#include <QLocale>
#include <QQmlEngine>
#include <QTranslator>

/// The language of the program. Made before the first screen, which then has its texts; open screens follow a change.
class AppLocaleController : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QString language READ language NOTIFY changed)
    Q_PROPERTY(QString languageDisplayName READ languageDisplayName NOTIFY changed)

public:
    static AppLocaleController *create(QQmlEngine *engine, QJSEngine *);

    /// Its code, such as "es".
    const QString &language() const { return m_language; }
    QString languageDisplayName() const;

    /// Changes to "es", "en" or "pt" (anything else becomes "es") and remembers it.
    Q_INVOKABLE void setAppLanguage(const QString &code);

Q_SIGNALS:
    void changed();

private:
    friend AppLocaleController &shared<AppLocaleController>();
    AppLocaleController();

    void apply(const QString &code);

    QString m_language;
    QTranslator m_texts;
    QTranslator m_qtTexts;
};

/// How dates and numbers are written in it. English is as in Britain: the day comes first in every language.
QLocale localeOf(const QString &language);

/// The language of legal texts, which exist in these two only.
QString currentLanguageEsOrEn();
