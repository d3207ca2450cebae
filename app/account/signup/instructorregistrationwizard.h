#pragma once

#include "screenstate.h"

#include <QQmlEngine>

/// Registers somebody as an instructor: about them, what they know, and what they agree to.
class InstructorRegistrationWizardState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// An institution's invitation that needs this registration first, accepted with it.
    Q_PROPERTY(QString requestId MEMBER m_requestId NOTIFY changed)
    /// The account is new: with this its first questions are answered.
    Q_PROPERTY(bool onboarding MEMBER m_onboarding NOTIFY changed)

    Q_PROPERTY(Step step MEMBER m_step NOTIFY changed)
    Q_PROPERTY(bool stepComplete READ isStepComplete NOTIFY changed)
    Q_PROPERTY(QString bio MEMBER m_bio NOTIFY changed)
    Q_PROPERTY(QString experience MEMBER m_experience NOTIFY changed)
    /// What there is to choose from.
    Q_PROPERTY(QStringList categories READ categories NOTIFY changed)
    /// In the order chosen.
    Q_PROPERTY(QStringList chosenCategories READ chosenCategories NOTIFY changed)
    Q_PROPERTY(QStringList subareas MEMBER m_subareas NOTIFY changed)
    Q_PROPERTY(QString authorshipText READ authorshipText NOTIFY changed)
    Q_PROPERTY(QString termsText READ termsText NOTIFY changed)
    Q_PROPERTY(bool authorshipDeclared MEMBER m_authorshipDeclared NOTIFY changed)
    Q_PROPERTY(bool termsAccepted MEMBER m_termsAccepted NOTIFY changed)
    /// Registering, or leaving.
    Q_PROPERTY(Action action READ action NOTIFY changed)

    Q_PROPERTY(int shortestBio MEMBER shortestBio CONSTANT)
    Q_PROPERTY(int longestBio MEMBER longestBio CONSTANT)
    Q_PROPERTY(int shortestExperience MEMBER shortestExperience CONSTANT)
    Q_PROPERTY(int longestExperience MEMBER longestExperience CONSTANT)
    Q_PROPERTY(int mostSubareas MEMBER mostSubareas CONSTANT)
    Q_PROPERTY(int longestSubarea MEMBER longestSubarea CONSTANT)

public:
    enum Step { AboutYou, Expertise, Summary };
    Q_ENUM(Step)

    static constexpr int shortestBio = 50;
    static constexpr int longestBio = 500;
    static constexpr int shortestExperience = 100;
    static constexpr int longestExperience = 1500;
    static constexpr int mostSubareas = 15;
    static constexpr int longestSubarea = 60;

    InstructorRegistrationWizardState();

    const Action &action() const { return m_action; }
    bool isStepComplete() const;
    static QStringList categories();
    QStringList chosenCategories() const;
    static QString authorshipText();
    static QString termsText();

    Q_INVOKABLE void toggleCategory(int category);
    /// False when it is there already or there is no more room.
    Q_INVOKABLE bool addSubarea(const QString &text);
    Q_INVOKABLE void removeSubarea(const QString &text);
    /// Goes to the next step; the last one registers.
    Q_INVOKABLE void goOn();
    Q_INVOKABLE void goBack();
    /// Leaves without registering. A new account then begins as a guest.
    Q_INVOKABLE void cancel();

Q_SIGNALS:
    void registered();

private:
    Task<> enrol();
    Task<> saveProfile();
    Task<> recordConsents();
    Task<> acceptInvitation();
    Task<> leave();

    QString m_requestId;
    bool m_onboarding = false;
    Step m_step = AboutYou;
    QString m_bio;
    QString m_experience;
    QList<int> m_chosenCategories; ///< places in categories()
    QStringList m_subareas;
    bool m_authorshipDeclared = false;
    bool m_termsAccepted = false;
    Action m_action;
    QStringList m_recorded; ///< the kinds of consent that the backend has
};
