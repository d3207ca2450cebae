#pragma once

#include "task.h"

#include <QJsonObject>

/// How this installation calls itself to the backend: the program and the system that it runs on.
QString clientDeviceLabel();

/// Records a text that the person has just accepted, such as "institution_terms". `context` says where that was.
/// Gives whether it is on record; a backend that keeps no such records counts as one that has it.
Task<bool> recordLegalConsent(QJsonObject context, QString text, QString type, QString institutionId = {});
