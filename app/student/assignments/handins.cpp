/*
 * Hands out the state behind each hand-in page and keeps it alive while an action or upload runs
 * without a page. open() and close() count the pages, and endIfLeft() deletes a state once no page
 * shows it and nothing holds it.
 */
#include "handins.h"

AssignmentSubmissionState *HandIns::open(const Assignment &assignment)
{
    // Only a busy state is shared with a new page; otherwise the page gets a fresh one that reads
    // anew.
    const auto underWay = std::ranges::find_if(m_handIns, [&assignment](const AssignmentSubmissionState *handIn) {
        return handIn->isBusy() && handIn->assignment().id == assignment.id;
    });
    if (underWay != m_handIns.end()) {
        ++(*underWay)->m_pages;
        return *underWay;
    }
    auto *handIn = new AssignmentSubmissionState;
    handIn->setParent(this);
    handIn->m_pages = 1;
    handIn->setAssignment(assignment);
    connect(handIn, &FlowOwner::changed, this, [this, handIn] { endIfLeft(handIn); });
    m_handIns.append(handIn);
    return handIn;
}

void HandIns::close(AssignmentSubmissionState *handIn)
{
    --handIn->m_pages;
    endIfLeft(handIn);
}

void HandIns::endIfLeft(AssignmentSubmissionState *handIn)
{
    // Being busy keeps a state only while it is in the list, so after clear() it ends as soon as
    // its pages are closed.
    if (handIn->m_pages > 0 || (handIn->isBusy() && m_handIns.contains(handIn)))
        return;
    m_handIns.removeOne(handIn);
    QTimer::singleShot(0, handIn, &QObject::deleteLater); // behind the page, which is deleted later itself
}

void HandIns::clear()
{
    // The list is emptied before the loop, so that endIfLeft() no longer spares those that are
    // busy.
    for (AssignmentSubmissionState *handIn : std::exchange(m_handIns, {}))
        endIfLeft(handIn);
}

#include "moc_handins.cpp"
