#pragma once

#include <QQmlWebChannel>
#include <QQuickWebEngineProfile>
#include <QtQml>

/// What one web page may load, and from where. It keeps nothing on the disk and takes its memory along when it goes.
class PageProfile : public QQuickWebEngineProfile {
    Q_OBJECT
    QML_ELEMENT
    /// The document, under a content policy of its own.
    Q_PROPERTY(QString html READ html WRITE setHtml NOTIFY htmlChanged)
    /// Others whose scripts the page needs, such as "https://challenges.example".
    Q_PROPERTY(QStringList scriptHosts MEMBER m_scriptHosts NOTIFY htmlChanged)
    Q_PROPERTY(QString bridgeScript READ bridgeScript CONSTANT)

public:
    explicit PageProfile(QObject *parent = nullptr);
    ~PageProfile() override;

    QString html() const { return withPolicy(m_html); }
    void setHtml(const QString &html);

    /// Gives the page `window.chrome.webview`.
    static QString bridgeScript();
    /// For a link that leads away from the page.
    Q_INVOKABLE void openOutside(const QUrl &link) const;

Q_SIGNALS:
    void htmlChanged();

private:
    QString withPolicy(const QString &html) const;

    QString m_html;
    QStringList m_scriptHosts;
};

/// What a page and the program speak through. Here because the channel's own QML module is one more thing to install.
class PageChannel : public QQmlWebChannel {
    Q_OBJECT
    QML_ELEMENT
};
