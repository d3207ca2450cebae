#pragma once

#include "lookup.h"

#include <QQmlEngine>
#include <QVariantMap>

/// Whether somebody else made the account of whoever is signed in, or its password.
bool isMadeByInstitution();

/// What decides where somebody who signed in begins.
struct HomeRouteDecision {
    bool onboardingCompleted = false;
    QString intendedRole; ///< known only while the onboarding is not complete
    bool temporaryPassword = false;

    bool operator==(const HomeRouteDecision &) const = default;
};

/// Fails when the profile can't be read: who has long been through the onboarding must not meet it again.
Task<HomeRouteDecision> decideHomeRoute();

/// The file of the screen to begin with.
QString startScreen(const HomeRouteDecision &decision);

/// Shows somebody who signed in their first screen.
class PostLoginRouterState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// Empty until it is decided.
    Q_PROPERTY(QUrl screen MEMBER m_screen NOTIFY changed)
    Q_PROPERTY(QVariantMap properties MEMBER m_properties NOTIFY changed)
    Q_PROPERTY(bool loading READ isLoading NOTIFY changed)
    /// Why nothing could be decided.
    Q_PROPERTY(QString failure READ failure NOTIFY changed)

public:
    PostLoginRouterState();

    const QUrl &screen() const { return m_screen; }

    /// Decides, and decides again after a step that the person had to take first.
    Q_INVOKABLE void decide() { m_lookUp.run(); }

    bool isLoading() const { return m_lookUp.reading().busy; }
    QString failure() const { return m_lookUp.failure(); }

private:
    void show(const QString &screen);

    LookUp m_lookUp;
    QUrl m_screen;
    QVariantMap m_properties;
};
