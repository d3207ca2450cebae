-- returns row
select used_bytes, video_bytes, video_enforced, quota_bytes, used_bytes > quota_bytes as "over_quota:boolean",
    not published as "can_upgrade_by_publishing:boolean", 50000000000 upgrade_bytes, institutions
from (
    select (select coalesce(sum(size_bytes), 0) from org_storage_files where instructor_id = me()) used_bytes,
        (select coalesce(sum(file_size_bytes), 0) from videos where instructor_id = me() and bunny_deleted_at is null) video_bytes,
        'false' video_enforced, published, iif(published, 50000000000, 5000000000) quota_bytes,
        (select json_group_array(json_object('name', name, 'bytes_used', bytes)) from (
            select o.name, sum(f.size_bytes) bytes from org_storage_files f join organizations o on o.id = f.organization_id
            where f.instructor_id = me() group by o.id order by o.name)) institutions
    from (select exists (select 1 from courses where me() in (created_by, assigned_instructor_id) and is_published) published)
) where me() is not null
