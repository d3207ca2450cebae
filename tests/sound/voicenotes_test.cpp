/*
 * Follows voice notes from the microphone to the file and back to the speaker. One test puts a
 * FakeSound in the platform's place, so a recording can have any length at once, and checks which
 * endings keep the file. The other starts a real SoundServer, records its tone, plays notes and
 * odd files, and then ends the server to see what is reported. Temporary files go to a folder of
 * the test's own, which is searched for leftovers after each test.
 */
#include "sound.h"
#include "soundserver.h"
#include "testbackend.h"
#include "voicenote.h"
#include "voicerecording.h"

#include <QElapsedTimer>
#include <QtEndian>

using Stage = VoiceRecordingState::Stage;

/// A microphone that has heard as much as the test wants.
class FakeSound : public Platform::Sound {
public:
    // Takes the platform's place for as long as the object lives, and gives it back when it goes.
    // It has to outlive the recordings made with it.
    explicit FakeSound(int heard) : m_heard(heard) { Platform::replaceSound(this); }
    ~FakeSound() override { Platform::replaceSound(nullptr); }

    // Leaves an empty file at the path, as a real recording would leave a full one, so that the
    // tests can see whether it is kept or removed. The length is the same from the first moment
    // on: 300'000 has reached five minutes without any waiting.
    std::unique_ptr<Platform::Recording> record(const QString &path) override
    {
        struct Recording : Platform::Recording {
            void pause() override {}
            void resume() override {}
            void finish() override {}
            int duration() const override { return heard; }
            double takeLevel() override { return -25; }
            bool isAlive() const override { return true; }
            int heard;
        };
        QFile file(path);
        if (!file.open(QFile::WriteOnly))
            throw std::runtime_error("No file");
        auto recording = std::make_unique<Recording>();
        recording->heard = m_heard;
        return recording;
    }
    std::unique_ptr<Platform::Playback> open(const QString &) override { throw std::runtime_error("Silent"); }

private:
    int m_heard;
};

// The size in front is big-endian and counts itself and the name, 8 bytes in all: a content of 4
// bytes gives 12. The name must have exactly four characters, or whatever reads the boxes loses
// its place.
static QByteArray box(const char *name, const QByteArray &content)
{
    QByteArray size(4, '\0');
    qToBigEndian<quint32>(quint32(content.size() + 8), size.data());
    return size + name + content;
}

/// An MP4 of some hundred bytes that says to hold 80 million samples.
static QByteArray millionsOfSamples()
{
    const auto hex = QByteArray::fromHex;
    // `many` is 80,000,000. The tables below give it as a count instead of listing the samples,
    // which is how so small a file can claim so much.
    const QByteArray many = hex("04c4b400"), one = hex("00000001"), none(4, '\0');
    const QByteArray kind =
        box("mp4a", QByteArray(6, '\0') + hex("0001") + QByteArray(8, '\0') + hex("00010010000000001f400000"));
    const QByteArray tables = box("stsd", none + one + kind) + box("stts", none + one + many + hex("00000400")) +
        box("stsc", none + one + one + many + one) + box("stsz", none + one + many) + box("stco", none + one + one);
    const QByteArray media = box("mdhd", QByteArray(12, '\0') + hex("00001f40") + many + none) +
        box("hdlr", none + none + "soun" + QByteArray(13, '\0')) + box("minf", box("stbl", tables));
    return box("ftyp", "M4A " + none) + box("moov", box("trak", box("mdia", media)));
}

/// Others of this computer can't read it.
static bool isPrivate(const QString &path)
{
    return !(QFile::permissions(path) & (QFile::ReadGroup | QFile::ReadOther));
}

class VoiceNotesTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void initTestCase()
    {
        QVERIFY(m_temp.isValid());
        // Qt takes the temporary folder from TMPDIR on Unix, so this has to come before anything
        // is recorded or played.
        qputenv("TMPDIR", m_temp.path().toUtf8());
    }
    void init() { m_server.emplace(); }
    // Comes after each test, when the recordings and notes it held as locals are gone, so a file
    // still here was left behind by them.
    void cleanup()
    {
        m_server.reset();
        QVERIFY(QDir(m_temp.path()).entryList({"tavello-*"}).isEmpty());
    }

    // The limit is exactly one second: 1000 ms are kept and 999 are not. In the row that waits
    // nobody calls finish(), so the recording has to end by itself.
    void whatBecomesOfARecording_data()
    {
        QTest::addColumn<int>("heard");
        QTest::addColumn<QString>("ending");
        QTest::addColumn<bool>("kept");

        QTest::newRow("a second") << 1000 << "finish" << true;
        QTest::newRow("less than a second") << 999 << "finish" << false;
        QTest::newRow("five minutes end by themselves") << 300'000 << "wait" << true;
        QTest::newRow("another user signs in") << 2000 << "sign in" << false;
        QTest::newRow("its dialog closes") << 2000 << "close" << false;
        QTest::newRow("its dialog closes before it starts") << 2000 << "close early" << false;
    }
    void whatBecomesOfARecording()
    {
        QFETCH(int, heard);
        QFETCH(QString, ending);
        QFETCH(bool, kept);
        signIn("estudiante@demo.test");
        const FakeSound sound(heard);
        // On the heap, so that a row can destroy it midway, which is what the closing of its
        // dialog amounts to.
        auto recording = std::make_unique<VoiceRecordingState>();
        QSignalSpy finished(recording.get(), &VoiceRecordingState::finished);
        // The recording of five minutes may be over before its stage has been seen, so having
        // finished counts as well. "close early" doesn't wait at all and destroys it while it is
        // still starting.
        if (ending != "close early")
            QTRY_VERIFY(recording->property("stage").value<Stage>() == Stage::Recording || !finished.isEmpty());
        if (ending == "finish")
            recording->finish();
        if (ending == "sign in")
            signIn("instructor@demo.test");
        if (ending.startsWith("close"))
            recording.reset();
        else
            QTRY_COMPARE(finished.size(), 1);
        // value() gives an empty name where there was no signal, as after closing, and no file has
        // that name. A recording that is thrown away otherwise still reports once.
        const QString note = finished.value(0).value(0).toString();
        QCOMPARE(QFile::exists(note), kept);
        QVERIFY(!kept || isPrivate(note));
        // The file must outlast the object that recorded it. Removing it here also clears the
        // folder for cleanup().
        recording.reset();
        QCOMPARE(QFile::remove(note), kept);
    }

    // One long test, because it needs the server running first and ended last. The server is
    // optional so that it can be stopped midway, while the notes are still there.
    void aNoteIsRecordedAndPlayedWhileThereIsSound()
    {
        signIn("estudiante@demo.test");
        std::optional<SoundServer> server;
        server.emplace();
        VoiceRecordingState recording;
        QSignalSpy finished(&recording, &VoiceRecordingState::finished);
        QTRY_COMPARE(recording.time(), "0:01");
        QVERIFY(recording.property("level").toDouble() > 0.8);
        recording.pause();
        // The pause must count neither in the time nor in the file. If the time went on, the file
        // would hold about 1 second when "0:02" appears. If the file went on, it would hold about
        // 1 + 1.2 + 1 = 3.2 seconds. The limits of 2000 and 3000 below rule out both.
        QTest::qWait(1200);
        recording.resume();
        QTRY_COMPARE(recording.time(), "0:02");
        recording.finish();
        const QString note = finished.at(0).at(0).toString();

        const auto playback = Platform::sound().open(note);
        QVERIFY2(playback->duration() >= 2000 && playback->duration() < 3000, qPrintable(QString::number(playback->duration())));
        // Just the last half second is played, to keep the test short. At the end the position
        // stays there, unlike that of a VoiceNoteState, which goes back to 0.
        playback->seek(playback->duration() - 500);
        playback->play();
        QTRY_VERIFY(!playback->isPlaying());
        QCOMPARE(playback->position(), playback->duration());
        QVERIFY(QFile::remove(note));

        // Somebody may send a sound that begins with two channels and goes on with one.
        const auto frames = [](char channels) {
            // Each frame is 3 + 1 + 413 = 417 bytes, and the two halves of the file differ in that
            // one byte alone.
            return (QByteArray("\xff\xfb\x90", 3) + channels + QByteArray(413, '\0')).repeated(20);
        };
        QFile changing(m_temp.filePath("cambia.mp3"));
        QVERIFY(changing.open(QFile::WriteOnly) && changing.write(frames('\0') + frames('\xc0')) > 0);
        changing.close();
        const auto sent = Platform::sound().open(changing.fileName());
        sent->play();
        QTRY_VERIFY(!sent->isPlaying());
        QCOMPARE(sent->position(), sent->duration());

        // Nobody knows which of nine channels go to which side, and a sample a second would become gigabytes.
        const QByteArray nineChannels = QByteArray::fromHex("524946462c07000057415645666d7420100000000100"
                                                            "0900401f000080320200120010006461746108070000");
        const QByteArray oneASecond = QByteArray::fromHex("524946462c07000057415645666d7420100000000100"
                                                          "01000100000002000000020010006461746108070000");
        for (const QByteArray &sound :
            {nineChannels + QByteArray(1800, '\0'), oneASecond + QByteArray(1800, '\0'), millionsOfSamples()}) {
            QFile odd(m_temp.filePath("raro"));
            QVERIFY(odd.open(QFile::WriteOnly) && odd.write(sound) > 0);
            odd.close();
            QElapsedTimer time;
            time.start();
            QVERIFY_THROWS_EXCEPTION(std::runtime_error, Platform::sound().open(odd.fileName()));
            // Throwing isn't enough: reading everything first and refusing afterwards would take
            // the memory and time that this is to spare.
            QVERIFY2(time.elapsed() < 1000, qPrintable(QString::number(time.elapsed())));
        }

        VoiceNoteState stored;
        stored.setProperty("fileId", "f1000000-0000-4000-8000-000000000024");
        stored.setProperty("fileName", "nota-de-voz.m4a");
        stored.play();
        QTRY_VERIFY(stored.position() > 300);
        // Playing a stored note puts a single copy in the temporary folder, which others can't
        // read.
        const QFileInfoList copies = QDir(m_temp.path()).entryInfoList({"tavello-audio-*"});
        QVERIFY(copies.size() == 1 && isPrivate(copies[0].filePath()));
        stored.seek(stored.duration() - 300);
        QTRY_VERIFY(!stored.isPlaying());
        QCOMPARE(stored.position(), 0);
        stored.play();
        QTRY_VERIFY(stored.position() > 0 && stored.position() < 1000); // from its beginning

        // The sound server ends: what was recorded can be kept, and everything else says why it doesn't work.
        VoiceRecordingState interrupted;
        QSignalSpy kept(&interrupted, &VoiceRecordingState::finished);
        // Waits for a full second, since anything shorter wouldn't be kept when it is finished.
        QTRY_COMPARE(interrupted.time(), "0:01");
        server.reset();
        QTRY_COMPARE(interrupted.property("stage").value<Stage>(), Stage::Interrupted);
        interrupted.finish();
        QVERIFY(QFile::remove(kept.at(0).at(0).toString()));
        QTRY_VERIFY(!stored.isPlaying());
        stored.play();
        QTRY_VERIFY(!stored.starting().failure().isEmpty());
        // A recording begun without a server has nothing to keep, so it goes to NoMicrophone and
        // not to Interrupted.
        VoiceRecordingState silent;
        QTRY_COMPARE(silent.property("stage").value<Stage>(), Stage::NoMicrophone);
    }

private:
    QTemporaryDir m_temp;
    std::optional<TestBackend> m_server;
};

QTEST_MAIN(VoiceNotesTest)
#include "voicenotes_test.moc"
