/*
 * Opens the certificates screen five times and prints the median time from the answer to the first
 * rows. Then it times searches in the full list and scrolls the table.
 */
#include "certificate.h"
#include "givencertificates.h"
#include "measuredscreen.h"

/// From their answer on.
static double timeToFirstRows(MeasuredScreen &screen)
{
    // Installed before the screen opens, or it could miss the reply it has to recognise.
    const AnswerTimer answer("/org_certificates");
    screen.open("GivenCertificatesScreen.qml");
    timeUntil(screen.window(), [&] { return screen.state<GivenCertificatesState>().certificates()->count() > 0; });
    return answer.elapsed();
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
        // The other rows come in before the screen is cleared, so that no load runs on into the
        // next round.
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
        // Keeps the slowest of the searches.
        letter = std::max(letter, screen.timeOf([&] { certificates.setSearch(text); }));
    }
    printf("letter %f\n", letter);
    screen.scrollTable();
}
