/*
 * Gives pages ready-made records and an action whose outcome alternates. The properties of the
 * singleton are constant and build their record from literals on each read, while its invokables
 * build one from their arguments. Pictures point at the configured backend, so that has to be
 * running for them to appear. The action is separate and keeps its own state between runs.
 */
#pragma once

#include "certificateprogress.h"
#include "config.h"
#include "instructorpublicprofile.h"
#include "libraryvideo.h"
#include "permissions.h"
#include "screenstate.h"
#include "storedfile.h"
#include "submission.h"

#include <QCoroTimer>

/// Records that QML can't make, for the pages that show them.
class SampleRecords : public QObject {
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(PermissionDecision lock READ lock CONSTANT)
    Q_PROPERTY(ProfileBadge badge READ badge CONSTANT)
    Q_PROPERTY(CertificateProgress course READ course CONSTANT)
    Q_PROPERTY(CertificateProgress career READ career CONSTANT)
    Q_PROPERTY(QList<Submission> attempts READ attempts CONSTANT)
    Q_PROPERTY(QList<LibraryVideo> videos READ videos CONSTANT)

public:
    /// One of the local backend's demo files.
    Q_INVOKABLE static QString picture(const QString &name) { return config().backendUrl.toString() + "/demo/" + name; }

    Q_INVOKABLE static StoredFile file(const QString &id, const QString &name) { return {.id = id, .name = name}; }

    // A failure comes from running a read that throws. The flags are set afterwards, so they win
    // over what that read left: false, true, true shows a failed reload of a page that already had
    // data.
    Q_INVOKABLE Reading reading(bool busy, bool loaded, bool failed)
    {
        struct Owner : FlowOwner {
            Reading state;
            void fail()
            {
                read(state, refuse(), [](int) {});
            }
            static Task<int> refuse()
            {
                // Never reaches the co_return, but that line makes this a coroutine. Without it
                // the exception would leave refuse() at once, before read had a task to watch.
                throw BackendError(BackendError::Kind::Connection, {}, "No answer");
                co_return 0;
            }
        } owner;
        if (failed)
            owner.fail();
        owner.state.busy = busy;
        owner.state.loaded = loaded;
        return owner.state;
    }

    PermissionDecision lock() const
    {
        PlanFeature feature;
        feature.label = "Informes por curso";
        feature.description = "Quién avanza, quién se quedó y en qué clase.";
        return {PermissionDecision::Locked, {feature}, "Profesional"};
    }
    ProfileBadge badge() const { return {picture("consejo.png"), picture("consejo-dark.png"), "Consejo de Educación"}; }
    // One assignment and six steps are still to do. Fields left out keep their defaults.
    CertificateProgress course() const
    {
        return {.name = "Biología I",
            .institutionName = "Instituto Demo",
            .assignmentsDone = 2,
            .assignmentsTotal = 3,
            .stepsDone = 12,
            .stepsTotal = 18,
            .missing = {"Entregar el informe de laboratorio", "Ver \"La célula\""}};
    }
    CertificateProgress career() const
    {
        return {.kind = "career",
            .name = "Tecnicatura en Laboratorio",
            .mode = "external",
            .unitsDone = 3,
            .unitsTotal = 8,
            .issuerText = "Certifica el Consejo de Educación",
            .lightLogoUrl = picture("consejo.png"),
            .darkLogoUrl = picture("consejo-dark.png")};
    }
    QList<LibraryVideo> videos() const
    {
        // 754 seconds are 12:34 and 61 are 1:01, which tests the padding of seconds. The other
        // videos keep the default duration.
        return {{.id = "1", .displayName = "La célula", .durationSeconds = 754},
            {.id = "2", .displayName = "Repaso", .durationSeconds = 61},
            {.id = "3", .displayName = "Una clase con un nombre tan largo que no entra en un renglón de la lista, ni de lejos"},
            {.id = "4", .displayName = "Laboratorio 1"}, {.id = "5", .displayName = "Laboratorio 2"}};
    }
    QList<Submission> attempts() const
    {
        // Designated initializers have to follow the order in which the fields are declared, or
        // this doesn't compile.
        Submission corrected{.id = "2",
            .attemptNumber = 2,
            .status = "needs_correction",
            .submittedAt = QDateTime({2026, 4, 6}, {9, 7}),
            .grade = 62,
            .reviewNotes = "Falta la conclusión. Lo demás está muy bien."};
        // The sizes are 1.5 MiB, 700 MiB and, for the corrected file below, 340 KiB. The video
        // isn't ready, so a page can show both states side by side.
        corrected.files = {{.id = "1", .name = "Informe de laboratorio.pdf", .size = 1572864},
            {.id = "2",
                .name = "Video de la práctica, con las correcciones que pidió la coordinación en marzo.mp4",
                .size = 734003200,
                .isReady = false}};
        corrected.corrections = {{.id = "3", .name = "Informe corregido.pdf", .size = 348160}};
        // The later attempt goes first.
        return {corrected, {.id = "1", .status = "not_accepted", .reasonCode = "wrong_format"}};
    }
};

/// Takes a moment, and fails every other time.
class SampleAction : public ScreenState {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Action action READ action NOTIFY changed)

public:
    const Action &action() const { return m_action; }
    Q_INVOKABLE void start()
    {
        act(m_action, [this] { return work(); });
    }

private:
    Task<> work()
    {
        // Suspends without blocking the event loop, so the page stays alive and can show the
        // action as busy for 1.5 seconds.
        co_await QCoro::sleepFor(std::chrono::milliseconds(1500));
        // Flips before the test, so the first run fails, the second succeeds, the third fails
        // again.
        m_failing = !m_failing;
        if (m_failing)
            throw BackendError(BackendError::Kind::Connection, {}, "No answer");
    }

    Action m_action;
    bool m_failing = false;
};
