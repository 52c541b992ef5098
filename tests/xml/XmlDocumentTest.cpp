/*
 * Checks the XML parser, the tree it builds and the writer against one another. Trees made in
 * memory are written and parsed again, a text in the writer's own layout must come back unchanged,
 * and faulty texts must throw a ParsingException with the right code and place. The larger tests
 * take their texts from data functions, whose columns the test of the same name fetches. The last
 * tests work on the tree alone: lookups that find nothing, copies and removals.
 */
#include "xml/XmlParser.h"

#include <QtTest>

using namespace AdvXMLParser;
using Code = ParsingException::Code;

namespace
{

// The writer puts this line before the root, so expected texts have to start with it.
const std::string kDeclaration = "<?xml version=\"1.0\" encoding=\"UTF-8\"?>\n";

} // namespace

class XmlDocumentTest : public QObject
{
    Q_OBJECT

private slots:
    void keepsEveryText_data();
    void keepsEveryText();
    void writesWhatItRead();
    void tellsWhereTheFaultIs_data();
    void tellsWhereTheFaultIs();
    void refusesHostileTexts_data();
    void refusesHostileTexts();
    void readsUtf16();
    void skipsDocumentTypes();
    void lookupsOfNothingAreHarmless();
    void editsTheTree();
};

void XmlDocumentTest::keepsEveryText_data()
{
    QTest::addColumn<QByteArray>("text");
    QTest::newRow("markup") << QByteArray("a<b>&\"c\"'d'&amp;");
    QTest::newRow("line breaks") << QByteArray("one\ntwo\r\nthree\tfour");
    // The literal is split because b is a hex digit and would otherwise become part of the escape
    // before it.
    QTest::newRow("control characters") << QByteArray("a\x01\x1f\x7f"
                                                      "b");
    QTest::newRow("beyond the basic plane") << QByteArray("\xF0\x9D\x84\x9E \xC3\xA4 \xE2\x99\xAF");
    // The sequence ]]> would end a character data section early, so the writer cannot copy it
    // there as it stands.
    QTest::newRow("end of character data") << QByteArray("x]]>y--z");
    QTest::newRow("empty") << QByteArray("");
}

void XmlDocumentTest::keepsEveryText()
{
    QFETCH(QByteArray, text);
    Document document("Root");
    // The same text goes through an attribute, element text and character data, since each has its
    // own rules for what must be escaped.
    document.root().makeAttribute("value").setValue(text.toStdString());
    document.root().appendChild("Text").setText(text.toStdString());
    document.root().appendChild("Data").appendNode(std::make_unique<Node>(Node::Kind::CData, text.toStdString()));

    const auto copy = Parser().parse(document.toString());
    QVERIFY(copy->root().attribute("value").hasValue());
    // Compares the raw value because value() removes blanks at the ends.
    QCOMPARE(QByteArray::fromStdString(copy->root().attribute("value").rawValue()), text);
    QCOMPARE(QByteArray::fromStdString(copy->root().child("Text").text()), text);
    QCOMPARE(QByteArray::fromStdString(copy->root().child("Data").text()), text);
}

void XmlDocumentTest::writesWhatItRead()
{
    // Covers what a rewrite could disturb: attributes out of alphabetical order, an empty value,
    // and mixed content, where added indentation would change the text.
    const std::string text = kDeclaration + "<!-- before -->\n"
                                            "<Root z=\"1\" a=\"2\" m=\"\">\n"
                                            "  <?tool keep this?>\n"
                                            "  <!-- inside -->\n"
                                            "  <Mixed>some <b>bold</b> text</Mixed>\n"
                                            "  <Data><![CDATA[a < b]]></Data>\n"
                                            "  <Outer>\n"
                                            "    <Inner/>\n"
                                            "  </Outer>\n"
                                            "</Root>";
    const auto document = Parser().parse(text);
    QCOMPARE(QString::fromStdString(document->toString()), QString::fromStdString(text));
    // A copy has to carry comments, instructions and character data along, not just elements.
    QCOMPARE(QString::fromStdString(Document(*document).toString()), QString::fromStdString(text));
    const Element &outer = document->root().child("Outer");
    QCOMPARE(outer.line(), 8);
    // The offset counts from the start of the whole text, declaration included, and points at the
    // opening bracket.
    QCOMPARE(text.substr(std::size_t(outer.offset()), 6), std::string("<Outer"));
    QCOMPARE(outer.position(), 2);
}

void XmlDocumentTest::tellsWhereTheFaultIs_data()
{
    QTest::addColumn<QByteArray>("text");
    QTest::addColumn<int>("code");
    QTest::addColumn<int>("line");
    QTest::addColumn<int>("position");
    // The values are streamed as int because their types must match the declared columns exactly.
    const auto row = [](const char *name, const char *text, Code code, int line, int position) {
        QTest::newRow(name) << QByteArray(text) << int(code) << line << position;
    };
    row("no element", "  \n", Code::MissingRoot, 2, 0);
    // A tag that breaks off is reported at the end of the text: the second line has ten
    // characters, so the position is 10.
    row("cut off in a tag", "<a>\n  <b x=\"1\"", Code::UnexpectedEnd, 2, 10);
    // An open value is reported at its opening quote, here position 5, and an open comment
    // likewise at its start, since the end of the text would tell little.
    row("cut off in a value", "<a>\n<b x=\"1", Code::UnexpectedEnd, 2, 5);
    row("cut off between elements", "<a>\n<b/>\n", Code::UnexpectedEnd, 3, 0);
    row("cut off in a comment", "<a>\n<!-- b", Code::UnexpectedEnd, 2, 0);
    row("cut off after the bracket", "<a><", Code::UnexpectedEnd, 1, 4);
    row("forgotten end tag", "<a>\n<b>\n</a>", Code::MismatchedEndTag, 3, 0);
    row("end tag alone", "</a>", Code::MismatchedEndTag, 1, 0);
    row("forgotten quote", "<a x=\"1>\n<b y=\"2\"/></a>", Code::InvalidCharacterInValue, 2, 0);
    row("no quotes", "<a x=1/>", Code::UnquotedValue, 1, 5);
    row("no value", "<a x/>", Code::MissingValue, 1, 4);
    row("attributes without a blank", "<a x=\"1\"y=\"2\"/>", Code::InvalidTag, 1, 8);
    row("attribute twice", "<a x=\"1\" x=\"2\"/>", Code::DuplicateAttribute, 1, 9);
    row("bare ampersand", "<a>\nsalt & pepper</a>", Code::InvalidReference, 2, 5);
    row("unknown entity", "<a>&auml;</a>", Code::UnknownReference, 1, 3);
    row("NUL as reference", "<a>&#0;</a>", Code::InvalidReference, 1, 3);
    // A surrogate is only half of a UTF-16 pair and no character by itself, so a reference to it
    // is refused.
    row("half a surrogate pair", "<a>&#xD800;</a>", Code::InvalidReference, 1, 3);
    row("two roots", "<a/>\n<b/>", Code::TextOutsideRoot, 2, 0);
    row("text after the root", "<a/>\nx", Code::TextOutsideRoot, 2, 0);
    row("foreign encoding", "<?xml version='1.0' encoding='KOI8-R'?><a/>", Code::UnsupportedEncoding, 1, 0);
}

void XmlDocumentTest::tellsWhereTheFaultIs()
{
    QFETCH(QByteArray, text);
    QFETCH(int, code);
    QFETCH(int, line);
    QFETCH(int, position);
    try {
        Parser().parse(text.constData(), std::size_t(text.size()));
        QFAIL("The text was accepted.");
    } catch (const ParsingException &error) {
        QCOMPARE(int(error.code()), code);
        QCOMPARE(error.line(), line);
        QCOMPARE(error.position(), position);
        // Ties the offset to the position: going back by the position must reach the start of a
        // line. For the second root the offset is 5 and the position 0, and text[4] is the line
        // break.
        const int lineStart = error.offset() - error.position();
        QVERIFY(lineStart == 0 || text[lineStart - 1] == '\n');
    }
}

void XmlDocumentTest::refusesHostileTexts_data()
{
    QTest::addColumn<QByteArray>("text");
    QTest::addColumn<int>("code");
    // The depth limit has to stop this. One nested call per open element would use up the stack.
    QTest::newRow("a million open elements") << QByteArray("<a>").repeated(1000000) << int(Code::TooDeep);
    // Declared entities are not expanded but treated as unknown, so the text cannot grow, and the
    // outside file in the next row is not fetched.
    QTest::newRow("entities that grow")
        << QByteArray("<!DOCTYPE a [<!ENTITY b \"12345678\"><!ENTITY c \"&b;&b;&b;&b;\">]><a>&c;</a>")
        << int(Code::UnknownReference);
    QTest::newRow("outside files") << QByteArray("<!DOCTYPE a [<!ENTITY b SYSTEM \"file:///etc/passwd\">]><a>&b;</a>")
                                   << int(Code::UnknownReference);
    // Together with the root this is one element more than kMaxNodes.
    QTest::newRow("more elements than memory should hold")
        << "<a>" + QByteArray("<b/>").repeated(int(Parser::kMaxNodes)) + "</a>" << int(Code::TooLarge);
    // Comparing each name with all earlier ones would take about 20 thousand million steps for
    // 200000 attributes, so finding the repeated name needs a faster lookup.
    QByteArray attributes = "<a";
    for (int i = 0; i < 200000; ++i)
        attributes += " n" + QByteArray::number(i) + "=''";
    QTest::newRow("a repeated name behind 200000 others") << attributes + " n7=''/>" << int(Code::DuplicateAttribute);
    QTest::newRow("32 MB in one open value") << "<a x=\"" + QByteArray(32 << 20, 'x') << int(Code::UnexpectedEnd);
}

void XmlDocumentTest::refusesHostileTexts()
{
    QFETCH(QByteArray, text);
    QFETCH(int, code);
    QElapsedTimer timer;
    timer.start();
    try {
        Parser().parse(text.constData(), std::size_t(text.size()));
        QFAIL("The text was accepted.");
    } catch (const ParsingException &error) {
        QCOMPARE(int(error.code()), code);
    }
    // The limit is wide enough for slow machines and still catches time that grows with the square
    // of the length.
    QVERIFY2(timer.elapsed() < 10000, "The time grows faster than the text.");
}

void XmlDocumentTest::readsUtf16()
{
    const QString text = QString::fromUtf8("<?xml version=\"1.0\" encoding=\"UTF-16\"?><a x=\"\xF0\x9D\x84\x9E\"/>");
    // The byte order mark for little-endian text, which is why the loop appends the low byte of
    // each unit first. The character beyond the basic plane takes two units, so four bytes.
    QByteArray bytes("\xFF\xFE");
    for (const QChar c : text)
        bytes.append(char(c.unicode() & 0xFF)).append(char(c.unicode() >> 8));
    const auto document = Parser().parse(bytes.constData(), std::size_t(bytes.size()));
    QCOMPARE(document->root().attribute("x").value(), std::string("\xF0\x9D\x84\x9E"));
}

void XmlDocumentTest::skipsDocumentTypes()
{
    // Neither the bracket and lone quote in the comment nor the ]> inside the quoted entity may
    // end the declaration. A search for the first closing bracket would stop too early.
    const auto document = Parser().parse("<!DOCTYPE a [<!-- > ' --><!ENTITY b \"]>\">]>\n<a/>");
    QCOMPARE(document->root().name(), std::string("a"));
    QCOMPARE(document->root().line(), 2);
}

void XmlDocumentTest::lookupsOfNothingAreHarmless()
{
    Document document("Root");
    // A lookup that finds nothing returns a null element instead of failing, so calls can be
    // chained without a check at each step.
    Element &nothing = document.root().child("Missing").child("Deeper", 3);
    QVERIFY(nothing.isNull());
    // Writing to a null element has no effect. A value kept there could turn up in later lookups,
    // which the check of attribute y rules out.
    nothing.makeAttribute("x").setValue("1");
    nothing.appendChild("Child").setText("text");
    nothing.setText("text");
    QVERIFY(!nothing.hasChildren());
    QVERIFY(!nothing.attribute("x").hasValue());
    QVERIFY(nothing.makeAttribute("y").rawValue().empty());
    QVERIFY(Document().root().isNull());
}

void XmlDocumentTest::editsTheTree()
{
    Document document("Root");
    Element &root = document.root();
    // Asking for index 1 under an empty root also creates index 0, so there are two items
    // afterwards. A second request returns the same element.
    root.makeChild("Item", 1).makeAttribute("n").setValue("second");
    QCOMPARE(root.children("Item").size(), std::size_t(2));
    QCOMPARE(&root.makeChild("Item", 1), &root.child("Item", 1));
    root.appendChild("Item").makeAttribute("n").setValue("third");

    // Taken before the removals: the copy must still have three items at the end.
    const Document copy = document;
    // Without an index the first item goes. Two remain, so index 2 no longer exists and the next
    // call returns false.
    QVERIFY(root.removeChild("Item"));
    QVERIFY(!root.removeChild("Item", 2));
    QCOMPARE(root.child("Item").attribute("n").value(), std::string("second"));
    QVERIFY(root.removeNode(root.child("Item", 1)));
    // makeAttribute returns the attribute that is already there, so n is overwritten and not
    // written twice. The blanks stay in the output, while value() gives 2 without them.
    root.child("Item").makeAttribute("n").setValue(" 2 ");
    QCOMPARE(QString::fromStdString(document.toString()),
             QString::fromStdString(kDeclaration + "<Root>\n  <Item n=\" 2 \"/>\n</Root>"));
    QCOMPARE(root.child("Item").attribute("n").value(), std::string("2"));
    QCOMPARE(copy.root().children("Item").size(), std::size_t(3));
}

QTEST_APPLESS_MAIN(XmlDocumentTest)
#include "XmlDocumentTest.moc"
