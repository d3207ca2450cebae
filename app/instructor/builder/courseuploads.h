#pragma once

#include "resourceuploads.h"

/// Shows students the files that were uploaded for a course or one of its steps, once they have arrived: also when the
/// builder is closed by then, or the program was.
class CourseUploads : public QObject {
    Q_OBJECT

private:
    friend CourseUploads &shared<CourseUploads>();
    CourseUploads();

    static Task<> deliver(ResourceUploads::Target target, StoredFile file);
};
