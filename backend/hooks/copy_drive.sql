-- returns value
-- One step of copying the chosen folder of :user_id. Folders come one level at a time, and files a few at a time.
insert into resource_folders (instructor_id, name, system_kind, onedrive_item_id)
    select user_id, root_name, 'onedrive_root', root_item_id from onedrive_connections c where user_id = :user_id and root_item_id is not null
        and not exists (select 1 from resource_folders where instructor_id = c.user_id and system_kind = 'onedrive_root');
insert into resource_folders (instructor_id, parent_id, name, system_kind, onedrive_item_id)
    select f.instructor_id, f.id, d.name, 'onedrive', d.id from resource_folders f join drive_items d on d.parent_id = f.onedrive_item_id
    where f.instructor_id = :user_id and d.sample is null
        and not exists (select 1 from resource_folders where instructor_id = f.instructor_id and onedrive_item_id = d.id);

update onedrive_items set state = 'ready' where user_id = :user_id and state = 'copying';
insert into org_storage_files (instructor_id, folder_id, file_type, original_name, size_bytes, onedrive_item_id)
    select i.user_id, f.id, 'resource', d.name, i.size_bytes, d.id from onedrive_items i join drive_items d on d.id = i.item_id
        join resource_folders f on f.instructor_id = i.user_id and f.onedrive_item_id = d.parent_id
    where i.user_id = :user_id and i.state = 'ready'
        and not exists (select 1 from org_storage_files where instructor_id = i.user_id and onedrive_item_id = d.id);
select store_drive_file(s.id, d.sample, d.name) from org_storage_files s join drive_items d on d.id = s.onedrive_item_id
    where s.instructor_id = :user_id and s.id not in (select id from files);
update org_storage_files set size_bytes = (select size_bytes from files where id = org_storage_files.id)
    where instructor_id = :user_id and onedrive_item_id is not null;
update onedrive_items set state = 'copying' where id in (select id from onedrive_items where user_id = :user_id and state = 'pending' limit 3);

insert into onedrive_items (user_id, item_id, name, size_bytes, state)
    select f.instructor_id, d.id, d.name, d.size_bytes, case
        when not exists (select 1 from json_each('["pdf","doc","docx","xls","xlsx","ppt","pptx","txt",
                "png","jpg","jpeg","webp","dwg","dxf","rvt","rfa","rte","rft","ifc","skp","zip"]')
            where lower(d.name) like '%.' || value) then 'not_allowed'
        when d.size_bytes > 250 * 1048576 then 'too_large'
        else 'pending' end
    from resource_folders f join drive_items d on d.parent_id = f.onedrive_item_id
    where f.instructor_id = :user_id and d.sample is not null
        and not exists (select 1 from onedrive_items where user_id = f.instructor_id and item_id = d.id);

select exists (select 1 from onedrive_items where user_id = :user_id and state in ('pending', 'copying'))
    or exists (select 1 from resource_folders f join drive_items d on d.parent_id = f.onedrive_item_id and d.sample is null
        where f.instructor_id = :user_id and not exists (select 1 from resource_folders
            where instructor_id = f.instructor_id and onedrive_item_id = d.id)) more;
update onedrive_connections set sync_requested_at = null, last_sync_at = now() where user_id = :user_id and not :more;
select :more
