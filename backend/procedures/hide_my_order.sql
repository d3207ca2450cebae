-- returns value
update orders set hidden_by_owner_at = now() where id = :p_order_id and user_id = me() and status = 'cancelled' returning id;
select json_object('ok', bool(:id is not null), 'code', iif(:id is null, 'invalid_order_status', null))
