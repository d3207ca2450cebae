-- A ticket as lists and conversations show it.
select json_object('id', t.id, 'organization_id', t.organization_id, 'ref', t.ref, 'organization_name', o.name, 'student_name', p.full_name,
    'student_email', p.email, 'category', t.category, 'subject', t.subject, 'status', t.status, 'student_unread', bool(t.student_unread),
    'staff_unread', bool(t.staff_unread), 'last_message_at', t.last_message_at, 'created_at', t.created_at)
from support_tickets t join organizations o on o.id = t.organization_id join profiles p on p.id = t.user_id where t.id = ?1
