/*
 * Calls up the shared stores that resume courses, uploads and step videos, and starts the
 * signed-in user's resource uploads.
 */
#include "unfinishedteaching.h"

#include "backendclient.h"
#include "coursedocument.h"
#include "courseuploads.h"
#include "stepvideos.h"

UnfinishedTeaching::UnfinishedTeaching()
{
    shared<CourseDocuments>();
    shared<CourseUploads>(); // which hears of what has arrived
    shared<ResourceUploads>().start(backend().currentUserId());
    shared<StepVideos>();
}

#include "moc_unfinishedteaching.cpp"
