-- returns value
select refuse('42501', 'not_authorized', 403) where not coalesce(is_staff(:p_org), false);
select json_group_array(json(support_ticket(id))) from (select id from support_tickets
    where organization_id = :p_org and (:p_status is null or status = :p_status) order by last_message_at desc)
