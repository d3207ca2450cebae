-- returns value
select refuse('onedrive_managed') from org_storage_files where id = :p_file and onedrive_item_id is not null;
-- The ending says what the file is, so it stays.
select original_name old, replace(original_name, rtrim(original_name, replace(original_name, '.', '')), '') ending
    from org_storage_files where id = :p_file;
update org_storage_files set original_name = trim(:p_name) ||
        iif(instr(:old, '.') and lower(trim(:p_name)) not like '%.' || lower(:ending), '.' || :ending, '')
    where id = :p_file and instructor_id = me() and file_type = 'resource' and trim(:p_name) <> ''
    returning original_name
