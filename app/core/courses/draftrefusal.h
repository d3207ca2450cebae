#pragma once

#include <exception>

/// Why the backend refuses something about a draft, which it says in words.
enum class DraftRefusal {
    None, ///< something else went wrong
    NotApproved,
    AlreadyHasDraft,
    FixedStructure,
    NotFound,
    WrongStatus,
    FeedbackTooShort,
    NotAuthorized,
};

DraftRefusal draftRefusalOf(const std::exception &error);
