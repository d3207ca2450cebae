-- returns row
select refuse('file_not_found', storage_message('file_not_found'), 404) where not exists (select 1 from org_storage_files
    where id = :body ->> 'file_id' and instructor_id = me() and status = 'pending');
select refuse('upload_incomplete', 'Faltan partes del archivo.', 409) where exists (select 1 from org_storage_parts
    where file_id = :body ->> 'file_id' and part_id not in (select id from files));
select join_files(:body ->> 'file_id',
    (select json_group_array(part_id) from (select part_id from org_storage_parts where file_id = :body ->> 'file_id' order by part_number)),
    (select original_name from org_storage_files where id = :body ->> 'file_id')) stored_bytes;
delete from org_storage_parts where file_id = :body ->> 'file_id';
update org_storage_files set size_bytes = :stored_bytes, status = 'ready' where id = :body ->> 'file_id'
    returning id file_id, size_bytes, status
