/*
 * Finds the fields below an item by the properties and signals that they have, and keeps track of
 * which ones differ from what they began with. The tree walks serve first(), mandatory(),
 * complete() and goToFirstWrong(). A field enters m_texts when follow() sees it focused; from then
 * on its signals lead through the slots to update(), which sets m_typed. start() drops these
 * records and begins again with the focused field.
 */
#include "formfields.h"

/// What TextField, TextArea and ComboBox are, and what is made of them. What only holds one may hand on its `mandatory`.
static bool isField(const QQuickItem *item)
{
    return item->metaObject()->indexOfProperty("missed") >= 0;
}

static QList<QQuickItem *> fieldsOf(QQuickItem *item)
{
    // A hidden or disabled item ends the walk, with all that stands in it.
    if (!item || !item->isVisible() || !item->isEnabled())
        return {};
    if (isField(item))
        return {item};
    QList<QQuickItem *> fields;
    for (QQuickItem *child : item->childItems())
        fields += fieldsOf(child);
    return fields;
}

static void findMandatory(QQuickItem *item, QObjectList &found)
{
    if (!item || !item->isVisible() || !item->isEnabled())
        return;
    // The walk stops at a field or at whatever Tab reaches, mandatory or not, so nothing inside a
    // control is found as well.
    if (isField(item) || item->activeFocusOnTab()) {
        if (item->property("mandatory").toBool())
            found.append(item);
        return;
    }
    for (QQuickItem *child : item->childItems())
        findMandatory(child, found);
}

static bool isList(const QQuickItem *field)
{
    return field->metaObject()->indexOfSignal("activated(int)") >= 0;
}

static QString textOf(const QQuickItem *field)
{
    // A list is compared by its row number as text: "2" for the third row.
    if (isList(field))
        return field->property("currentIndex").toString();
    QString text;
    // A formatted text's own is a whole page of HTML.
    if (QMetaObject::invokeMethod(const_cast<QQuickItem *>(field), "getText", Q_RETURN_ARG(QString, text), Q_ARG(int, 0),
            Q_ARG(int, field->property("length").toInt())))
        return text;
    return field->property("text").toString();
}

/// Only a line says what was typed; text of several lines also changes by the program.
static bool hasTypingSignal(const QQuickItem *field)
{
    return field->metaObject()->indexOfSignal("textEdited()") >= 0;
}

void FormFields::start()
{
    // textOfSender() needs a record for whoever sends, so the signals are cut before the records
    // go. It also keeps a field that is followed again from calling its slots twice.
    for (const Text &text : std::as_const(m_texts)) {
        if (text.field)
            text.field->disconnect(this);
    }
    m_texts.clear();
    for (QQuickItem *field : fieldsOf(m_within))
        field->setProperty("missed", false);
    follow(m_focused);
    update();
}

QQuickItem *FormFields::first(QQuickItem *within) const
{
    const QList<QQuickItem *> fields = fieldsOf(within);
    // A list with its choice made, such as the country of a phone number, asks for nothing.
    const auto open =
        std::ranges::find_if(fields, [](const QQuickItem *field) { return !isList(field) || field->property("empty").toBool(); });
    // When every list has its choice and there is nothing else, the first field is taken after
    // all; without fields this is null.
    return open != fields.end() ? *open : fields.value(0);
}

QObjectList FormFields::mandatory() const
{
    QObjectList found;
    findMandatory(m_within, found);
    return found;
}

bool FormFields::complete()
{
    QQuickItem *first = nullptr;
    for (QQuickItem *field : fieldsOf(m_within)) {
        if (!field->property("mandatory").toBool() || !field->property("empty").toBool())
            continue;
        field->setProperty("missed", true);
        if (!first)
            first = field;
    }
    if (first)
        first->forceActiveFocus(Qt::TabFocusReason);
    return !first;
}

bool FormFields::goToFirstWrong()
{
    for (QQuickItem *field : fieldsOf(m_within)) {
        if (!field->property("problem").toString().isEmpty()) {
            field->forceActiveFocus(Qt::TabFocusReason);
            return true;
        }
    }
    return false;
}

void FormFields::follow(QQuickItem *focused)
{
    m_focused = focused;
    if (!focused || !m_within || !m_within->isAncestorOf(focused) || focused->property("disposable").toBool())
        return;
    if (!isList(focused) && !focused->flags().testFlag(QQuickItem::ItemAcceptsInputMethod))
        return;
    for (const Text &text : std::as_const(m_texts)) {
        // A field that gets the keyboard back keeps its record, and with it the text that it is
        // compared to.
        if (text.field == focused)
            return;
    }
    const QString text = textOf(focused);
    m_texts.append({focused, text, text});
    // By name, since the types are Qt's own.
    if (isList(focused)) {
        connect(focused, SIGNAL(activated(int)), this, SLOT(noteChoice()));
        return;
    }
    connect(focused, SIGNAL(textChanged()), this, SLOT(readText()));
    if (hasTypingSignal(focused))
        connect(focused, SIGNAL(textEdited()), this, SLOT(noteTyping()));
}

FormFields::Text &FormFields::textOfSender()
{
    return *std::find_if(m_texts.begin(), m_texts.end(), [this](const Text &text) { return text.field == sender(); });
}

void FormFields::readText()
{
    Text &text = textOfSender();
    // Until somebody types, before trails one step behind. The program turns "a" into "b": before
    // is "a", now is "b", and nothing is typed. Typing "bc" moves before to "b", and noteTyping()
    // then sets typed. Deleting the "c" makes both equal, and the field counts as untouched again.
    if (!text.typed)
        text.before = text.now;
    text.now = textOf(text.field);
    if (!hasTypingSignal(text.field) && text.field->hasActiveFocus())
        text.typed = true;
    update();
}

void FormFields::noteTyping()
{
    textOfSender().typed = true;
    update();
}

void FormFields::noteChoice()
{
    Text &text = textOfSender();
    text.now = textOf(text.field);
    // Going from row 0 to 2 counts as typed; back at 0, now equals before and it no longer does.
    text.typed = true;
    update();
}

void FormFields::update()
{
    const bool typed = std::any_of(
        m_texts.cbegin(), m_texts.cend(), [](const Text &text) { return text.typed && text.field && text.now != text.before; });
    if (std::exchange(m_typed, typed) != typed)
        Q_EMIT typedChanged();
}

#include "moc_formfields.cpp"
