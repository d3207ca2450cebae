#pragma once

#include "legaldocument.h"
#include "lookup.h"

/// Finds out which legal documents a person has yet to accept, and leads through reading and accepting them.
class LegalDocumentsGateState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    // Neither, until the backend has answered.
    Q_PROPERTY(bool asking MEMBER m_asking NOTIFY changed)
    Q_PROPERTY(bool open MEMBER m_open NOTIFY changed)
    Q_PROPERTY(QList<LegalDocument> documents MEMBER m_documents NOTIFY loaded)
    // Of the document shown.
    Q_PROPERTY(int index MEMBER m_index NOTIFY changed)
    Q_PROPERTY(bool last READ isLast NOTIFY changed)
    Q_PROPERTY(bool read READ isRead NOTIFY changed)
    Q_PROPERTY(bool accepted READ isAccepted NOTIFY changed)
    /// The acceptance is being recorded.
    Q_PROPERTY(bool busy MEMBER m_busy NOTIFY changed)
    Q_PROPERTY(QString errorText MEMBER m_errorText NOTIFY changed)

public:
    LegalDocumentsGateState();

    bool isOpen() const { return m_open; }
    bool isLast() const { return m_index + 1 == m_documents.size(); }
    bool isRead() const { return m_read; }
    bool isAccepted() const { return m_accepted; }

    /// The document shown has been scrolled to its end.
    Q_INVOKABLE void markRead();
    Q_INVOKABLE void setAccepted(bool accepted);
    /// Shows the next document. After the last one all of them are put on record, and the gate opens.
    Q_INVOKABLE void proceed();

Q_SIGNALS:
    void loaded();

private:
    Task<> load();
    Task<> record();
    void open(bool open);

    LookUp m_lookUp;
    bool m_asking = false;
    bool m_open = false;
    QList<LegalDocument> m_documents;
    int m_index = 0;
    bool m_read = false;
    bool m_accepted = false;
    bool m_busy = false;
    QString m_errorText;
};
