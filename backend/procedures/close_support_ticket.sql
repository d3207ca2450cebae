-- returns value
select t.id, case when t.user_id <> me() and not coalesce(is_staff(t.organization_id), false) then 'not_authorized'
    when t.status = 'closed' then 'closed' end refused from support_tickets t where t.id = :p_ticket and me() is not null;
update support_tickets set status = 'closed' where id = :id and :refused is null;
select json_object('ok', bool(:id is not null and :refused is null), 'code', iif(:id is null, 'not_authorized', :refused))
