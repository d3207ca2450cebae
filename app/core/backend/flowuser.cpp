/*
 * Tells by visit number and user id whether a flow's user is still here.
 */
#include "flowuser.h"

int FlowUser::s_visit = 0;

bool FlowUser::isHere() const
{
    return m_visit == s_visit && backend().currentUserId() == id;
}

void FlowUser::leave()
{
    ++s_visit;
}
