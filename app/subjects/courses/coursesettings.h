#pragma once

#include "formrow.h"
#include "lookup.h"

#include <QJsonObject>
#include <QQmlEngine>

/// How a course grades its assignments, as somebody types it.
struct GradingChoice {
    Q_GADGET
    QML_VALUE_TYPE(gradingChoice)
    Q_PROPERTY(bool numeric MEMBER numeric)
    Q_PROPERTY(QString passMinimum MEMBER passMinimum)
    Q_PROPERTY(QString correctionMinimum MEMBER correctionMinimum)
    Q_PROPERTY(bool unlimited MEMBER unlimited)
    Q_PROPERTY(QString resubmissions MEMBER resubmissions)

public:
    bool numeric = false; ///< from 0 to 100, instead of one of three results
    QString passMinimum = "80";
    QString correctionMinimum = "40";
    bool unlimited = true;
    QString resubmissions;

    bool operator==(const GradingChoice &) const = default;
};

GradingChoice parseGradingChoice(const QJsonObject &row);

/// The row to store. What is wrong with it is thrown as a Refusal.
QJsonObject gradingRow(const GradingChoice &choice);

/// What a course is called, how students go through it, and how it is graded.
class CourseSettingsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString courseId MEMBER m_courseId WRITE open REQUIRED)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Target target READ target NOTIFY changed)
    /// An institution is about to answer whether it takes the course: nothing of it changes meanwhile.
    Q_PROPERTY(bool offered READ isOffered NOTIFY changed)

    Q_PROPERTY(QString name MEMBER m_name NOTIFY changed)
    Q_PROPERTY(QString description MEMBER m_description NOTIFY changed)
    Q_PROPERTY(QString modality MEMBER m_modality NOTIFY changed)
    /// free, linear, or linear_fixed, which also keeps videos from being skipped through.
    Q_PROPERTY(QString navigation MEMBER m_navigation NOTIFY changed)
    Q_PROPERTY(QString contentModel MEMBER m_contentModel NOTIFY changed)
    /// Once there are some, the content model stays. Negative while nobody knows.
    Q_PROPERTY(int students MEMBER m_students NOTIFY changed)
    Q_PROPERTY(GradingChoice grading MEMBER m_grading WRITE setGrading NOTIFY changed)

    Q_PROPERTY(Action saving READ saving NOTIFY changed)
    Q_PROPERTY(Action savingGrading READ savingGrading NOTIFY changed)
    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)
    Q_PROPERTY(bool gradingUnsaved READ isGradingUnsaved NOTIFY changed)

public:
    /// Where the name, the description and the modality are written.
    enum Target {
        Nowhere, ///< somebody reviews the course, or it is published and has no draft
        Course,
        Draft,
    };
    Q_ENUM(Target)

    CourseSettingsState();

    void open(const QString &courseId);
    Q_INVOKABLE void reload();
    Q_INVOKABLE void save();
    Q_INVOKABLE void saveGrading();

    void setGrading(const GradingChoice &grading);
    Target target() const { return isOffered() ? Nowhere : m_target; }
    bool isOffered() const;
    const Reading &reading() const { return m_reading; }
    const Action &saving() const { return m_saving; }
    const Action &savingGrading() const { return m_savingGrading; }
    bool isUnsaved() const { return m_reading.loaded && !m_row.changes(typed()).isEmpty(); }
    bool isGradingUnsaved() const { return m_reading.loaded && !m_gradingRow.changes(valuesOf(m_grading)).isEmpty(); }

private:
    struct Stored {
        QJsonObject course;
        std::optional<QJsonObject> draft;
        std::optional<QJsonObject> grading;
    };
    static Task<Stored> readStored(QString courseId);
    static QJsonObject valuesOf(const GradingChoice &grading);
    /// What stands in the form.
    QJsonObject typed() const;
    void take(const Stored &stored);
    void takeGrading(const Stored &stored);
    Task<> write(QJsonObject changes);
    void requireNoOffer() const;
    Task<> writeDetails(QJsonObject values);
    /// The refusal is for a course that the person may not change.
    Task<> writeCourse(QJsonObject values, QString refusal);

    QString m_courseId;
    QString m_draftId;
    bool m_draftHasCard = false;
    Target m_target = Nowhere;
    Reading m_reading;
    QString m_name, m_description, m_modality, m_navigation, m_contentModel;
    GradingChoice m_grading;
    int m_students = -1;
    LookUp m_counting;
    FormRow m_row, m_gradingRow;
    Action m_saving;
    Action m_savingGrading;
};
