add_feature(support/tickets
    SOURCES
        institutionsupport.cpp institutionsupport.h
        newticket.cpp newticket.h
        studentsupport.cpp studentsupport.h
        supportlinks.cpp supportlinks.h
        ticketconversation.cpp ticketconversation.h
    QML
        Conversation.qml
        InstitutionSupportScreen.qml
        NewTicketDialog.qml
        SpeechBubble.qml
        StudentSupportScreen.qml
        SupportChannelsDialog.qml
        SupportContactCard.qml
        TicketDialog.qml
        TicketRow.qml
        TicketStatus.qml
)
