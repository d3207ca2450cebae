#pragma once

#include "waiting.h"

#include <QProcess>
#include <QTemporaryDir>

/// A sound server of the test's own: nobody hears what it plays, and its microphone hears a tone.
class SoundServer {
public:
    SoundServer()
    {
        const QString socket = m_folder.filePath("socket");
        qputenv("PULSE_SERVER", "unix:" + socket.toUtf8());
        QProcessEnvironment environment = QProcessEnvironment::systemEnvironment();
        environment.insert("PULSE_RUNTIME_PATH", m_folder.path());
        environment.insert("PULSE_STATE_PATH", m_folder.path());
        m_process.setProcessEnvironment(environment);
        m_process.setProcessChannelMode(QProcess::ForwardedChannels);
        // Without norewinds the devices work two seconds ahead, and recordings miss as much.
        m_process.start("pulseaudio",
            {"-n", "--daemonize=no", "--use-pid-file=no", "--exit-idle-time=-1", "--disable-shm=yes", "--log-level=error", "-L",
                "module-native-protocol-unix auth-anonymous=1 socket=" + socket, "-L",
                "module-null-sink sink_name=speaker norewinds=1", "-L", "module-null-sink sink_name=room norewinds=1", "-L",
                "module-sine sink=room frequency=440", "-L", "module-remap-source source_name=microphone master=room.monitor"});
        if (!waitUntil([&] { return QFile::exists(socket); }))
            qFatal("No sound server");
    }
    ~SoundServer()
    {
        m_process.terminate();
        m_process.waitForFinished();
    }

private:
    QTemporaryDir m_folder;
    QProcess m_process;
};
