-- returns row
select refused_upload(:body ->> 'file_type', :body ->> 'organization_id', :body ->> 'course_id', :body ->> 'assignment_key',
    :body ->> 'folder_id', :body ->> '$.file.name', :body ->> '$.file.size_bytes') refused;
select refuse(:refused, storage_message(:refused), 403) where :refused is not null;
insert into org_storage_files (id, instructor_id, organization_id, course_id, folder_id, file_type, assignment_key, original_name, size_bytes)
    values (:body ->> '$.file.id', me(), coalesce(nullif(:body ->> 'organization_id', ''), (select organization_id from courses where id = :body ->> 'course_id')),
        :body ->> 'course_id', :body ->> 'folder_id',
        :body ->> 'file_type', :body ->> 'assignment_key', :body ->> '$.file.name', :body ->> '$.file.size_bytes')
    returning id file_id, size_bytes, status
