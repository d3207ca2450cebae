#pragma once

#include "storedfile.h"

/// A course, program or bundle, as the service that keeps its pictures names it.
struct ProductTarget {
    QString kind = "course"; ///< course, program or bundle
    QString id;
    QString courseId = {}; ///< within a program, for the place program_course
};

/// Has the person choose a file for one of a product's places. It is empty when they think better of it.
Task<QString> pickCoverImage(QString place);

/// Puts a picture in one of a product's places (card, poster, icon, logo), or a film in card_video; gives its address.
/// A course's chapter pictures (chapter) are only stored.
Task<QString> uploadCoverImage(ProductTarget target, QString place, QString path);
/// The same with a file of the instructor's resources.
Task<QString> reuseCoverImage(ProductTarget target, QString place, StoredFile file);
Task<> removeCoverImage(ProductTarget target, QString place);
