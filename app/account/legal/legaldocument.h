#pragma once

#include "task.h"

#include <QQmlEngine>
#include <optional>

/// One version of a legal document in one language.
struct LegalDocument {
    Q_GADGET
    QML_VALUE_TYPE(legalDocument)
    Q_PROPERTY(QString id MEMBER id CONSTANT)
    Q_PROPERTY(QString type MEMBER type CONSTANT)
    Q_PROPERTY(QString version MEMBER version CONSTANT)
    Q_PROPERTY(QString title MEMBER title CONSTANT)
    Q_PROPERTY(QString content MEMBER content CONSTANT)
    Q_PROPERTY(QString language MEMBER language CONSTANT)

public:
    QString id;
    QString type; ///< such as "platform_terms"
    QString version;
    QString title;
    QString content; ///< in the light markup of parseLegalText()
    QString language;

    bool operator==(const LegalDocument &) const = default;
};

/// Those that the signed-in person has yet to accept.
Task<QList<LegalDocument>> loadPendingLegalDocuments();

/// Puts the acceptance of all of them on record and has a copy mailed.
Task<> recordLegalAcceptance(QList<LegalDocument> documents);

/// The current version of each, for anybody.
Task<QList<LegalDocument>> loadActiveLegalDocuments();

/// The page of the product's web site with the document of a type.
QUrl legalDocumentWebUrl(const QString &type);
