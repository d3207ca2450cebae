/*
 * Finds the reason for a refusal by searching the error's text for known phrases. The first match
 * wins, so the order of the checks matters.
 */
#include "draftrefusal.h"

#include <QString>

DraftRefusal draftRefusalOf(const std::exception &error)
{
    // The text is lowercased, so the phrases below have to be in lower case too.
    const QString said = QString::fromUtf8(error.what()).toLower();
    const auto says = [&said](const char *words) { return said.contains(QLatin1String(words)); };
    if (says("course is not approved"))
        return DraftRefusal::NotApproved;
    if (says("already has an active draft"))
        return DraftRefusal::AlreadyHasDraft;
    if (says("fixed course") && says("structural"))
        return DraftRefusal::FixedStructure;
    if (says("draft") && says("not found"))
        return DraftRefusal::NotFound;
    if (says("not in editable state") || says("not pending review") || says("cannot discard"))
        return DraftRefusal::WrongStatus;
    if (says("feedback must be"))
        return DraftRefusal::FeedbackTooShort;
    // Comes last, so a more specific reason goes first: "Draft not found or not authorized" gives
    // NotFound.
    if (says("not authorized") || says("42501"))
        return DraftRefusal::NotAuthorized;
    return DraftRefusal::None;
}
