-- returns rows
select t.id, t.organization_id, t.ref, o.name organization_name, p.full_name student_name, p.email student_email, t.category,
    t.subject, t.status, t.student_unread, t.staff_unread, t.last_message_at, t.created_at
from support_tickets t join organizations o on o.id = t.organization_id join profiles p on p.id = t.user_id
where t.user_id = me() order by t.last_message_at desc
