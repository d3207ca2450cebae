-- returns rows
select o.id organization_id, o.name, s.access_until, bool(s.access_until <= now()) blocked
from suspended_organizations s join organizations o on o.id = s.organization_id
where o.id in (select organization_id from active_enrollments where user_id = me()) order by o.name
