-- returns nothing
select refuse('file_not_found', storage_message('file_not_found'), 404)
    where not exists (select 1 from org_storage_files where id = :body ->> 'file_id');
select refuse('forbidden', storage_message('forbidden'), 403) from org_storage_files
    where id = :body ->> 'file_id' and instructor_id is not me();
select refuse('submission_already_sent', storage_message('submission_already_sent'), 409)
    from org_storage_files f join assignment_submissions s on s.id = f.assignment_key
    where f.id = :body ->> 'file_id' and f.file_type = 'assignment' and s.status <> 'draft';
select refuse('resource_in_use', storage_message('resource_in_use'), 409) where is_in_course(:body ->> 'file_id');
select refuse('onedrive_managed', storage_message('onedrive_managed'), 409)
    from org_storage_files where id = :body ->> 'file_id' and onedrive_item_id is not null;
select delete_file(part_id) from org_storage_parts where file_id = :body ->> 'file_id';
delete from org_storage_files where id = :body ->> 'file_id';
select delete_file(:body ->> 'file_id');
