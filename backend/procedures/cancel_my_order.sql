-- returns value
select case when status not in ('pending', 'expired') or payment_method = 'courtesy' or is_being_paid(id) then 'invalid_order_status' end refused,
    id from orders where id = :p_order_id and user_id = me();
update orders set status = 'cancelled' where id = :id and :refused is null;
select json_object('ok', bool(:id is not null and :refused is null), 'code', iif(:id is null, 'order_not_found', :refused))
