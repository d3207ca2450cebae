/*
 * Checks how a student's courses are grouped into the products they belong to, and how the chosen
 * product tells which steps are still locked. The grouping is a table of cases: each row's JSON is
 * parsed, grouped with the course work and written as one line of text to compare. The locks are
 * read from a test backend whose connection is cut on purpose, before and after the first
 * successful reading.
 */
#include "productchoice.h"
#include "testbackend.h"

#include <QtTest>

// Writes each product as its id, its courses joined by "+", and done/total, in the order given, so
// that one comparison covers order, membership and sums.
static QString describe(const QList<LearningProduct> &products)
{
    QStringList texts;
    for (const LearningProduct &product : products)
        texts.append(QString("%1 %2 %3/%4").arg(product.id, product.courseIds.join('+')).arg(product.done).arg(product.total));
    return texts.join(", ");
}

class ProductsTest : public QObject {
    Q_OBJECT

private Q_SLOTS:
    void groupsWorkByProduct_data()
    {
        QTest::addColumn<QList<CourseWork>>("work");
        QTest::addColumn<QByteArray>("products");
        QTest::addColumn<QString>("groups");
        // The numbers are the total and then what is done, so 3, 1 is shown as 1/3.
        const CourseWork a{"a", "Zeta", 3, 1}, b{"b", "alfa", 2, 2}, none{"c", "Sin nada", 0, 0};
        // Each course becomes a group of its own. "alfa" comes before "Zeta" because case doesn't
        // count, and the course with a total of 0 is left out.
        QTest::newRow("courses of no product") << QList{a, b, none} << QByteArray("[]") << "course:b b 2/2, course:a a 1/3";
        // The career lists b, a, b, c and null: b counts once, c has no work here and null is
        // skipped, which leaves b+a with 2+1 of 2+3, so 3/5. The entry without a type is taken as
        // a course.
        QTest::newRow("by kind, then by name, each course once and in the product's order")
            << QList{a, b} << QByteArray(R"([{"product_type":"bundle","product_id":"1","product_name":"A","course_ids":["b"]},
                {"product_type":"career","product_id":"1","product_name":"a","course_ids":["b","a","b","c",null]},
                {"product_type":"program","product_id":"1","product_name":"b","course_ids":["a"]},
                {"product_type":"program","product_id":"2","product_name":"A","course_ids":["a"]},
                {"product_id":"a","product_name":"Zeta","course_ids":["a"]}])")
            << "course:a a 1/3, program:2 a 1/3, program:1 a 1/3, career:1 b+a 3/5, bundle:1 b 2/2";
        // The repeated product appears once. The ones without an id, without courses, or with a
        // course that has no work here give no group.
        QTest::newRow("told twice, without an id, and without work")
            << QList{a} << QByteArray(R"([{"product_id":"a","course_ids":["a"]},{"product_id":"a","course_ids":["a"]},
                {"product_name":"Nada","course_ids":["a"]},{"product_id":"x"},{"product_id":"c","course_ids":["c"]}])")
            << "course:a a 1/3";
    }

    void groupsWorkByProduct()
    {
        QFETCH(QList<CourseWork>, work);
        QFETCH(QByteArray, products);
        const QJsonArray rows = QJsonDocument::fromJson(products).array();
        QTEST(describe(groupWorkByProduct(work, parseLearningProducts(rows))), "groups");
    }

    void knowsWhatIsLocked()
    {
        const QString modelling = "c0000000-0000-4000-8000-000000000001";
        const QString lastAssignment = "c0010303-0000-4000-8000-000000000000";
        TestBackend service;
        signIn("estudiante@demo.test");
        const QList<LearningProduct> products = wait(loadMyLearningProducts());
        ProductChoice choice;
        // Chosen before the products are known; set() below is what fills in its name and courses.
        choice.choose("career:d4000000-0000-4000-8000-000000000001");
        service.disturb({{"call", "rest/courses"}, {"times", 1}, {"drop", true}});
        choice.set({{modelling, "Modelado", 2, 0}}, products);
        QCOMPARE(choice.chosen().name, "Diplomatura en Gestión de Obras");
        // The product is narrowed to the courses there is work for, here a single one.
        QCOMPARE(choice.chosen().courseIds, QStringList(modelling));
        QVERIFY(choice.reading().busy);
        // What can't be read keeps nobody waiting, and is tried again.
        QTRY_VERIFY(!choice.reading().busy);
        // As long as nothing could be read, nothing counts as locked.
        QVERIFY(!choice.locks(lastAssignment));
        QTRY_COMPARE(choice.blocker(lastAssignment), "Vistas, escalas y láminas");

        // What is known stays while it can't be read again.
        service.disturb({{"call", "rest/courses"}, {"times", 1}, {"drop", true}});
        choice.set({{modelling, "Modelado", 2, 0}}, products);
        // Waits until the second reading has really been cut; otherwise the check below could pass
        // before anything went wrong.
        service.waitUntilDisturbed();
        service.settle();
        QVERIFY(choice.reading().loaded && choice.locks(lastAssignment));

        choice.choose({});
        QVERIFY(choice.chosen().id.isEmpty());
    }
};

QTEST_MAIN(ProductsTest)
#include "products_test.moc"
