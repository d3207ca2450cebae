import Tavello
import Tavello.Forums

/// Writes a reply to a question. What is written stays until it is sent, also when the screen closes.
ForumComposer {
    required property forumQuestion question
    required property string courseId
    property string topicId: question.id
    /// Nobody can answer the question any more.
    property bool closed: false
    readonly property ForumOutbox outbox: ForumOutboxes.at("topic:" + topicId)
    /// Nobody else has answered the person's own question yet.
    readonly property bool addsDetails: question.post.isMine && question.replies.every(reply => reply.isMine || reply.isHidden)

    kind: "reply"
    minimumHeight: 56
    growsUpwards: false
    maximumResizedHeight: 520
    draft: outbox?.draft ?? null
    placeholderText: addsDetails ? qsTr("Agregá más información…") : qsTr("Escribí una respuesta…")
    sendText: addsDetails ? qsTr("Agregar") : qsTr("Responder")
    spokenNote: question.spokenText
    notice: closed ? qsTr("La consulta se cerró mientras escribías: tu respuesta no se envió.") : ""
    onSendRequested: outbox.reply(topicId, courseId)
}
