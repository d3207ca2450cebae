-- returns value
select refuse('not_authorized') where not (is_operator() or :p_org in (select organization_id from my_memberships));
select case when p.code is null then 0 else case :p_limit
    when 'max_admins' then max_admins when 'max_coordinators' then max_coordinators
    when 'max_instructors' then max_instructors when 'max_students' then max_students when 'max_courses' then max_courses
    when 'max_video_storage_gb' then max_video_storage_gb when 'max_files_storage_gb' then max_files_storage_gb
    else refuse('invalid_limit') end end
from organizations o left join tvlo_plans p on p.code = o.plan_code where o.id = :p_org
