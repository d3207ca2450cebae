-- returns nothing
select refuse('folder_not_owned') where :p_folder is not null and not exists (select 1 from resource_folders
    where id = :p_folder and instructor_id = me() and coalesce(system_kind, '') not like 'onedrive%');
select refuse('onedrive_managed') from org_storage_files where id in (select value from json_each(:p_files)) and onedrive_item_id is not null;
update org_storage_files set folder_id = :p_folder
    where id in (select value from json_each(:p_files)) and instructor_id = me() and file_type = 'resource'
