#pragma once

#include "institutiontexts.h"

/// What an institution says of itself and what it allows. What somebody has typed stays, whatever else is read or saved.
class InstitutionSettingsState : public InstitutionTexts {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString institutionId READ institutionId NOTIFY changed)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    /// There is an institution, and it is active.
    Q_PROPERTY(bool found MEMBER m_found NOTIFY changed)
    Q_PROPERTY(QString publicId MEMBER m_publicId NOTIFY changed)
    Q_PROPERTY(QString planCode MEMBER m_planCode NOTIFY changed)
    /// Addresses by variant: light and dark.
    Q_PROPERTY(QVariantMap logos MEMBER m_logos NOTIFY changed)
    /// Shown in place of one that isn't there. Nobody can delete it.
    Q_PROPERTY(QString generalLogo MEMBER m_generalLogo NOTIFY changed)

    Q_PROPERTY(bool paidAtCounter MEMBER m_paidAtCounter NOTIFY changed)
    Q_PROPERTY(Action savingCounter READ savingCounter NOTIFY changed)

    /// Whether courses may have folders that follow their instructor's. Not known before `folderReading` is loaded.
    Q_PROPERTY(bool syncedFolders MEMBER m_syncedFolders NOTIFY changed)
    Q_PROPERTY(Reading folderReading READ folderReading NOTIFY changed)
    Q_PROPERTY(Action savingFolders READ savingFolders NOTIFY changed)

public:
    InstitutionSettingsState();

    Q_INVOKABLE void reload();
    Q_INVOKABLE void payAtCounter(bool on);
    Q_INVOKABLE void readFolderRule();
    Q_INVOKABLE void allowSyncedFolders(bool on);
    /// One of the logos was stored, or with an empty address deleted.
    Q_INVOKABLE void takeLogo(const QString &variant, const QString &url);

    const QString &institutionId() const { return m_institutionId; }
    const Reading &reading() const { return m_reading; }
    const Action &savingCounter() const { return m_savingCounter; }
    const Reading &folderReading() const { return m_folderReading; }
    const Action &savingFolders() const { return m_savingFolders; }

private:
    void begin();
    void show(const QJsonObject &row);
    void afterSave();
    Task<> change(bool &value, bool to, Task<> write);

    QString m_institutionId;
    Reading m_reading;
    bool m_found = false;
    QString m_publicId;
    QString m_planCode;
    QVariantMap m_logos;
    QString m_generalLogo;
    bool m_paidAtCounter = false;
    Action m_savingCounter;
    bool m_syncedFolders = true;
    Reading m_folderReading;
    Action m_savingFolders;
};
