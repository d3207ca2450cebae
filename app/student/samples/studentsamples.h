#pragma once

#include "shared.h"

#include <QQmlEngine>

/// An article of the blog.
struct Article {
    Q_GADGET
    QML_VALUE_TYPE(article)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString excerpt MEMBER excerpt)
    Q_PROPERTY(QString author MEMBER author)
    Q_PROPERTY(QString course MEMBER course)
    Q_PROPERTY(QString date MEMBER date)
    Q_PROPERTY(QString readTime MEMBER readTime)
    Q_PROPERTY(QString color MEMBER color)

public:
    QString title;
    QString excerpt;
    QString author;
    QString course;
    QString date;
    QString readTime;
    QString color;
};

/// What students will find once a backend has it. Until then there are samples beside the local one, and nothing elsewhere.
class StudentSamples : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QList<Article> articles READ articles CONSTANT)

public:
    static StudentSamples *create(QQmlEngine *, QJSEngine *) { return &shared<StudentSamples>(); }

    QList<Article> articles() const;

private:
    friend StudentSamples &shared<StudentSamples>();
    StudentSamples() = default;
};
