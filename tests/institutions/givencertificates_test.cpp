/*
 * Drives the states behind issuing, listing and revoking certificates, and behind an institution's
 * certificate template, against a TestBackend with its own database. A test acts through a state
 * object, waits for it with QTRY macros or waitUntil(), and compares what it reports with SQL or
 * with what another user sees. Faults are set with disturb() ahead of the call they are meant for.
 * The service is made anew for a test function, while the temporary folder lasts as long as the
 * test object.
 */
#include "givencertificates.h"

#include "certificatesscreen.h"
#include "certificatetemplate.h"
#include "fakeoutside.h"
#include "givecertificate.h"
#include "institutioncontextstore.h"
#include "studentcertificates.h"
#include "testbackend.h"
#include "userstores.h"

#include <QImage>
#include <QTemporaryDir>

class GivenCertificatesTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init()
    {
        m_service = std::make_unique<TestBackend>();
        beStaff();
    }
    void cleanup() { m_service.reset(); }

    void fromItsIssueToItsRevocation();
    void anothersIsStoredOnce();
    void keepsTheTemplateItHas();

private:
    // Signing in comes first, since the stores are started for the current user's id. The wait
    // matters because dialog() reads the institution's id from the shared store and would
    // otherwise hand on an empty one.
    static void beStaff()
    {
        signIn("administracion@demo.test");
        startOwnStores(backend().currentUserId());
        QTRY_VERIFY(!shared<InstitutionContextStore>().current().id.isEmpty());
    }
    QString value(const QByteArray &sql) { return m_service->database().value(sql).toVariant().toString(); }
    std::unique_ptr<GiveCertificateState> dialog()
    {
        auto form = std::make_unique<GiveCertificateState>();
        form->setProperty("institutionId", shared<InstitutionContextStore>().current().id);
        form->setProperty("userId", value("select id from profiles where email = 'estudiante@demo.test'"));
        form->reload();
        return form;
    }
    // Makes a file of an exact size without writing content, since resize() fills it with zeros.
    // That is enough to test size limits, and it gives a .png that is no picture.
    QString file(const QString &name, qint64 size)
    {
        QFile file(m_folder.filePath(name));
        if (!file.open(QFile::WriteOnly) || !file.resize(size))
            qFatal("No room for %s", qPrintable(name));
        return file.fileName();
    }

    std::unique_ptr<TestBackend> m_service;
    QTemporaryDir m_folder;
};

void GivenCertificatesTest::fromItsIssueToItsRevocation()
{
    const auto form = dialog();
    QTRY_VERIFY(form->canIssue());
    const auto targets = form->property("targets").value<QList<CertificateTarget>>();
    // The demo data must hold a target not yet given to this student, for the result of find() is
    // dereferenced straight away.
    const CertificateTarget target = *std::ranges::find(targets, false, &CertificateTarget::given);
    form->setProperty("target", QVariant::fromValue(target));
    const int before = value("select count(*) from certificates").toInt();
    QSignalSpy given(form.get(), &GiveCertificateState::given);
    // It is given, though the answer never comes.
    m_service->disturb({{"call", "rpc/org_issue_certificate"}, {"lose", true}, {"times", 1}});
    form->give();
    // One signal and one more row: the form has to find out that the certificate exists, instead
    // of reporting a failure or issuing it twice.
    QTRY_COMPARE(given.count(), 1);
    QCOMPARE(value("select count(*) from certificates").toInt(), before + 1);

    // A default Certificate with an empty id stands for not found; the check of the student's tab
    // below relies on that.
    const auto own = [&target](const QList<Certificate> &certificates) {
        const auto found = std::ranges::find(certificates, target.name, &Certificate::title);
        return found == certificates.end() ? Certificate() : *found;
    };
    // Leaves the student signed in, so beStaff() is needed before going on as staff. The QTRY
    // macros contain a plain return and don't fit a lambda that returns a value, hence
    // waitUntil().
    const auto studentSees = [&] {
        signIn("estudiante@demo.test");
        CertificatesScreenState screen;
        waitUntil([&] { return screen.reading().loaded; });
        return own(static_cast<Rows<Certificate> *>(screen.issued())->all());
    };
    QVERIFY(studentSees().canOpen());

    beStaff();
    GivenCertificatesState list;
    auto *rows = static_cast<ShownRows<Certificate> *>(list.certificates());
    QTRY_VERIFY(rows->isComplete() && list.reading().loaded);
    const Certificate certificate = own(rows->shown());
    list.revoke(certificate, "mal");
    QTRY_COMPARE(list.revoking().failure(), "Escribí el motivo (al menos 10 caracteres).");
    m_service->disturb({{"call", "rpc/org_revoke_certificate"}, {"lose", true}, {"times", 1}});
    list.revoke(certificate, "El nombre estaba mal escrito.");
    QTRY_VERIFY(!list.revoking().busy);
    QCOMPARE(list.revoking().failure(), "");
    QTRY_VERIFY(rows->rowOf(certificate.id) < 0);
    rows->filter("revoked", {});
    QVERIFY(own(rows->shown()).isRevoked);
    // The two readers differ: this tab drops a revoked certificate, while the student's own screen
    // keeps it along with the reason.
    StudentCertificatesState tab;
    tab.setProperty("userId", form->property("userId"));
    tab.reload();
    QTRY_VERIFY(tab.reading().loaded);
    QVERIFY(own(static_cast<Rows<Certificate> *>(tab.certificates())->all()).id.isEmpty());
    QCOMPARE(studentSees().revokeReason, "El nombre estaba mal escrito.");
}

void GivenCertificatesTest::anothersIsStoredOnce()
{
    FakeOutside outside;
    const auto form = dialog();
    form->setWay(GiveCertificateState::File);
    form->setProperty("title", " Modelado ");
    form->setProperty("issuer", "Consejo");
    // 15 << 20 is 15728640 bytes, so this file is one byte over the limit. The path in answers is
    // what pickFile() gets in place of a file dialog.
    outside.answers = {file("grande.pdf", (15 << 20) + 1)};
    form->pickFile();
    QCOMPARE(form->fileProblem(), "El archivo puede pesar hasta 15 MB.");
    outside.answers = {file("diploma.pdf", 2000)};
    form->pickFile();
    QCOMPARE(form->fileProblem(), "");

    // The first give() fails when the certificate is added, the second goes through. One row for
    // diploma.pdf after both shows that the retry didn't store the file twice.
    m_service->disturb({{"call", "rpc/org_add_external_certificate"}, {"times", 1}, {"fail", QJsonObject{{"status", 400}}}});
    form->give();
    QTRY_VERIFY(!form->giving().failure().isEmpty());
    QSignalSpy given(form.get(), &GiveCertificateState::given);
    form->give();
    QTRY_COMPARE(given.count(), 1);
    QCOMPARE(value("select count(*) from org_storage_files where original_name = 'diploma.pdf'"), "1");
    QCOMPARE(
        value(
            "select c.title || c.kind from certificates c join org_storage_files f on f.id = c.file_id where f.original_name = 'diploma.pdf'"),
        "Modeladouploaded");

    form->setWay(GiveCertificateState::Link);
    form->give();
    QVERIFY(!form->linkProblem().isEmpty());
    form->setProperty("link", "http://a.bc");
    form->give();
    QTRY_COMPARE(form->giving().failure(), "La dirección tiene que empezar con https:// y no llevar espacios.");
}

void GivenCertificatesTest::keepsTheTemplateItHas()
{
    FakeOutside outside;
    CertificateTemplateState design;
    QTRY_VERIFY(design.reading().loaded);
    const auto replaceWith = [&](const QString &path) {
        outside.answers = {path};
        design.replace();
        waitUntil([&] { return !design.changing().busy; });
        return design.changing().failure();
    };
    const QString picture = m_folder.filePath("plantilla.png");
    QImage blank(297, 210, QImage::Format_RGB32);
    blank.fill(Qt::white);
    QVERIFY(blank.save(picture));
    m_service->disturb({{"call", "rpc/set_org_certificate_template"}, {"times", 1}, {"lose", true}});
    QCOMPARE(replaceWith(picture), "");
    const QString url = design.property("url").toString();
    QVERIFY(!url.isEmpty());
    QCOMPARE(value("select certificate_template_url from organizations where id like 'b%1'"), url);

    // 5 << 20 is 5242880, and one byte more is refused. The next file is small enough but holds
    // 500 zero bytes, so its suffix alone doesn't make it a picture.
    QCOMPARE(replaceWith(file("enorme.png", (5 << 20) + 1)), "La plantilla puede pesar hasta 5 MB.");
    QCOMPARE(replaceWith(file("rota.png", 500)), "Elegí una imagen PNG, JPG o WEBP.");
    // The new one is stored, but can't be used.
    m_service->disturb({{"call", "rpc/set_org_certificate_template"}, {"times", 1}, {"fail", QJsonObject{{"status", 500}}}});
    QVERIFY(!replaceWith(picture).isEmpty());
    QCOMPARE(design.property("url").toString(), url);

    // A colleague's new one isn't taken for the one that the question was about.
    m_service->database().run(
        "update organizations set certificate_template_url = 'https://a.test/nueva.png' where id like 'b%1'");
    // The state still holds the former address, so the first remove() fails and brings in the
    // colleague's. The second is about the address now shown and clears it.
    design.remove();
    QTRY_VERIFY(design.removing().failure().contains("Plantilla: "));
    QTRY_COMPARE(design.property("url").toString(), "https://a.test/nueva.png");
    design.remove();
    QTRY_COMPARE(design.property("url").toString(), "");
    QCOMPARE(value("select certificate_template_url from organizations where id like 'b%1'"), "");

    auto left = std::make_unique<CertificateTemplateState>();
    QTRY_VERIFY(left->reading().loaded);
    outside.answers = {picture};
    // The delay keeps the upload under way while the state is destroyed. The column was empty just
    // before, so an address in it comes from this replacement.
    m_service->disturb({{"call", "functions/upload-org-logo"}, {"times", 1}, {"delay_ms", 100}});
    left->replace();
    QVERIFY(left->changing().busy);
    left.reset(); // somebody goes on to another page
    QTRY_VERIFY(!value("select certificate_template_url from organizations where id like 'b%1'").isEmpty());

    // What was given before stays as it was.
    signIn("estudiante@demo.test");
    const QJsonArray given = wait(backend().call("my_certificates")).toArray();
    QVERIFY(!given.isEmpty());
    for (const QJsonValue &certificate : given)
        QVERIFY(certificate["template_url"].isNull());
}

QTEST_MAIN(GivenCertificatesTest)
#include "givencertificates_test.moc"
