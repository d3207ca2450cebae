#pragma once

#include "screenstate.h"

#include <QQmlEngine>
#include <array>

/// Creates an institution that the person then administers.
class InstitutionSetupFormState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// The account is new: with this its first questions are answered.
    Q_PROPERTY(bool onboarding MEMBER m_onboarding NOTIFY changed)
    Q_PROPERTY(bool termsAccepted MEMBER m_termsAccepted WRITE acceptTerms NOTIFY changed)
    Q_PROPERTY(QString termsText READ termsText NOTIFY changed)
    Q_PROPERTY(Action action READ action NOTIFY changed)
    /// The institution exists; what is left doesn't depend on the fields any more.
    Q_PROPERTY(bool created READ isCreated NOTIFY changed)
    /// Something was written into its fields.
    Q_PROPERTY(bool begun READ isBegun NOTIFY changed)
    /// The person has tried to send the form: what is missing shows.
    Q_PROPERTY(bool checked MEMBER m_checked NOTIFY changed)

public:
    enum Field { Name, LegalName, TaxId, Country, Address, ResponsibleName, ResponsibleId, Email, Phone, Website, FieldCount };
    Q_ENUM(Field)

    InstitutionSetupFormState();

    static QString termsText();
    bool isCreated() const { return !m_institutionId.isEmpty(); }
    bool isBegun() const;
    const Action &action() const { return m_action; }

    Q_INVOKABLE void write(InstitutionSetupFormState::Field field, const QString &text);
    void acceptTerms(bool accepted);
    /// What is wrong with a field, empty when nothing.
    Q_INVOKABLE static QString problem(InstitutionSetupFormState::Field field, const QString &text);
    Q_INVOKABLE void submit();

Q_SIGNALS:
    /// The field to look at first.
    void incomplete(InstitutionSetupFormState::Field field);

private:
    Task<> create();
    Task<QString> createInstitution();
    Task<> select();

    std::array<QString, FieldCount> m_texts;
    bool m_onboarding = false;
    bool m_termsAccepted = false;
    bool m_checked = false;
    QString m_institutionId;
    bool m_consentAsked = false;
    Action m_action;
};
