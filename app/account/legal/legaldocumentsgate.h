#pragma once

#include "legaldocument.h"
#include "lookup.h"

/// Finds out which legal documents a person has yet to accept, and leads through reading and accepting them.
class LegalDocumentsGateState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    // Neither, until the backend has answered.
    Q_PROPERTY(bool asking MEMBER m_asking NOTIFY changed)
    Q_PROPERTY(bool open READ isOpen NOTIFY changed)
    Q_PROPERTY(QList<LegalDocument> documents MEMBER m_documents NOTIFY loaded)
    // Of the document shown.
    Q_PROPERTY(int index MEMBER m_index NOTIFY changed)
    Q_PROPERTY(bool last READ isLast NOTIFY changed)
    Q_PROPERTY(bool read READ isRead NOTIFY changed)
    Q_PROPERTY(bool accepted READ isAccepted NOTIFY changed)
    Q_PROPERTY(Action recording READ recording NOTIFY changed)

public:
    LegalDocumentsGateState();

    const QList<LegalDocument> &documents() const { return m_documents; }
    int index() const { return m_index; }
    bool asking() const { return m_asking; }

    /// Whoever can't be checked comes in, and is asked as soon as that is known.
    bool isOpen() const { return !m_asking && m_lookUp.isAnswered(); }
    bool isLast() const { return m_index + 1 == m_documents.size(); }
    bool isRead() const { return m_read; }
    bool isAccepted() const { return m_accepted; }
    const Action &recording() const { return m_recording; }

    /// The document shown has been scrolled to its end.
    Q_INVOKABLE void markRead();
    Q_INVOKABLE void setAccepted(bool accepted);
    /// Shows the next document. After the last one all of them are put on record, and the gate opens.
    Q_INVOKABLE void proceed();

Q_SIGNALS:
    void loaded();

private:
    void show(const QList<LegalDocument> &documents);
    Task<> record();

    LookUp m_lookUp;
    bool m_asking = false;
    QList<LegalDocument> m_documents;
    int m_index = 0;
    bool m_read = false;
    bool m_accepted = false;
    Action m_recording;
};
