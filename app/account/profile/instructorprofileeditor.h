#pragma once

#include "formrow.h"
#include "instructorpublicprofile.h"
#include "rows.h"
#include "screenstate.h"

/// A recognition that is being edited.
struct EditedBadge : ProfileBadge {
    Q_GADGET
    QML_VALUE_TYPE(editedBadge)
    Q_PROPERTY(QString id MEMBER id)

public:
    QString id;

    bool operator==(const EditedBadge &) const = default;
};

/// How the title under an instructor's name stands with the platform's review: "unsaved", "verified", "rejected",
/// "pending", or empty when there is none.
QString windowTitleState(const InstructorPublicProfile &stored, const QString &typed);

/// Edits what students see of the signed-in instructor. Nothing can be saved before the stored profile has been read.
class InstructorProfileEditorState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(InstructorPublicProfile stored MEMBER m_stored NOTIFY changed)

    Q_PROPERTY(QString degreeTitle MEMBER m_degreeTitle NOTIFY changed)
    Q_PROPERTY(QString instructorTitle MEMBER m_instructorTitle NOTIFY changed)
    Q_PROPERTY(QString instructorLicense MEMBER m_instructorLicense NOTIFY changed)
    Q_PROPERTY(QString experience MEMBER m_experience NOTIFY changed)
    Q_PROPERTY(QString windowTitle MEMBER m_windowTitle NOTIFY changed)
    Q_PROPERTY(QString windowTitleState READ windowTitleState NOTIFY changed)
    Q_PROPERTY(QString handle MEMBER m_handle NOTIFY changed)
    Q_PROPERTY(QString savedHandle READ savedHandle NOTIFY changed)
    /// By network, in the order of `networks`.
    Q_PROPERTY(QStringList socialHandles MEMBER m_socialHandles NOTIFY changed)
    /// As {label, placeholder, start}, where `start` is what a user name is put behind.
    Q_PROPERTY(QVariantList networks READ networks CONSTANT)
    Q_PROPERTY(QAbstractItemModel *badges READ badges CONSTANT)
    Q_PROPERTY(int badgeCount READ badgeCount NOTIFY changed)
    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)
    Q_PROPERTY(Action uploading READ uploading NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)
    Q_PROPERTY(Action previewing READ previewing NOTIFY changed)

public:
    const QString &degreeTitle() const { return m_degreeTitle; }
    const InstructorPublicProfile &stored() const { return m_stored; }

    static constexpr int mostBadges = 10;

    InstructorProfileEditorState() { reload(); }

    const Reading &reading() const { return m_reading; }
    const Action &uploading() const { return m_uploading; }
    const Action &saving() const { return m_saving; }
    const Action &previewing() const { return m_previewing; }
    QString windowTitleState() const { return ::windowTitleState(m_stored, m_windowTitle); }
    /// The handle as it will be stored.
    QString savedHandle() const;
    static QVariantList networks();
    QAbstractItemModel *badges() { return &m_badges; }
    int badgeCount() const { return int(m_badges.all().size()); }
    bool isUnsaved() const { return m_reading.loaded && !m_row.changes(typed()).isEmpty(); }

    Q_INVOKABLE void reload();
    Q_INVOKABLE void writeSocialHandle(int network, const QString &text);

    Q_INVOKABLE void addBadge() { changePicture({}, false); }
    Q_INVOKABLE void changePicture(const QString &badge, bool dark);
    Q_INVOKABLE void removeDarkPicture(const QString &badge);
    Q_INVOKABLE void describeBadge(const QString &badge, const QString &description);
    /// The first badge is the one that stands out.
    Q_INVOKABLE void moveBadge(const QString &badge, int place);
    Q_INVOKABLE void removeBadge(const QString &badge);

    Q_INVOKABLE void save();
    /// Reads what students get to see, which is what was saved.
    Q_INVOKABLE void preview();

Q_SIGNALS:
    void saved(bool titleToReview);
    void previewed(const QString &userId);

private:
    void show(const InstructorPublicProfile &now);
    void showChannel();
    Task<> pickPicture(QString badge, bool dark);
    Task<> uploadPicture(QString path, QString badge, bool dark);
    Task<> write();
    Task<> readPreview();
    Task<> send(QString procedure, QJsonObject parameters);
    QJsonArray badgesToSave() const;
    /// What stands in the form.
    QJsonObject typed() const;
    QHash<QString, QString> socialLinks() const;
    bool isBusy() const { return m_saving.busy || m_uploading.busy || !m_reading.loaded; }
    void setBadges(const QList<EditedBadge> &badges);
    static int placeOf(const QList<EditedBadge> &badges, const QString &id);

    Reading m_reading;
    InstructorPublicProfile m_stored;
    QString m_degreeTitle;
    QString m_instructorTitle;
    QString m_instructorLicense;
    QString m_experience;
    QString m_windowTitle;
    QString m_handle;
    QStringList m_socialHandles;
    Rows<EditedBadge> m_badges;
    FormRow m_row;
    QStringList m_removedPictures; ///< deleted once a profile without them is saved
    Action m_uploading;
    Action m_saving;
    Action m_previewing;
};
