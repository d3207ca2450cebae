/*
 * Adds files that have finished uploading to the course or step they were meant for. The signal
 * starts deliver(), which reaches the document, changes its list and closes it again.
 */
#include "courseuploads.h"

#include "coursematerial.h"

CourseUploads::CourseUploads()
{
    connect(&shared<ResourceUploads>(), &ResourceUploads::arrived, this,
        [](const ResourceUploads::Target &target, const StoredFile &file) {
            if (!target.courseId.isEmpty())
                runDetached(deliver(target, file));
        });
}

Task<> CourseUploads::deliver(ResourceUploads::Target target, StoredFile file)
{
    // The upload is settled after this wait, so it stays unsettled if reaching the course throws.
    CourseDocument *document = co_await shared<CourseDocuments>().reach(target.courseId);
    shared<ResourceUploads>().settle(file.id);
    if (!document)
        co_return;
    const auto add = [&file](QJsonArray &entries) {
        // A file that arrives a second time is already listed under its `file_id` and is not added
        // again.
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
    document->keep(); // nothing else remembers it
    shared<CourseDocuments>().close(target.courseId);
}

#include "moc_courseuploads.cpp"
