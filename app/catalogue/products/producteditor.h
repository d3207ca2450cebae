#pragma once

#include "composedproduct.h"
#include "formrow.h"
#include "screenstate.h"

#include <QUuid>

/// The form of a program, career or bundle.
class ProductEditorState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString kind MEMBER m_kind REQUIRED)
    /// Without an id a new one is made.
    Q_PROPERTY(ComposedProduct edited MEMBER m_edited REQUIRED)
    Q_PROPERTY(QString name MEMBER m_name NOTIFY changed)
    Q_PROPERTY(QString description MEMBER m_description NOTIFY changed)
    Q_PROPERTY(QString planId MEMBER m_planId NOTIFY changed)
    Q_PROPERTY(QString contentModel MEMBER m_contentModel NOTIFY changed)
    Q_PROPERTY(QString academicLevel MEMBER m_academicLevel WRITE setAcademicLevel NOTIFY changed)
    Q_PROPERTY(QString careerType MEMBER m_careerType NOTIFY changed)
    Q_PROPERTY(QString duration MEMBER m_duration NOTIFY changed)
    Q_PROPERTY(QString durationUnit MEMBER m_durationUnit NOTIFY changed)

    // What is wrong with a field, since it was last saved.
    Q_PROPERTY(QString nameProblem READ nameProblem NOTIFY changed)
    Q_PROPERTY(QString durationProblem READ durationProblem NOTIFY changed)

    /// As {text, value}.
    Q_PROPERTY(QVariantList levels READ levels CONSTANT)
    Q_PROPERTY(QVariantList careerTypes READ careerTypes NOTIFY changed)
    Q_PROPERTY(QVariantList durationUnits READ durationUnits CONSTANT)

    /// The content model can't change any more, or nobody knows yet whether it can.
    Q_PROPERTY(bool modelLocked READ isModelLocked NOTIFY changed)
    Q_PROPERTY(QString modelNote READ modelNote NOTIFY changed)
    Q_PROPERTY(bool isNew READ isNew CONSTANT)
    /// Its plan or content model was chosen anew.
    Q_PROPERTY(bool chosen READ isChosen NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    /// Fills the form, once `edited` is there.
    Q_INVOKABLE void start();
    Q_INVOKABLE void save();
    void countStudents();

    void setAcademicLevel(const QString &level);
    QString nameProblem() const;
    QString durationProblem() const;
    QVariantList levels() const;
    QVariantList careerTypes() const;
    QVariantList durationUnits() const;
    bool isModelLocked() const { return !isNew() && m_students != 0; }
    QString modelNote() const;
    bool isNew() const { return m_edited.id.isEmpty(); }
    bool isChosen() const;
    const Action &saving() const { return m_saving; }

Q_SIGNALS:
    /// With the row as it was stored; an empty one when nothing had been changed.
    void saved(const QJsonObject &row, const ComposedProduct &product);

private:
    /// What of a product the form can change, by column.
    QJsonObject valuesOf(const ComposedProduct &product) const;
    QJsonObject typed() const;
    void show(const ComposedProduct &now);
    Task<> write();

    QString m_kind;
    ComposedProduct m_edited;
    const QString m_newId = QUuid::createUuid().toString(QUuid::WithoutBraces); ///< of what is made, also when it is tried again
    QString m_name, m_description, m_planId, m_contentModel = "fixed";
    QString m_academicLevel, m_careerType, m_duration = "1", m_durationUnit = "years";
    std::optional<int> m_students; ///< by the product alone
    FormRow m_row{{{"academic_level", "career_type"}, {"duration_value", "duration_unit"}}};
    Reading m_opening;
    Reading m_counting;
    Action m_saving;
    bool m_tried = false;
};
