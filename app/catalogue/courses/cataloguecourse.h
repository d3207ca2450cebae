#pragma once

#include "catalogueproduct.h"
#include "coursesstore.h"

/// A course that an institution sells, or could.
struct CatalogueCourse : CatalogueProduct {
    Q_GADGET
    QML_VALUE_TYPE(catalogueCourse)
    Q_PROPERTY(QString origin MEMBER origin)
    Q_PROPERTY(QString pictureUrl MEMBER pictureUrl)
    Q_PROPERTY(QString instructorId MEMBER instructorId)

public:
    QString origin; ///< as of a Course
    QString pictureUrl;
    QString instructorId; ///< in charge, otherwise its author; empty when both are gone

    bool operator==(const CatalogueCourse &) const = default;
};

/// The current institution's approved courses that are in its catalogue, or could be. The names of their instructors come
/// apart: thousands of rows would change with them.
class CatalogueCourses : public FlowOwner {
    Q_OBJECT

public:
    explicit CatalogueCourses(bool inCatalog);

    const QList<CatalogueCourse> &all() const { return m_courses; }
    /// By their ids, as far as they are read.
    const QVariantMap &names() const { return m_names; }

Q_SIGNALS:
    void coursesChanged();
    void namesChanged();

private:
    void update();
    void askForNames();

    const bool m_inCatalog;
    QString m_institutionId;
    QList<Course> m_seen;
    QList<CatalogueCourse> m_courses;
    QStringList m_people; ///< whose names were asked for
    QVariantMap m_names;
    LookUp m_naming;
};
