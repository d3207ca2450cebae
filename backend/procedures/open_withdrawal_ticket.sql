-- returns value
-- p_device tells from which program it was asked.
select new_id() ticket_id, o.id order_id, o.organization_id, case
    when o.id is null or o.status not in ('paid', 'payment_reported') or o.amount <= 0 or o.payment_method = 'courtesy'
        or exists (select 1 from withdrawal_requests where order_id = o.id and status <> 'rejected') then 'not_applicable'
    when coalesce(o.confirmed_at, o.created_at) <= now('-14 days') then 'out_of_term'
    when length(trim(coalesce(:p_body, ''))) not between 10 and 4000 then 'invalid_body' end refused
    from (select :p_device) left join orders o on o.id = :p_order_id and o.user_id = me();
insert into support_tickets (id, ref, organization_id, user_id, order_id, category, subject)
    select :ticket_id, (select coalesce(max(ref), 1000) + 1 from support_tickets), :organization_id, me(), :order_id, 'arrepentimiento',
        'Arrepentimiento: ' || coalesce((select name from products p join orders o on p.id = coalesce(o.course_id, o.program_id, o.bundle_id)
            where o.id = :order_id), 'producto eliminado')
    where :refused is null;
insert into support_messages (ticket_id, author_id, side, body) select :ticket_id, me(), 'student', trim(:p_body) where :refused is null;
insert into withdrawal_requests (code, order_id, organization_id, user_id, user_email, reason)
    select 'ARR-' || upper(substr(:ticket_id, 1, 8)), :order_id, :organization_id, me(), (select email from profiles where id = me()), trim(:p_body)
    where :refused is null;
select json_object('ok', bool(:refused is null), 'code', :refused, 'ticket_id', iif(:refused is null, :ticket_id, null))
