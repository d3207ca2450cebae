-- Whether a folder is the caller's to change: made by them, outside the copy of the cloud drive, and not inside itself.
select f.instructor_id = me() and f.system_kind is null and f.course_id is null and not exists (
    with recursive above(id) as (
        select parent_id from resource_folders where id = ?1 union select parent_id from resource_folders r join above on r.id = above.id)
    select 1 from above left join resource_folders r on r.id = above.id
        where above.id = f.id or (above.id is not null and r.instructor_id is not me()) or r.system_kind like 'onedrive%')
from resource_folders f where f.id = ?1
