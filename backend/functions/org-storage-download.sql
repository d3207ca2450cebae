-- returns row
select refuse('file_not_found', storage_message('file_not_found'), 404)
    where not exists (select 1 from org_storage_files where id = :body ->> 'file_id');
select refuse('forbidden', storage_message('forbidden'), 403) where not reads_file(:body ->> 'file_id');
select refuse('file_not_available', storage_message('file_not_available'), 409) from org_storage_files
    where id = :body ->> 'file_id' and status <> 'ready';
select file_url(:body ->> 'file_id', 300) url
