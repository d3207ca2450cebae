-- returns value
select new_id() ticket_id, case
    when me() is null then 'not_authorized'
    when not exists (select 1 from enrollments where user_id = me() and organization_id = :p_org and status <> 'cancelled') then 'not_student'
    when length(trim(coalesce(:p_subject, ''))) not between 3 and 120 then 'invalid_subject'
    when length(trim(coalesce(:p_body, ''))) not between 1 and 4000 then 'invalid_body'
    when (select count(*) from support_tickets where user_id = me() and organization_id = :p_org and status <> 'closed') >= 5 then 'too_many_open'
    when (select count(*) from support_messages where author_id = me() and created_at > now('-1 minutes')) >= 10 then 'rate_limited' end refused;
insert into support_tickets (id, ref, organization_id, user_id, category, subject)
    select :ticket_id, (select coalesce(max(ref), 1000) + 1 from support_tickets), :p_org, me(), coalesce(:p_category, 'consulta'), trim(:p_subject)
    where :refused is null;
insert into support_messages (ticket_id, author_id, side, body) select :ticket_id, me(), 'student', trim(:p_body) where :refused is null;
select json_object('ok', bool(:refused is null), 'code', :refused, 'ticket_id', iif(:refused is null, :ticket_id, null))
