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
    /// How numbers are written: `value.toLocaleString(Qt.locale(AppLocaleController.localeName), "f", 1)`.
    Q_PROPERTY(QString localeName READ localeName NOTIFY changed)

public:
    static AppLocaleController *create(QQmlEngine *engine, QJSEngine *);

    /// Its code, such as "es".
    const QString &language() const { return m_language; }
    QString localeName() const { return QLocale().name(); }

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

/// How the program writes numbers now.
QLocale numberLocale();
/// How dates and numbers are written in a language. English is as in Britain: the day comes first in every language.
QLocale localeOf(const QString &language);

/// The language of legal texts, which exist in these two only.
QString currentLanguageEsOrEn();
