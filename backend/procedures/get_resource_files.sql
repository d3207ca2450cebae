-- returns rows
select id, original_name name, size_bytes from org_storage_files
    where id in (select value from json_each(:p_ids)) and status = 'ready' and reads_file(id)
