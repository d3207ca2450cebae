#include "certificateprogress.h"

double CertificateProgress::fraction() const
{
    const bool course = kind == u"course";
    const double done = course ? assignmentsDone + (countsSteps() ? stepsDone : 0) : unitsDone;
    const double total = course ? assignmentsTotal + (countsSteps() ? stepsTotal : 0) : unitsTotal;
    return total > 0 ? std::clamp(done / total, 0.0, 1.0) : 0;
}

#include "moc_certificateprogress.cpp"
