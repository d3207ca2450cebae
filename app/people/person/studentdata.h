#pragma once

#include "formrow.h"
#include "institutioncontact.h"
#include "screenstate.h"
#include "studentprofile.h"

/// What a student has said to an institution that asks for consent.
struct StudentConsent {
    Q_GADGET
    QML_VALUE_TYPE(studentConsent)
    Q_PROPERTY(QString answer MEMBER answer)
    Q_PROPERTY(QString timeText READ timeText)

public:
    QString answer; ///< accepted or rejected; empty as long as the student hasn't decided
    QDateTime at;

    QString timeText() const;
};

struct StudentConsents {
    StudentConsent data;
    StudentConsent marketing;
};

/// The institution's own copy of a student's personal data, and their consents. Without a copy yet the profile stands in for
/// its names and e-mail address.
class StudentDataState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(StudentProfile profile MEMBER m_profile NOTIFY changed REQUIRED)
    Q_PROPERTY(InstitutionContact contact READ contact NOTIFY changed)
    Q_PROPERTY(StudentConsent dataConsent READ dataConsent NOTIFY changed)
    Q_PROPERTY(StudentConsent marketingConsent READ marketingConsent NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Reading consentsReading READ consentsReading NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    StudentDataState();

    Q_INVOKABLE void reload();
    Q_INVOKABLE void reloadConsents();
    /// Says that a form begins with `contact`.
    Q_INVOKABLE void begin();
    /// `saved` says that it is done.
    Q_INVOKABLE void save(const InstitutionContact &edited);
    /// Only once everything has been read.
    Q_INVOKABLE void exportCsv();

    InstitutionContact contact() const;
    const StudentConsent &dataConsent() const { return m_consents.data; }
    const StudentConsent &marketingConsent() const { return m_consents.marketing; }
    const Reading &reading() const { return m_reading; }
    const Reading &consentsReading() const { return m_consentsReading; }
    const Action &saving() const { return m_saving; }

Q_SIGNALS:
    /// What a colleague has changed meanwhile belongs into the form.
    void merged(const InstitutionContact &contact);
    void saved();

private:
    Task<> store(InstitutionContact edited);
    void show(const QJsonArray &stored);

    QString m_institutionId;
    StudentProfile m_profile;
    InstitutionContact m_contact;
    StudentConsents m_consents;
    FormRow m_row{{{"identification_type", "identification_number"}}};
    Reading m_reading;
    Reading m_consentsReading;
    Action m_saving;
};
