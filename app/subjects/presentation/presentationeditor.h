#pragma once

#include "course.h"
#include "coverimages.h"
#include "formrow.h"
#include "screenstate.h"
#include "storedfile.h"

#include <QVariantMap>

/// What of a presentation is stored: its twelve keys, or eleven without the trailer, which belongs to courses only.
QJsonObject presentationToJson(const CoursePresentation &presentation, bool withTrailer = true);

/// How a product presents itself in the store: its texts, which are saved together, and its pictures, which change at once.
class PresentationEditorState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString kind MEMBER m_kind NOTIFY changed REQUIRED)
    Q_PROPERTY(QString productId MEMBER m_productId NOTIFY changed REQUIRED)
    Q_PROPERTY(Reading reading READ reading NOTIFY changed)
    Q_PROPERTY(QString name MEMBER m_name NOTIFY changed)

    Q_PROPERTY(CoursePresentation form MEMBER m_form NOTIFY changed)
    /// As somebody types them: a number of hours, and one point in each line.
    Q_PROPERTY(QString hours MEMBER m_hours NOTIFY changed)
    Q_PROPERTY(QString learnings MEMBER m_learnings NOTIFY changed)
    Q_PROPERTY(QString requirements MEMBER m_requirements NOTIFY changed)
    Q_PROPERTY(bool unsaved READ isUnsaved NOTIFY changed)
    Q_PROPERTY(Action saving READ saving NOTIFY changed)
    /// An institution is deciding on the course, which stays as it was offered.
    Q_PROPERTY(bool offered READ isOffered NOTIFY changed)
    /// Its name in the instructor's library; empty when it isn't there.
    Q_PROPERTY(QString trailerTitle READ trailerTitle NOTIFY changed)
    Q_PROPERTY(QString trailerFailure MEMBER m_trailerFailure NOTIFY changed)

    /// Addresses by place: card, poster, icon, logo and card_video.
    Q_PROPERTY(QVariantMap media MEMBER m_media NOTIFY changed)
    Q_PROPERTY(QStringList changingMedia MEMBER m_changing NOTIFY changed)
    Q_PROPERTY(QVariantMap mediaFailures MEMBER m_mediaFailures NOTIFY changed)

public:
    PresentationEditorState();

    Q_INVOKABLE void reload();
    Q_INVOKABLE void save();
    /// Goes back to what is stored.
    Q_INVOKABLE void discard();
    /// Offers the person's files for one of the places.
    Q_INVOKABLE void chooseMedia(const QString &place);
    void uploadMedia(const QString &place, const QString &path);
    /// Takes a file of the instructor's resources instead.
    Q_INVOKABLE void useStoredFile(const QString &place, const StoredFile &file);
    Q_INVOKABLE void removeMedia(const QString &place);
    /// A video of the library, of at most three minutes. An empty id takes it away.
    Q_INVOKABLE void chooseTrailer(const QString &videoId, int seconds);

    const Reading &reading() const { return m_reading; }
    const Action &saving() const { return m_saving; }
    bool isUnsaved() const
    {
        return m_reading.loaded && (isUnreadable() || !m_row.changes(presentationToJson(typed())).isEmpty());
    }
    bool isOffered() const;
    QString trailerTitle() const;
    /// What stands in the form.
    CoursePresentation typed() const;

private:
    Task<> pickMedia(QString place);
    Task<> changeMedia(QString place, Task<QString> change);
    QString formKey() const { return "presentation:" + m_productId; }
    void keepTyped();
    bool isUnreadable() const; ///< what was typed as the hours
    void fill(const CoursePresentation &presentation);
    void show(const QJsonValue &stored);
    Task<> write();
    void tellStores();

    QString m_kind;
    QString m_productId;
    Reading m_reading;
    QString m_name;
    CoursePresentation m_form;
    QString m_hours, m_learnings, m_requirements;
    FormRow m_row;
    Action m_saving;
    QString m_trailerFailure;
    QVariantMap m_media;
    QStringList m_changing;
    QVariantMap m_mediaFailures;
};
