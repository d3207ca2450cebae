-- returns rows
select refuse('not_authorized') where not coalesce(is_operator(), false);
select c.id, c.name, o.name organization_name, course_students(c.id) enrolled_count, c.master_disabled, c.master_disabled_reason
from courses c join organizations o on o.id = c.organization_id
where c.master_disabled or (c.is_published and c.store_visible and c.lifecycle_state = 'active'
    and o.id in (select organization_id from organizations_in_store)) order by o.name, c.name
