#pragma once

#include "saleformats.h"

/// That somebody has or had a product of the institution.
struct TakenAccess {
    QString userId;
    QString product; ///< its kind and id
    bool current = false;
};

struct SoldProduct {
    QString product;
    QDateTime at;
};

struct HandIn {
    QString courseId;
    QString status;
    std::optional<double> grade;
    QDateTime at;
};

struct AskedQuestion {
    QString courseId;
    bool isResolved = false;
    QDateTime at;
};

/// Who takes what, and the courses in it.
struct StudentsData {
    QList<ContainingProduct> products;
    QList<TakenAccess> accesses;
};

Task<StudentsData> loadStudentsData(QString institutionId);
/// What people bought by themselves or at the counter: neither gifts nor more time.
Task<QList<SoldProduct>> loadSales(QString institutionId);
Task<QList<HandIn>> loadHandIns(QString institutionId);
/// Those that are open or resolved.
Task<QList<AskedQuestion>> loadAskedQuestions(QString institutionId);
