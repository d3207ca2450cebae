-- returns row
select refuse('forbidden', null, 403) where not exists (select 1 from instructor_profiles where user_id = me());
select refuse('not_connected', null, 409) where not exists (select 1 from onedrive_connections where user_id = me());
select refuse('needs_reconnect', null, 409) from onedrive_connections
    where user_id = me() and status = 'needs_reconnect' and :body ->> 'action' <> 'disconnect';
select coalesce(:body ->> 'item_id', 'root') folder;
select refuse('not_found', null, 404) where not exists (select 1 from drive_items where id = :folder and sample is null);

-- What a course uses of an earlier folder becomes a file or folder like any other, and the rest goes.
select :body ->> 'action' in ('set_root', 'disconnect') leaves;
with recursive used(id) as (
    select id from resource_folders where :leaves and instructor_id = me() and system_kind like 'onedrive%' and is_in_course(id)
    union select f.id from resource_folders f join used on f.parent_id = used.id)
select json_group_array(id) as shown from used;
update org_storage_files set onedrive_item_id = null where folder_id in (select value from json_each(:shown));
update resource_folders set system_kind = null, onedrive_item_id = null,
    parent_id = iif(parent_id in (select value from json_each(:shown)), parent_id, null)
    where id in (select value from json_each(:shown));
update org_storage_files set onedrive_item_id = null, folder_id = null
    where :leaves and instructor_id = me() and onedrive_item_id is not null and is_in_course(id);
select delete_file(id) from org_storage_files where :leaves and instructor_id = me() and onedrive_item_id is not null;
delete from org_storage_files where :leaves and instructor_id = me() and onedrive_item_id is not null;
delete from resource_folders where :leaves and instructor_id = me() and system_kind like 'onedrive%';
delete from onedrive_items where :leaves and user_id = me();
delete from onedrive_connections where :body ->> 'action' = 'disconnect' and user_id = me();

update onedrive_connections set root_item_id = :folder, root_name = (select name from drive_items where id = :folder)
    where :body ->> 'action' = 'set_root' and user_id = me();
update onedrive_connections set sync_requested_at = now() where :body ->> 'action' in ('set_root', 'sync') and user_id = me();
select copy_drive(me()) where :body ->> 'action' in ('set_root', 'sync');

select json_object('id', id, 'name', name, 'parent_id', parent_id, 'is_root', bool(parent_id is null)) current,
    (select json_group_array(json_object('id', f.id, 'name', f.name, 'children', (select count(*) from drive_items where parent_id = f.id)))
        from (select * from drive_items where parent_id = :folder and sample is null order by name) f) folders,
    (select count(*) from drive_items where parent_id = :folder and sample is not null) files, bool(false) truncated
from drive_items where id = :folder
