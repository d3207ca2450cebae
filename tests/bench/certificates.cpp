#include "certificate.h"
#include "givencertificates.h"
#include "measuredscreen.h"

/// From their answer on.
static double timeToFirstRows(MeasuredScreen &screen)
{
    QElapsedTimer timer;
    timer.start();
    const QByteArray question = R"({"p_org": ")" + shared<InstitutionContextStore>().current().id.toUtf8() + "\"}";
    const auto answer = backend().send("POST", "/rest/v1/rpc/org_certificates", question);
    while (!answer.isReady())
        passEvents();
    const double took = double(timer.nsecsElapsed()) / 1e6;
    timer.start();
    screen.open("GivenCertificatesScreen.qml");
    timeUntil(screen.window(), [&] { return screen.state<GivenCertificatesState>().certificates()->count() > 0; });
    return double(timer.nsecsElapsed()) / 1e6 - took;
}

int main(int argc, char *argv[])
{
    MeasuredScreen screen(argc, argv, "administracion@demo.test");
    screen.waitForInstitution();

    QList<double> firsts;
    for (int i = 0; i < 5; ++i) {
        screen.clear();
        QTest::qWait(500);
        firsts.append(timeToFirstRows(screen));
        while (!screen.state<GivenCertificatesState>().certificates()->isComplete())
            passEvents();
    }
    std::ranges::sort(firsts);
    printf("first %f\n", firsts[2]);

    ShownList &certificates = *screen.state<GivenCertificatesState>().certificates();
    printf("count %d\n", certificates.total());
    double letter = 0;
    for (const char *text : {"p", "pe", "persona 19", "tv-0777", ""}) {
        QTest::qWait(300);
        letter = std::max(letter, screen.timeOf([&] { certificates.setSearch(text); }));
    }
    printf("letter %f\n", letter);
    screen.scrollTable();
}
