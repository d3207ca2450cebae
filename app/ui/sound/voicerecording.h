#pragma once

#include "voicenote.h"

namespace Platform {
class Recording;
}

/// Records a voice note, from the start on. What nobody finishes is thrown away.
class VoiceRecordingState : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Stage stage MEMBER m_stage NOTIFY changed)
    /// How much is recorded, without the pauses.
    Q_PROPERTY(QString time READ time NOTIFY changed)
    /// How loud it is, from 0 to 1.
    Q_PROPERTY(double level MEMBER m_level NOTIFY changed)

public:
    enum Stage {
        Starting,
        Recording,
        Paused,
        Interrupted, ///< the microphone went away
        NoMicrophone,
        Failed,
    };
    Q_ENUM(Stage)

    VoiceRecordingState();
    ~VoiceRecordingState() override;

    QString time() const { return clockTime(m_elapsed); }

    Q_INVOKABLE void pause();
    Q_INVOKABLE void resume();
    Q_INVOKABLE void finish();

Q_SIGNALS:
    /// Whoever hears it owns the file. Less than a second gives none.
    void finished(const QString &path);

private:
    Task<> start();
    void listen();
    void enter(Stage stage);
    void discard();

    Stage m_stage = Starting;
    int m_elapsed = 0; ///< in milliseconds
    double m_level = 0;
    QString m_path;
    std::unique_ptr<Platform::Recording> m_recording;
    QTimer m_clock;
};
