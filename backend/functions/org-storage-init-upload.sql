-- returns row
select id file_id, size_bytes from org_storage_files
    where id = :body ->> 'resume_file_id' and instructor_id = me() and status = 'pending';
select refuse('upload_not_resumable', storage_message('upload_not_resumable'), 409)
    where :body ->> 'resume_file_id' is not null and :file_id is null;

select refused_upload(:body ->> 'file_type', :body ->> 'organization_id', :body ->> 'course_id', :body ->> 'assignment_key',
    :body ->> 'folder_id', :body ->> 'filename', :body ->> 'size_bytes') refused where :file_id is null;
select refuse(:refused, storage_message(:refused), 403) where :refused is not null;
insert into org_storage_files (instructor_id, organization_id, course_id, folder_id, file_type, assignment_key, original_name, size_bytes, status)
    select me(), coalesce(nullif(:body ->> 'organization_id', ''), (select organization_id from courses where id = :body ->> 'course_id')),
        :body ->> 'course_id', :body ->> 'folder_id',
        :body ->> 'file_type', :body ->> 'assignment_key', :body ->> 'filename', :body ->> 'size_bytes', 'pending'
    where :file_id is null returning id file_id, size_bytes;

insert into org_storage_parts (file_id, part_number)
    with recursive numbers(n) as (select 1 union all select n + 1 from numbers where n * 8388608 < :size_bytes)
    select :file_id, n from numbers where :file_id not in (select file_id from org_storage_parts);
select :file_id file_id, 8388608 part_size_bytes, count(*) total_parts,
    json_group_array(json_object('part_number', part_number, 'url', upload_url(part_id, 3600)))
        filter (where part_id not in (select id from files)) parts,
    json_group_array(json_object('part_number', part_number, 'etag', part_id))
        filter (where part_id in (select id from files)) uploaded_parts
from org_storage_parts where file_id = :file_id
