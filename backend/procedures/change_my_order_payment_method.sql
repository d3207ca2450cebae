-- returns nothing
select refuse('order_not_found') where not exists (select 1 from orders where id = :p_order_id and user_id = me());
select refuse('invalid_order_status') from orders where id = :p_order_id and (status <> 'pending' or is_being_paid(id));
select refuse('invalid_payment_method') from orders o join organizations g on g.id = o.organization_id
    where o.id = :p_order_id and not (:p_method = 'bank_transfer' or (:p_method = 'in_person' and g.accepts_in_person_payment));
update orders set payment_method = :p_method where id = :p_order_id
