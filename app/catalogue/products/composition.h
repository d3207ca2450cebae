#pragma once

#include "composedproduct.h"

// What the institution's staff does with programs, careers and bundles.

/// Those that aren't retired.
Task<QList<ComposedProduct>> loadComposedProducts(QString kind, QString institutionId);
/// Gives the row as it was stored. Values that aren't named stay as somebody else may have changed them.
Task<QJsonObject> createProduct(QString kind, QJsonObject values);
Task<QJsonObject> updateProduct(QString kind, QString id, QJsonObject values);
/// Takes it out of every list and of sale. Nothing is deleted.
Task<> retireProduct(QString kind, QString id);
/// How many people have access by it alone, or soon will.
Task<int> countStudents(QString kind, QString id);
/// Who has a product, by itself or by what it is part of.
struct Holders {
    int students = 0;
    int paying = 0; ///< of these
    int waiting = 0; ///< orders whose payment isn't confirmed yet
    bool isPromised = false; ///< its contents are fixed, and somebody has it or has ordered it
    QStringList promisingBundles; ///< the same of those that it is part of
};
/// A bundle keeps a program that is only retired.
Task<Holders> loadHolders(QString kind, QString id, bool withBundles);
/// Empty when nobody has paid.
QString payingText(const Holders &holders);
/// The careers that a program is part of, if wanted each with its level and kind.
Task<QStringList> loadCareersOf(QString programId, bool withFacts);
Task<QStringList> loadBundlesOf(QString programId);

Task<QList<ProductPart>> loadParts(QString kind, QString id);
/// What the institution has that isn't among them yet.
Task<QList<ProductPart>> loadPartChoices(QString kind, QString institutionId, QStringList without);
/// Behind the last one. Adding one that is there already changes nothing.
Task<> addPart(QString kind, QString id, ProductPart part);
/// No course of a program requires it any longer.
Task<> removePart(QString kind, QString id, ProductPart part);
/// Numbers every part, also those that aren't shown any more. False when some of these have been taken out meanwhile.
Task<bool> savePartOrder(QString kind, QString id, QStringList partIds);
/// Without a prerequisite none is needed. It has to stand before the course.
Task<> setPrerequisite(QString programId, QString courseId, QString prerequisiteId);

/// Why a product or its parts could not be saved, for the person.
QString productErrorText(const QString &kind, const std::exception &error);
