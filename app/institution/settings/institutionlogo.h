#pragma once

#include "pictures.h"

#include <QQmlEngine>

/// One of an institution's two logos, and the ways to change it.
class InstitutionLogoState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId MEMBER m_institutionId NOTIFY changed REQUIRED)
    /// light or dark
    Q_PROPERTY(QString variant MEMBER m_variant NOTIFY changed REQUIRED)
    Q_PROPERTY(QString url MEMBER m_url NOTIFY changed)
    Q_PROPERTY(Action changing READ changing NOTIFY changed)
    Q_PROPERTY(Action removing READ removing NOTIFY changed)

public:
    /// The one that the page shows.
    struct Seen {
        QString institutionId;
        QString variant;
        QString url;
    };

    /// Has the person choose a PNG file.
    Q_INVOKABLE void replace();
    /// Fetches the logo to be cut.
    Q_INVOKABLE void openToCrop();
    /// Keeps only a part of it, in its own pixels.
    Q_INVOKABLE void crop(const QRect &part);
    Q_INVOKABLE void remove();

    const Action &changing() const { return m_changing; }
    const Action &removing() const { return m_removing; }

Q_SIGNALS:
    void openedToCrop(const QSize &size);
    /// With an empty address it is gone.
    void stored(const QString &url);

private:
    Task<> pick();
    Task<> open();
    Task<> change(Task<QString> url, Action::Say say);
    Seen seen() const { return {m_institutionId, m_variant, m_url}; }

    QString m_institutionId;
    QString m_variant;
    QString m_url;
    std::shared_ptr<Picture> m_toCrop;
    Action m_changing;
    Action m_removing;
};
