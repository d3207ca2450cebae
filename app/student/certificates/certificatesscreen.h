/*
 * Offers QML the student's certificates in two row models, issued ones and others, beside a model
 * of the progress. The model pointers are constant because they lead to members, so only the rows
 * change. The readings, the query and the count follow the changed signal.
 */
#pragma once

#include "certificate.h"
#include "certificateprogress.h"
#include "rows.h"
#include "screenstate.h"

/// The student's certificates, and how far they are to the next ones.
class CertificatesScreenState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Reading progressReading READ progressReading NOTIFY changed)
    Q_PROPERTY(QString query MEMBER m_query WRITE setQuery NOTIFY changed)
    Q_PROPERTY(int count READ count NOTIFY changed)
    /// Those not earned yet, the nearest first.
    Q_PROPERTY(QAbstractItemModel *progress READ progress CONSTANT)
    Q_PROPERTY(QAbstractItemModel *issued READ issued CONSTANT)
    /// Uploaded by the institution, or at another body.
    Q_PROPERTY(QAbstractItemModel *others READ others CONSTANT)

public:
    CertificatesScreenState();

    const Reading &reading() const { return m_reading; }
    const Reading &progressReading() const { return m_progressReading; }
    void setQuery(const QString &query);
    // Counts all that were read, not those that match the query, so a search without hits differs
    // from having no certificates.
    int count() const { return int(m_certificates.size()); }
    QAbstractItemModel *progress() { return &m_progress; }
    QAbstractItemModel *issued() { return &m_issued; }
    QAbstractItemModel *others() { return &m_others; }

    Q_INVOKABLE void reload();

private:
    void show();

    QString m_query;
    Reading m_reading;
    Reading m_progressReading;
    // Unfiltered, as the source from which show() fills m_issued and m_others for each query.
    QList<Certificate> m_certificates;
    Rows<CertificateProgress> m_progress;
    Rows<Certificate> m_issued;
    Rows<Certificate> m_others;
};
