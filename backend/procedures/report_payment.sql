-- returns nothing
select refuse('order_not_found') where not exists (select 1 from orders where id = :p_order_id and user_id = me());
select refuse('order_expired') from orders where id = :p_order_id and (status = 'expired' or (status = 'pending' and expires_at <= now()));
select refuse('invalid_order_status') from orders where id = :p_order_id and (status not in ('pending', 'payment_reported') or is_being_paid(id));
update orders set status = 'payment_reported', payment_reference = coalesce(:p_reference, payment_reference) where id = :p_order_id
