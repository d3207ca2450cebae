-- returns rows
-- Where somebody learns, or has yet to pay for what they ordered; for a teacher where they teach.
select o.id organization_id, o.name, p.students_access_until access_until, bool(not s.is_teaching or o.id not in (select organization_id from active_enrollments where user_id = me())) blocked
from organization_standing s join organizations o on o.id = s.organization_id left join organization_payments p on p.organization_id = o.id
where s.state in ('suspended', 'archived', 'closed') and iif(:p_role = 'teacher', o.id in (select organization_id from my_memberships where role = 'instructor'),
    o.id in (select organization_id from active_enrollments where user_id = me()
        union select organization_id from orders where user_id = me() and status in ('pending', 'payment_reported'))) order by o.name
