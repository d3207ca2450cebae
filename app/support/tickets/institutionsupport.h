/*
 * Backs two screens for an institution: the tickets it received and the contact channels it
 * offers. Both read on construction and again through reload(). In the form QML writes the four
 * texts directly, isUnsaved() weighs them against m_row, and save() sends them and ends with
 * saved().
 */
#pragma once

#include "formrow.h"
#include "rows.h"
#include "screenstate.h"
#include "supportticket.h"

/// What an institution's students have asked it.
class InstitutionSupportState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QAbstractItemModel *tickets READ tickets CONSTANT)
    /// Whose tickets are shown: open, answered, closed or, when it is empty, all.
    Q_PROPERTY(QString status READ status WRITE setStatus NOTIFY changed)

public:
    InstitutionSupportState();

    const Reading &reading() const { return m_reading; }
    QAbstractItemModel *tickets() { return &m_tickets; }
    const QString &status() const { return m_status; }
    void setStatus(const QString &status);

    Q_INVOKABLE void reload();

private:
    // Fixed for the object's life, so another institution needs a new object. While it is empty
    // reload() does nothing.
    const QString m_institutionId;
    // The constructor's first read uses this, so the list starts with the open tickets.
    QString m_status = "open";
    Reading m_reading;
    Rows<SupportTicket> m_tickets;
};

/// The institution says how else its students reach it.
class SupportChannelsState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)
    Q_PROPERTY(QString email MEMBER m_email NOTIFY changed)
    Q_PROPERTY(QString whatsapp MEMBER m_whatsapp NOTIFY changed)
    Q_PROPERTY(QString address MEMBER m_address NOTIFY changed)
    Q_PROPERTY(QString hours MEMBER m_hours NOTIFY changed)
    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)

public:
    SupportChannelsState();

    const Reading &reading() const { return m_reading; }
    const Action &saving() const { return m_saving; }
    // Before the first read there is nothing to compare with, so whatever is typed doesn't count
    // as unsaved.
    bool isUnsaved() const { return m_reading.loaded && !m_row.changes(valuesOf(typed())).isEmpty(); }

    Q_INVOKABLE void reload();
    Q_INVOKABLE void save();

Q_SIGNALS:
    void saved();

private:
    static QJsonObject valuesOf(const SupportChannels &channels);
    // The form's texts trimmed and the number without its signs, as they are compared and sent.
    SupportChannels typed() const;
    void show(const SupportChannels &now);
    Task<> write();

    const QString m_institutionId;
    Reading m_reading;
    Action m_saving;
    // Fed by show() with each read, and asked by isUnsaved() and write() what differs.
    FormRow m_row;
    // Just as typed, spaces included. They are cleaned in typed(), not here, so the text doesn't
    // change under the cursor.
    QString m_email, m_whatsapp, m_address, m_hours;
};
