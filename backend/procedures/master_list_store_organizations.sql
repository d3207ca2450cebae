-- returns rows
select refuse('not_authorized') where not coalesce(is_operator(), false);
select o.id, o.name, count(c.id) published_courses_count, (select count(distinct user_id) from active_enrollments where organization_id = o.id) total_students_count,
    o.store_disabled_by_master, o.store_disabled_reason
from organizations o left join courses c on c.organization_id = o.id and c.is_published and c.store_visible and c.lifecycle_state = 'active'
where o.store_disabled_by_master or (c.id is not null and o.id in (select organization_id from organizations_in_store)) group by o.id order by o.name
