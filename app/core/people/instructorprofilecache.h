#pragma once

#include "instructorpublicprofile.h"
#include "shared.h"
#include "userstore.h"

#include <memory>

/// The public profiles of instructors, each read once however many ask. changed() says that one was forgotten.
class InstructorProfileCache : public UserStore {
    Q_OBJECT

public:
    /// Nothing when there is no such profile, or when it can't be read; then the next call tries again.
    Task<std::optional<InstructorPublicProfile>> get(QString userId, bool refresh = false);
    void forget(const QString &userId);

protected:
    void clear() override { m_entries.clear(); }

private:
    struct Entry {
        Task<> reading;
        std::optional<InstructorPublicProfile> profile;
    };

    Task<> read(QString userId, std::weak_ptr<Entry> entry);

    QHash<QString, std::shared_ptr<Entry>> m_entries;
};
