#pragma once

#include "task.h"

#include <QByteArray>
#include <QString>

// What the service says against a picture reaches the person.

/// Stores a picture for an institution and gives its address. The variant is light or dark for its own logos,
/// certificate_template or accreditation.
Task<QString> uploadInstitutionImage(QString institutionId, QString variant, QByteArray picture, QString fileName);

/// The light or the dark one.
Task<> deleteInstitutionLogo(QString institutionId, QString variant);
