add_feature(support/tickets
    SOURCES
        newticket.cpp newticket.h
        studentsupport.cpp studentsupport.h
        supportlinks.cpp supportlinks.h
        ticketconversation.cpp ticketconversation.h
    QML
        NewTicketDialog.qml
        StudentSupportScreen.qml
        SupportContactCard.qml
        TicketDialog.qml
        TicketRow.qml
        TicketStatus.qml
)
