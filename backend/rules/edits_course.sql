select is_open_to_team(organization_id) and (coalesce(me() in (created_by, assigned_instructor_id), false) or is_staff(organization_id))
from courses where id = ?1
