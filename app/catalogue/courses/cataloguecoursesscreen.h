#pragma once

#include "cataloguecourse.h"
#include "consequences.h"
#include "shownrows.h"

/// The courses that the current institution sells.
class CatalogueCoursesScreenState : public ConsideredState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(ShownList *courses READ courses CONSTANT)
    Q_PROPERTY(QVariantMap instructorNames READ instructorNames NOTIFY namesChanged)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action removing READ removing NOTIFY changed)

public:
    CatalogueCoursesScreenState();

    ShownList *courses() { return &m_rows; }
    const QVariantMap &instructorNames() const { return m_courses.names(); }
    const Reading &reading() const;
    const Action &removing() const { return m_removing; }

    Q_INVOKABLE void reload();
    /// Finds out what ends with it; `removalAsked` comes then.
    Q_INVOKABLE void askToRemove(const CatalogueCourse &course);
    /// Takes a course out of the catalogue. Asks anew when more ends with it by now.
    Q_INVOKABLE void remove(const CatalogueCourse &course);

Q_SIGNALS:
    void namesChanged();
    void removalAsked(const CatalogueCourse &course);

private:
    CatalogueCourses m_courses{true};
    ShownRows<CatalogueCourse> m_rows{{.searched = {&CatalogueCourse::name}}};
    Action m_removing;
};
