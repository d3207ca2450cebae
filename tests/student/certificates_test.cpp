/*
 * Checks certificates at two levels: file name, PDF and parsing work on plain values, while the
 * screen's state and the search for a course's certificate run against a test server. In the
 * latter the server is created first, then the student signs in, and only then is anything loaded.
 */
#include "certificatepdf.h"
#include "certificatesscreen.h"
#include "testbackend.h"

class CertificatesTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void namesItsFile_data();
    void namesItsFile();
    void oddRowsStayHonest();
    void progressFailsAlone();
    void aFinishedCourseLeadsToItsCertificate();
};

void CertificatesTest::namesItsFile_data()
{
    QTest::addColumn<QString>("title");
    QTest::addColumn<QString>("name");
    // The colon, slash and question mark go, the two spaces become one underscore, and the comma
    // and ñ stay.
    QTest::newRow("signs") << "Curso: Diseño/Web,  2024?" << "certificado_Curso_DiseñoWeb,_2024.pdf";
    // No character of the title survives, so the code takes its place.
    QTest::newRow("nothing left") << "???" << "certificado_C-1.pdf";
}

void CertificatesTest::namesItsFile()
{
    QFETCH(QString, title);
    const Certificate certificate{.code = "C-1", .title = title};
    QTEST(certificateFileName(certificate), "name");
    QVERIFY(buildCertificatePdf(certificate, {}).startsWith("%PDF"));
}

void CertificatesTest::oddRowsStayHonest()
{
    // Neither date can be read. The day is then left empty, but any value in revoked_at still
    // counts as revoked.
    const Certificate undated = parseCertificate({{"id", "1"}, {"issued_at", "ayer"}, {"revoked_at", "hace poco"}});
    QCOMPARE(undated.issuedDay(), "");
    QVERIFY(undated.isRevoked && !undated.canOpen());
    // An external certificate without an address has nothing to open.
    QVERIFY(!parseCertificate({{"id", "1"}, {"kind", "external_link"}}).canOpen());
}

void CertificatesTest::progressFailsAlone()
{
    TestBackend service;
    signIn("estudiante@demo.test");
    // Fails once only, so the reload further down succeeds.
    service.disturb({{"call", "rpc/my_certificate_progress"}, {"times", 1}, {"drop", true}});
    CertificatesScreenState screen;
    QTRY_VERIFY(screen.reading().loaded && !screen.progressReading().busy);
    // The certificates already issued are there although the progress beside them failed.
    QCOMPARE(screen.issued()->rowCount(), 2);
    QVERIFY(!screen.progressReading().failure().isEmpty());
    screen.reload();
    QTRY_VERIFY(screen.progress()->rowCount() > 0);

    // One that the institution gives before the work is done isn't on its way any more.
    const int coming = screen.progress()->rowCount();
    // Title and issuer are copied from the course and its institution, as the certificate is
    // matched with the course by them.
    service.database().run(
        "insert into certificates (code, kind, scope, organization_id, user_id, title, issuer_name) select 'C-1', 'issued', 'course',"
        " o.id, ?, c.name, o.name from courses c join organizations o on o.id = organization_id"
        " where c.name = 'Modelado de edificios desde cero'",
        {backend().currentUserId()});
    screen.reload();
    QTRY_COMPARE(screen.progress()->rowCount(), coming - 1);
}

void CertificatesTest::aFinishedCourseLeadsToItsCertificate()
{
    TestBackend service;
    signIn("estudiante@demo.test");
    const QString finished = "c0000000-0000-4000-8000-000000000006";
    QVERIFY(wait(loadCourseCertificate(finished)).isGiven());
    // Has no condition, so every certificate is revoked, whichever one belongs to this course.
    service.database().run("update certificates set revoked_at = now()");
    const CertificateProgress revoked = wait(loadCourseCertificate(finished));
    QVERIFY(!revoked.isGiven() && !revoked.isOpen());
    // Another institution has a course by that name.
    service.database().run("update certificates set revoked_at = null, issuer_name = 'Centro Aconcagua'");
    QVERIFY(!wait(loadCourseCertificate(finished)).isGiven());
}

QTEST_MAIN(CertificatesTest)
#include "certificates_test.moc"
