-- Whether an institution uses all that its plan has of something, such as max_students.
select case ?2 when 'max_admins' then u.max_admins >= p.max_admins when 'max_coordinators' then u.max_coordinators >= p.max_coordinators
    when 'max_instructors' then u.max_instructors >= p.max_instructors when 'max_students' then u.max_students >= p.max_students end
from organizations o join tvlo_plans p on p.code = o.plan_code join organization_usage u on u.organization_id = o.id where o.id = ?1
