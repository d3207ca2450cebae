/*
 * Exercises the form for a product's certificate against a test backend: reading, saving, failed
 * calls and two people editing at once. A form is given its kind and product id, then loaded, and
 * may be saved only after its reading has succeeded. The settings and the issuer are read and
 * written by separate calls, so the tests make one fail while the other works.
 */
#include "productcertificate.h"
#include "testbackend.h"

static const QString course = "c0000000-0000-4000-8000-000000000001"; ///< the platform certifies it

class ProductCertificateTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void init() { signIn("administracion@demo.test"); }

    void keepsWhatIsntSaved()
    {
        ProductCertificateState form;
        form.setProperty("kind", "course");
        form.setProperty("productId", course);
        // The first reading fails, so the form holds nothing that came from the backend.
        m_server.disturb({{"call", "rpc/get_product_certificate"}, {"times", 1}, {"fail", QJsonObject{{"status", 400}}}});
        form.load();
        QTRY_VERIFY(!form.reading().busy);
        form.setProperty("mode", "none");
        form.save();
        // Checked straight after save(), without waiting: the save must not even begin.
        QVERIFY2(!form.saving().busy && !form.isUnsaved(), "what wasn't read can't be written over");

        form.load();
        QTRY_VERIFY(form.reading().loaded);
        QSignalSpy saved(&form, &ProductCertificateState::saved);
        form.setProperty("mode", "external");
        // A blank link counts as none. With the instructions empty too, an external certificate
        // has nothing to offer and is refused.
        form.setProperty("url", " ");
        form.setProperty("instructions", "");
        form.save();
        QTRY_VERIFY(form.saving().failure().contains("enlace, las instrucciones"));
        form.setProperty("url", " https://certifica.example ");
        form.setProperty("criterion", "tps");
        form.setIssuer(0);
        // Loses the issuer's call once. The save as a whole counts as failed and the form stays
        // unsaved, so that a second save() can complete it.
        m_server.disturb({{"call", "rpc/set_product_certificate_issuer"}, {"times", 1}, {"drop", true}});
        form.save();
        QTRY_VERIFY(!form.saving().busy);
        QVERIFY(!form.saving().failure().isEmpty() && form.isUnsaved());
        form.save();
        QTRY_COMPARE(saved.size(), 1);
        QVERIFY(!form.isUnsaved());

        // A second form shows what the backend really has, not what the first one remembers; the
        // link has lost its surrounding spaces.
        ProductCertificateState again;
        again.setProperty("kind", "course");
        again.setProperty("productId", course);
        again.load();
        QTRY_VERIFY(again.reading().loaded);
        QCOMPARE(again.property("url").toString(), "https://certifica.example");
        QCOMPARE(again.property("criterion").toString(), "tps");
        QTRY_COMPARE(again.issuer(), 0);
    }

    void leavesAnIssuerThatItCouldntRead()
    {
        ProductCertificateState form;
        form.setProperty("kind", "course");
        form.setProperty("productId", "c0000000-0000-4000-8000-000000000002"); // another body certifies it
        // Only the issuer fails to be read; the settings load as usual and can be edited.
        m_server.disturb({{"call", "rpc/get_product_certificate_issuer"}, {"times", 1}, {"fail", QJsonObject{{"status", 400}}}});
        form.load();
        QTRY_VERIFY(form.reading().loaded && !form.issuerReading().failure().isEmpty());
        QSignalSpy saved(&form, &ProductCertificateState::saved);
        form.setProperty("instructions", "Pedilo en la secretaría.");
        form.save();
        QTRY_COMPARE(saved.size(), 1);
        form.loadIssuers();
        // An index of 0 or more after reading the issuers again means that the issuer is still
        // there: saving the instructions has not wiped what the form didn't know.
        QTRY_VERIFY(form.issuer() >= 0);
        QVERIFY(!form.isUnsaved());
    }

    void tellsWhatAColleagueHasChanged_data()
    {
        QTest::addColumn<QByteArray>("field");
        QTest::newRow("its settings") << QByteArray("url");
        QTest::newRow("its issuer") << QByteArray("issuerText");
    }
    void tellsWhatAColleagueHasChanged()
    {
        QFETCH(QByteArray, field);
        ProductCertificateState mine, theirs;
        // Both forms load before either saves, so "mine" still holds the old values when it tries
        // to write.
        for (ProductCertificateState *form : {&theirs, &mine}) {
            form->setProperty("kind", "course");
            form->setProperty("productId", "c0000000-0000-4000-8000-000000000002"); // another body certifies it
            form->load();
            QTRY_VERIFY(form->reading().loaded && form->issuer() >= 0);
        }
        theirs.setProperty(field.constData(), "https://suya.example");
        QSignalSpy saved(&theirs, &ProductCertificateState::saved);
        theirs.save();
        QTRY_COMPARE(saved.size(), 1);
        mine.setProperty(field.constData(), "https://mia.example");
        mine.save();
        QTRY_VERIFY(!mine.saving().busy);
        // The refusal has to name the colleague's value, not just say that something has changed.
        QVERIFY2(mine.saving().failure().contains("suya.example"), qPrintable(mine.saving().failure()));
    }

    void reachesWhoHasFinishedAlready()
    {
        // Clears earlier certificates and settings, so that those counted below come from the call
        // that follows.
        for (const char *table : {"certificates", "product_certificates"})
            m_server.database().run(QByteArray("delete from ") + table + " where product_id = ?", {course});
        wait(backend().call("set_product_certificate", {{"p_type", "course"}, {"p_id", course}, {"p_mode", "platform"}}));
        // ?1 is bound once and used twice. Counts each user with progress in the course once, if
        // course_completion() gives the state "aprobado".
        const int graduates = m_server.database()
                                  .value("select count(*) from (select distinct user_id from step_progress where course_id = ?1) "
                                         "where course_completion(user_id, ?1) ->> 'state' = 'aprobado'",
                                      {course})
                                  .toInt();
        // Without a graduate the next comparison would pass as 0 against 0.
        QVERIFY(graduates > 0);
        QCOMPARE(m_server.database().value("select count(*) from certificates where product_id = ?", {course}), graduates);
    }

    void othersAreToldWhoDecides()
    {
        signIn("instructor@demo.test"); // who teaches it
        ProductCertificateState form;
        form.setProperty("kind", "course");
        form.setProperty("productId", course);
        form.load();
        QTRY_VERIFY(form.reading().loaded);
        QVERIFY(form.property("closed").toBool());
    }

private:
    // Made once for the whole class, so what one test saves is still there for the next. Only the
    // sign-in is repeated by init().
    TestBackend m_server;
};

QTEST_MAIN(ProductCertificateTest)
#include "certificate_test.moc"
