#pragma once

#include "contentcounts.h"
#include "dates.h"
#include "productaccess.h"
#include "rows.h"
#include "shared.h"
#include "userstore.h"

/// Something that the signed-in student takes.
struct LearningItem : Enrolment {
    Q_GADGET
    QML_VALUE_TYPE(learningItem)
    Q_PROPERTY(ProductAccess access MEMBER access)
    Q_PROPERTY(QString enrolledDay READ enrolledDay)
    Q_PROPERTY(int progressPercent MEMBER progressPercent)
    Q_PROPERTY(bool owesAssignments MEMBER owesAssignments)
    Q_PROPERTY(ContentCounts contents MEMBER contents)
    Q_PROPERTY(QStringList facts READ facts)

public:
    int progressPercent = 0; ///< of a course
    bool owesAssignments = false; ///< of a course whose steps are all done: some aren't approved yet
    ContentCounts contents; ///< of a course

    ProductAccess access; ///< by whatever they have it
    /// Empty when nobody knows.
    QString enrolledDay() const { return formatLocalDate(enrolledAt); }
    /// Of a career: its level, kind and length.
    QStringList facts() const;

    bool operator==(const LearningItem &) const = default;
};

/// Of these courses those that the student may open now, be it by a program, career or bundle.
Task<QList<LearningItem>> loadOpenCourses(QStringList courseIds);

/// What the signed-in student takes, read anew whenever a screen that shows it opens.
class StudentLearning : public UserStore {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    /// Everything that hasn't ended, the newest first.
    Q_PROPERTY(QAbstractItemModel *current READ current CONSTANT)
    Q_PROPERTY(QAbstractItemModel *courses READ courses CONSTANT)
    /// Programs, careers and bundles, also those that have ended.
    Q_PROPERTY(QAbstractItemModel *products READ products CONSTANT)
    Q_PROPERTY(int currentCount READ currentCount NOTIFY changed)
    Q_PROPERTY(int courseCount READ courseCount NOTIFY changed)
    /// How many there are of each kind among the current ones.
    Q_PROPERTY(QVariantMap counts READ counts NOTIFY changed)
    /// Of all but the bundles.
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Reading bundlesReading READ bundlesReading NOTIFY changed)

public:
    static StudentLearning *create(QQmlEngine *, QJSEngine *) { return &shared<StudentLearning>(); }

    /// The home's section that shows what the student takes of a kind.
    Q_INVOKABLE static QString sectionOf(const QString &kind);

    QAbstractItemModel *current() { return &m_current; }
    QAbstractItemModel *courses() { return &m_courses; }
    QAbstractItemModel *products() { return &m_products; }
    const QList<LearningItem> &allProducts() const { return m_products.all(); }
    const QList<LearningItem> &allCourses() const { return m_courses.all(); }
    /// Of the courses; an empty one when the student doesn't take it.
    LearningItem findCourse(const QString &courseId) const;
    /// Of a course, also one that a product holds; empty when it could be one of several.
    Q_INVOKABLE QString institutionOf(const QString &courseId) const;
    int currentCount() const { return int(m_current.all().size()); }
    int courseCount() const { return int(m_courses.all().size()); }
    QVariantMap counts() const;
    /// Of a course or product that they take.
    Q_INVOKABLE QString pictureOf(const QString &productId) const;

    const Reading &reading() const { return m_reading; }
    const Reading &bundlesReading() const { return m_bundlesReading; }

    Q_INVOKABLE void reload() { load(); }
    Task<> load();
    /// The person may do something else with some of it than before.
    void follow();

Q_SIGNALS:
    /// Who studies or teaches may find other courses than before: one was paid or given to somebody else to teach, an institution
    /// was suspended or is back, or another day has begun.
    void accessChanged();

protected:
    void clear() override;

private:
    friend StudentLearning &shared<StudentLearning>();
    StudentLearning();

    void show();
    void followTaught();

    std::optional<QSet<QString>> m_taught; ///< for institutions
    Reading m_reading;
    Reading m_bundlesReading;
    QList<LearningItem> m_items;
    QList<LearningItem> m_bundles;
    Rows<LearningItem> m_current;
    Rows<LearningItem> m_courses;
    Rows<LearningItem> m_products;
};
