/*
 * Checks that rich text, kept as a JSON array of inserts, becomes the expected HTML, and that
 * media embeds survive being written and read back. Table rows pair an input with its exact
 * output, and document() and htmlOf() let both be written with single quotes. Formats of the right
 * type and accepted hosts are kept, texts are escaped, and an embed that can't be shown leaves a
 * placeholder. A last table feeds pasted links and frame code to the parser, which rebuilds the
 * address instead of passing the pasted one on.
 */
#include "deltahtml.h"
#include "embeds.h"
#include "shared.h"

#include <QJsonDocument>
#include <QTest>

class HtmlTest : public QObject {
    Q_OBJECT

    // Texts stand here with ' for ".
    static QJsonArray document(QByteArray json) { return QJsonDocument::fromJson(json.replace('\'', '"')).array(); }
    // Quotes around attributes turn into ' here, while those from a text arrive as entities and
    // stay recognisable. One left unescaped would show up as a plain ' and fail the comparison.
    static QString htmlOf(const QJsonArray &document) { return convertDeltaToHtml(document).replace('"', '\''); }

private Q_SLOTS:
    void cleanupTestCase() { deleteSharedObjects(); }

    void html_data()
    {
        QTest::addColumn<QByteArray>("json");
        QTest::addColumn<QString>("html");
        // The json column holds a QByteArray, so the literal is converted; streamed as it is, it
        // would become a QString and not fit the column.
        const auto row = [](const char *name, const char *json, const char *html) {
            QTest::newRow(name) << QByteArray(json) << QString(html);
        };
        row("nothing", "[]", "");
        row("one line without its end", "[{'insert':'Hola'}]", "<p>Hola</p>");
        // Three line ends in a row give no empty paragraphs between a and b.
        row("empty lines", "[{'insert':'a\\n\\n\\nb\\n'}]", "<p>a</p><p>b</p>");
        // The nesting is fixed whatever the order of the attributes: bold innermost, then italic,
        // underline and size, with the link around them all.
        row("all formats at once",
            "[{'insert':'x','attributes':{'bold':true,'italic':true,'underline':true,'size':'large','link':'https://a.example'}}]",
            "<p><a href='https://a.example' target='_blank' rel='noopener noreferrer'><span class='tvlo-sz-large'><u><em><strong>x</strong></em></u></span></a></p>");
        // A value of the wrong type counts as no format: the text 'true' isn't bold and the number
        // 1 isn't italic.
        row("formats of other types", "[{'insert':'x','attributes':{'bold':'true','size':'0','italic':1}}]", "<p>x</p>");
        // The attributes of a line sit on the line end that closes it. Neighbouring items of one
        // kind share a list, another kind starts a new one, and list wins over header. Unlike an
        // empty paragraph, an empty item stays.
        row("lists",
            "[{'insert':'a'},{'insert':'\\n','attributes':{'list':'bullet'}},{'insert':'\\n','attributes':{'list':'bullet','header':1}},"
            "{'insert':'c'},{'insert':'\\n','attributes':{'list':'ordered'}},{'insert':'d\\n'}]",
            "<ul><li>a</li><li></li></ul><ol><li>c</li></ol><p>d</p>");
        // A heading wins over a quote on the same line. Level 4 and the text '1' are no headings,
        // so both lines fall back to paragraphs.
        row("headings and quotes",
            "[{'insert':'a'},{'insert':'\\n','attributes':{'header':2,'blockquote':true}},{'insert':'b'},{'insert':'\\n','attributes':{'blockquote':true}},"
            "{'insert':'c'},{'insert':'\\n','attributes':{'header':4}},{'insert':'d'},{'insert':'\\n','attributes':{'header':'1'}}]",
            "<h2>a</h2><blockquote>b</blockquote><p>c</p><p>d</p>");

        row("markup in a text", "[{'insert':'<img src=x onerror=\\u0027a()\\u0027> & \\'b\\''}]",
            "<p>&lt;img src=x onerror=&#39;a()&#39;&gt; &amp; &quot;b&quot;</p>");
        // Neither a leading space nor capitals hide the scheme. The link is dropped but its text
        // stays, so x and y run together.
        row("links that run",
            "[{'insert':'x','attributes':{'link':' JavaScript:a(0);'}},{'insert':'y','attributes':{'link':'data:text/html,z'}}]",
            "<p>xy</p>");
        // The address is accepted and keeps its space and capitals, but its quote is escaped and
        // so can't end the attribute.
        row("a link that breaks out", "[{'insert':'x','attributes':{'link':' HTTPS://a.example/\\'onclick=\\'a(0);'}}]",
            "<p><a href=' HTTPS://a.example/&quot;onclick=&quot;a(0);' target='_blank' rel='noopener noreferrer'>x</a></p>");
        row("a frame of anybody's", "[{'insert':{'external_video':{'embed_url':'https://evil.example/video/1'}}}]",
            "<div class='unknown-embed'>Contenido no disponible.</div>");
        // A known host stands in this address, but behind another scheme, so finding its name
        // somewhere in the text is not enough.
        row("a frame that runs", "[{'insert':{'external_video':{'embed_url':'javascript:a(0);//player.vimeo.com/video/1'}}}]",
            "<div class='unknown-embed'>Contenido no disponible.</div>");
        row("a picture", "[{'insert':{'tvlo_image':{'file_id':'f\\'1','name':'<b>','width':10}}}]",
            "<div class='tvlo-img tvlo-img-w' style='width:10%' data-file-id='f&quot;1' title='&lt;b&gt;'><div class='tvlo-img-ph'>Cargando imagen…</div></div>");
        // A width given as text is ignored, class and style included, and a missing name leaves an
        // empty title.
        row("a picture of another width", "[{'insert':{'tvlo_image':{'file_id':'f','width':'50'}}}]",
            "<div class='tvlo-img' data-file-id='f' title=''><div class='tvlo-img-ph'>Cargando imagen…</div></div>");
        // Five entries give three placeholders: an unknown kind, an empty object and a picture
        // without an object for its data. The number 7 as insert and the bare 9 leave nothing.
        row("what nobody knows", "[{'insert':{'script':{'src':'x'}}},{'insert':{}},{'insert':{'tvlo_image':'f'}},{'insert':7},9]",
            "<div class='unknown-embed'>Contenido no soportado aún en esta versión.</div><div class='unknown-embed'>Contenido no soportado aún en esta versión.</div><div class='unknown-embed'>Contenido no soportado aún en esta versión.</div>");
    }
    void html()
    {
        QFETCH(QByteArray, json);
        QTEST(htmlOf(document(json)), "html");
    }

    void videos()
    {
        // The id holds a double quote after the replacement, to be escaped in the HTML but
        // returned unchanged in the list of ids.
        const QJsonArray text = document(
            "[{'insert':{'tvlo_video':{'video_id':'v\\'1','title':'<T>','duration_seconds':75,'thumbnail_url':'http://img.video.example/1.jpg'}}},"
            "{'insert':{'tvlo_video':{'video_id':'v2'}}},{'insert':{'tvlo_video':{'video_id':'v2'}}},"
            "{'insert':{'external_video':{'embed_url':'https://player.vimeo.com/video/7?title=0&h=ab1'}}}]");
        const QString html = htmlOf(text);
        // 75 seconds are shown as 1:15. The missing manifest address still gets its attribute,
        // left empty.
        QVERIFY(html.contains(
            "data-video-id='v&quot;1' data-manifest-url='' data-title='&lt;T&gt;' data-duration='1:15' data-deferred='1'>"));
        // The thumbnail has a plain http address, so no poster is written; the same host with
        // https is kept in embedsComeBackAsTheyWere().
        QVERIFY(!html.contains("poster"));
        // Of the stored query only h is carried over, behind the fixed parameters.
        QVERIFY(html.contains(
            "<iframe src='https://player.vimeo.com/video/7?title=0&amp;byline=0&amp;portrait=0&amp;pip=0&amp;dnt=1&amp;h=ab1'"));
        // v2 occurs twice and is listed once, in order of appearance; the external video adds no
        // id.
        QCOMPARE(collectDeltaVideoIds(text), QStringList({"v\"1", "v2"}));
    }

    void rowsGetHtmlInPlaceOfTheirDocument()
    {
        // text_delta is itself a text with JSON in it, so its quotes and line end are escaped once
        // more than in the other tests.
        const QJsonArray rows = document(
            "[{'id':1,'text_delta':'[{\\'insert\\':\\'a\\\\n\\'}]','html':'<script>'},{'id':2,'html':'<b>','text_delta':'{'},{'id':3}]");
        // An html that came with a row is never kept: row 1 gets a converted one, and row 2, whose
        // document can't be parsed, is left with none.
        QCOMPARE(replaceTextDeltasWithHtml(rows), document("[{'id':1,'html':'<p>a</p>'},{'id':2},{'id':3}]"));
    }

    void embedsComeBackAsTheyWere()
    {
        const PickedLibraryVideo video{"v1", "Título", 75, "https://img.video.example/1.jpg"};
        QCOMPARE(libraryVideoFromEmbed(makeLibraryVideoEmbed(video)), video);
        // This host merely ends in the same letters as the accepted one and is no subdomain of it,
        // so the thumbnail is emptied while the video itself stays.
        QCOMPARE(
            libraryVideoFromEmbed(makeLibraryVideoEmbed({"v1", "", 0, "https://evilvideo.example/1.jpg"}))->thumbnailUrl, "");
        const EditorImageEmbed image{"f1", "Plano", 100};
        QCOMPARE(storedImageFromEmbed(makeResourceImageEmbed(image)), image);
        // 100 is a valid width, as shown above; 150 is out of range and comes back as no width,
        // not as a clipped one.
        QCOMPARE(storedImageFromEmbed(makeResourceImageEmbed({"f1", "", 150}))->width, std::nullopt);
        const auto link = parseExternalVideoInput("vimeo.com/7/ab1");
        QCOMPARE(externalVideoFromEmbed(makeExternalVideoEmbed(*link)), link);
        QVERIFY(!externalVideoFromEmbed({"external_video", {{"provider", "vimeo"}, {"video_id", "7"}}}));
    }

    void externalLinks_data()
    {
        QTest::addColumn<QString>("pasted");
        QTest::addColumn<QString>("embedUrl");
        const QString vimeo = "https://player.vimeo.com/video/76979871?title=0&byline=0&portrait=0&pip=0&dnt=1";
        const QString id(20, 'a');
        QTest::newRow("vimeo") << " www.vimeo.com/76979871 " << vimeo;
        // Frame code is accepted with capitals, spaces around the equals sign and single quotes.
        // From its query h survives and x is dropped.
        QTest::newRow("vimeo, private, as code")
            << "<div><IFRAME width=1 SRC = 'https://player.vimeo.com/video/76979871?h=ab12&x=1'></iframe>" << vimeo + "&h=ab12";
        QTest::newRow("vimeo, no number") << "https://vimeo.com/about" << "";
        QTest::newRow("wistia") << "https://team.wistia.com/medias/abc123"
                                << "https://fast.wistia.net/embed/iframe/abc123?videoFoam=true&chromeless=false";
        // The name ends in wistia.com without a dot before it, so it is another host.
        QTest::newRow("not wistia") << "https://notwistia.com/medias/abc123" << "";
        QTest::newRow("drive") << "https://drive.google.com/file/d/" + id + "/view?usp=sharing"
                               << "https://drive.google.com/file/d/" + id + "/preview";
        QTest::newRow("drive, by query") << "drive.google.com/open?id=" + id
                                         << "https://drive.google.com/file/d/" + id + "/preview";
        // mid(1) leaves 19 characters, one fewer than the id accepted above.
        QTest::newRow("drive, short id") << "https://drive.google.com/file/d/" + id.mid(1) << "";
        QTest::newRow("another provider") << "https://www.youtube.com/watch?v=abcdefghijk" << "";
        QTest::newRow("nothing") << "" << "";
    }
    void externalLinks()
    {
        QFETCH(QString, pasted);
        // A refused link becomes a default one with an empty address, which is why the refused
        // rows expect an empty text.
        QTEST(parseExternalVideoInput(pasted).value_or(ExternalVideoLink()).embedUrl, "embedUrl");
    }
};

QTEST_GUILESS_MAIN(HtmlTest)
#include "html_test.moc"
