/*
 * Makes up rows of students for pages with lists, and reorders them on request. Each row is
 * computed from its index alone, so the same count gives the same rows again. Sorting and moving
 * work on a copy of the current rows and hand it back through set. Setting the count builds the
 * list anew, which undoes any sorting or moving.
 */
#pragma once

#include "rows.h"

#include <QDate>
#include <QQmlEngine>

/// Somebody who takes a course.
struct SampleStudent {
    // Provides the meta-object through which sortBy finds a field by its name.
    Q_GADGET
    QML_VALUE_TYPE(sampleStudent)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString name MEMBER name)
    Q_PROPERTY(QString email MEMBER email)
    Q_PROPERTY(QString course MEMBER course)
    Q_PROPERTY(double paid MEMBER paid)
    Q_PROPERTY(QString grade MEMBER grade)
    Q_PROPERTY(QString state MEMBER state)
    Q_PROPERTY(QDate since MEMBER since)

public:
    QString id;
    QString name;
    QString email;
    QString course;
    double paid = 0;
    QString grade;
    QString state;
    QDate since;

    bool operator==(const SampleStudent &) const = default;
};

/// As many of them as a page wants, in the order that it asks for.
class SampleStudents : public Rows<SampleStudent> {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int count READ rowCount WRITE setCount)

public:
    void setCount(int count)
    {
        static const QStringList names{"Ana Gutiérrez", "Bruno Díaz", "Camila Ferreyra Lombardi de la Vega", "Élida Sosa",
            "Joaquín Paz", "Lucía Ibáñez", "Martín Quiroga", "Sofía Ríos"};
        static const QStringList courses{"Biología I", "Matemática financiera", "Taller de escritura académica"};
        static const QStringList states{"Activa", "Pendiente", "Vencida"};
        QList<SampleStudent> students;
        // With 8 names and 3 courses, a pair of both comes back after 24 rows. A count of zero or
        // less gives an empty list.
        for (int i = 0; i < count; ++i) {
            const QString name = names[i % names.size()];
            // Row 3 has paid nothing, row 4 has paid 1250.5 × 5 = 6252.5. Row 2 has no grade, row
            // 5 has 185 % 101 = 84. Row 71 fits both tests for the state, and "Pendiente" wins.
            // The number in the email keeps it unique when names repeat.
            students.append({.id = QString::number(i),
                .name = name,
                .email = name.section(' ', 0, 0).toLower() + QString::number(i + 1) + "@ejemplo.com",
                .course = courses[i % courses.size()],
                .paid = i % 5 == 3 ? 0 : 1250.5 * (i % 13 + 1),
                .grade = i % 4 == 2 ? QString() : QString::number((i * 37) % 101),
                .state = states[i % 7 == 1 ? 1
                        : i % 11 == 5      ? 2
                                           : 0],
                .since = QDate(2026, 3, 1).addDays(i * 3 % 200)});
        }
        set(students);
    }
    Q_INVOKABLE void sortBy(const QString &key, bool descending)
    {
        const QMetaObject &type = SampleStudent::staticMetaObject;
        const QMetaProperty field = type.property(type.indexOfProperty(key.toUtf8().constData()));
        QList<SampleStudent> students = all();
        // Compares by the type of the field: paid as numbers, since as dates, but grade as text,
        // so "9" comes after "84". Descending looks for Greater instead of negating Less, because
        // equal rows must never count as ordered for std::sort. Equal rows may end up in any
        // order.
        std::sort(students.begin(), students.end(), [&](const SampleStudent &a, const SampleStudent &b) {
            const auto order = QVariant::compare(field.readOnGadget(&a), field.readOnGadget(&b));
            return order == (descending ? QPartialOrdering::Greater : QPartialOrdering::Less);
        });
        set(students);
    }
    Q_INVOKABLE void move(int from, int to)
    {
        QList<SampleStudent> students = all();
        // Both have to be valid indexes; to is where the row ends up.
        students.move(from, to);
        set(students);
    }
};
