-- returns value
select t.id, iif(t.user_id = me(), 'student', 'staff') viewer from support_tickets t
    where t.id = :p_ticket and (t.user_id = me() or is_staff(t.organization_id));
select refuse('42501', 'not_authorized', 403) where :id is null;
update support_tickets set student_unread = false where id = :id and :viewer = 'student' and student_unread;
update support_tickets set staff_unread = false where id = :id and :viewer = 'staff' and staff_unread;
select json_object('viewer', :viewer, 'ticket', json(support_ticket(:id)), 'messages', json((
    select json_group_array(json(message)) from (
        select json_object('id', m.id, 'side', m.side, 'author_name', p.full_name, 'mine', bool(m.author_id is me()), 'body', m.body, 'created_at', m.created_at) message
        from support_messages m left join profiles p on p.id = m.author_id where m.ticket_id = :id order by m.created_at, m.rowid))))
