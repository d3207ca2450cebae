-- returns row
select used_bytes + video_bytes used_bytes, video_bytes, bool(false) video_enforced, quota_bytes, used_bytes > quota_bytes as "over_quota:boolean",
    not published as "can_upgrade_by_publishing:boolean", 50000000000 upgrade_bytes,
    (select json_group_array(json_object('name', name, 'bytes_used', bytes)) from (
        select o.name, sum(f.size_bytes) bytes from org_storage_files f join organizations o on o.id = f.organization_id
        where f.instructor_id = me() group by o.id order by o.name)) institutions
from instructor_storage where me() is not null
