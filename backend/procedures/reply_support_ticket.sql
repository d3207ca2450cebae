-- returns value
select t.id, iif(t.user_id = me(), 'student', 'staff') side, case
    when t.user_id <> me() and not coalesce(is_staff(t.organization_id), false) then 'not_authorized'
    when t.status = 'closed' then 'closed'
    when length(trim(coalesce(:p_body, ''))) not between 1 and 4000 then 'invalid_body'
    when (select count(*) from support_messages where author_id = me() and created_at > now('-1 minutes')) >= 10 then 'rate_limited' end refused
    from support_tickets t where t.id = :p_ticket and me() is not null;
insert into support_messages (ticket_id, author_id, side, body) select :id, me(), :side, trim(:p_body) where :id is not null and :refused is null;
update support_tickets set status = iif(:side = 'staff', 'answered', 'open'), last_message_at = now(),
    student_unread = :side = 'staff' or student_unread, staff_unread = :side = 'student' or staff_unread where id = :id and :refused is null;
select json_object('ok', bool(:id is not null and :refused is null), 'code', iif(:id is null, 'not_authorized', :refused))
