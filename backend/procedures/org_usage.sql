-- returns row
select refuse('not_authorized') where not (is_operator() or :p_org in (select organization_id from my_memberships));
select max_admins, max_coordinators, max_instructors, max_students, max_courses, max_video_storage_gb, max_files_storage_gb
from organization_usage where organization_id = :p_org
