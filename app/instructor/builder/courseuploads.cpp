#include "courseuploads.h"

#include "coursematerial.h"
#include "nextsignal.h"

using namespace std::chrono_literals;

CourseUploads::CourseUploads()
{
    connect(&shared<ResourceUploads>(), &ResourceUploads::arrived, this, [](const ResourceUploads::Target &target, const StoredFile &file) {
        if (!target.courseId.isEmpty())
            runDetached(deliver(target, file));
    });
}

Task<> CourseUploads::deliver(ResourceUploads::Target target, StoredFile file)
{
    const QPointer<CourseDocument> document = shared<CourseDocuments>().open(target.courseId);
    while (document && !document->reading().loaded)
        co_await nextSignal(document.get(), &CourseDocument::rested, 1min);
    if (!document)
        co_return; // signed out
    const auto add = [&file](QJsonArray &entries) {
        if (std::ranges::none_of(entries, [&file](const QJsonValue &entry) { return entry["file_id"] == file.id; }))
            entries.append(QJsonObject{{"file_id", file.id}, {"name", file.name}, {"size", file.size}});
    };
    if (target.stepId.isEmpty()) {
        QJsonArray files = document->material()["course_files"].toArray();
        add(files);
        document->changeMaterial("course_files", files);
    } else {
        changeStepList(*document, target.stepId, "files", add);
    }
    document->keep(); // the upload is over, and nobody would do it again
    shared<CourseDocuments>().close(target.courseId);
}
