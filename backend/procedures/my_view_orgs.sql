-- returns rows
select o.id, o.name, o.logo_url, o.logo_light_url, o.logo_dark_url,
    exists (select 1 from viewed_organizations where (user_id, role, organization_id) = (me(), :p_role, o.id)) as "selected:boolean"
from organizations o where o.is_active and iif(:p_role = 'student',
    o.id in (select organization_id from active_enrollments where user_id = me()),
    o.id in (select organization_id from my_memberships where role <> 'student'))
order by o.name
