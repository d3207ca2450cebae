#include "unfinishedteaching.h"

#include "coursedocument.h"
#include "courseuploads.h"
#include "stepvideos.h"

UnfinishedTeaching::UnfinishedTeaching()
{
    shared<CourseDocuments>();
    shared<CourseUploads>();
    shared<StepVideos>();
}

#include "moc_unfinishedteaching.cpp"
