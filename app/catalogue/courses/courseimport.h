#pragma once

#include "cataloguecourse.h"
#include "shownrows.h"

/// Chooses approved courses and puts them into the current institution's catalogue.
class CourseImportState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// Those that instructors lend; otherwise the institution's own.
    Q_PROPERTY(bool external MEMBER m_external WRITE setExternal REQUIRED)
    Q_PROPERTY(ShownList *courses READ courses CONSTANT)
    Q_PROPERTY(QVariantMap instructorNames READ instructorNames NOTIFY namesChanged)
    Q_PROPERTY(Action importing READ importing NOTIFY changed)

public:
    CourseImportState();

    void setExternal(bool external);
    ShownList *courses() { return &m_rows; }
    const QVariantMap &instructorNames() const { return m_courses.names(); }
    const Action &importing() const { return m_importing; }

    /// Those that are ticked.
    Q_INVOKABLE void importTicked();

Q_SIGNALS:
    void namesChanged();
    void imported(const QString &firstCourseId);
    /// The institution has to accept the store's terms first.
    void termsAsked(const QString &institutionId);

private:
    void show();
    Task<> add();

    bool m_external = false;
    CatalogueCourses m_courses{false};
    ShownRows<CatalogueCourse> m_rows{{.searched = {&CatalogueCourse::name}}};
    Action m_importing;
};
