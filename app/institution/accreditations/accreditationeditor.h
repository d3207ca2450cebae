#pragma once

#include "accreditation.h"
#include "rows.h"
#include "screenstate.h"

#include <QUrl>

/// An accreditation in the form: what stands there, and what is stored of it.
struct AccreditationDraft {
    Q_GADGET
    QML_VALUE_TYPE(accreditationDraft)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(Accreditation entry MEMBER entry)
    Q_PROPERTY(Accreditation review READ review)
    Q_PROPERTY(QUrl lightFile READ lightFile)
    Q_PROPERTY(QUrl darkFile READ darkFile)
    Q_PROPERTY(bool isNew READ isNew)
    Q_PROPERTY(bool changed READ isChanged)

public:
    QString id;
    Accreditation entry;
    std::optional<Accreditation> stored;
    QString lightPath; ///< of a chosen logo that isn't uploaded yet
    QString darkPath;

    QUrl lightFile() const { return lightPath.isEmpty() ? QUrl() : QUrl::fromLocalFile(lightPath); }
    QUrl darkFile() const { return darkPath.isEmpty() ? QUrl() : QUrl::fromLocalFile(darkPath); }
    /// As it stands with the operator; nothing for a new one.
    Accreditation review() const { return stored.value_or(Accreditation()); }
    bool isNew() const { return !stored; }
    bool isChanged() const;

    bool operator==(const AccreditationDraft &) const = default;
};

/// The form in which an institution declares its accreditations. All are stored together.
class AccreditationEditorState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    /// Its accreditations are read as soon as it is there.
    Q_PROPERTY(QString institutionId MEMBER m_institutionId WRITE setInstitutionId)
    Q_PROPERTY(QAbstractItemModel *rows READ rows CONSTANT)
    Q_PROPERTY(int count READ count NOTIFY changed)
    Q_PROPERTY(bool full READ isFull NOTIFY changed)
    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)
    /// Somebody else has saved meanwhile, and the form shows their changes beside one's own.
    Q_PROPERTY(bool changedElsewhere MEMBER m_changedElsewhere NOTIFY changed)
    /// Whose logo was chosen last.
    Q_PROPERTY(QString logoRow MEMBER m_logoRow NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(Action uploading READ uploading NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)

public:
    void setInstitutionId(const QString &id);
    QAbstractItemModel *rows() { return &m_rows; }
    const QList<AccreditationDraft> &all() const { return m_rows.all(); }
    int count() const { return int(m_rows.all().size()); }
    bool isFull() const;
    bool isUnsaved() const;
    const Reading &reading() const { return m_reading; }
    const Action &uploading() const { return m_uploading; }
    const Action &saving() const { return m_saving; }

    Q_INVOKABLE void load();
    Q_INVOKABLE void add();
    Q_INVOKABLE void move(int from, int to);
    Q_INVOKABLE void remove(const QString &id);
    /// Takes what somebody types in a field: kind, company, code or verifyUrl.
    Q_INVOKABLE void write(const QString &id, const QString &field, const QString &text);
    Q_INVOKABLE void chooseLogo(const QString &id, bool dark);
    Q_INVOKABLE void removeLogo(const QString &id, bool dark);
    /// Shows what is stored again.
    Q_INVOKABLE void discard();
    Q_INVOKABLE void save();

private:
    AccreditationDraft row(const QString &id) const;
    void set(const QList<AccreditationDraft> &rows);
    void update(const AccreditationDraft &row);
    void show(const QList<Accreditation> &now);
    void choose(const QString &id, bool dark, const QString &path);
    void setLogo(const QString &id, bool dark, const QString &url, const QString &path);
    Task<> pickLogo(QString id, bool dark);
    Task<> uploadLogos();
    Task<> write();

    QString m_institutionId;
    Rows<AccreditationDraft> m_rows;
    QList<Accreditation> m_stored; ///< as it was last read
    QStringList m_dropped; ///< logos that may go once the rest is saved
    bool m_changedElsewhere = false;
    QString m_logoRow;
    Reading m_reading;
    Action m_uploading;
    Action m_saving;
};
