-- returns nothing
select refuse('42501', 'not_authorized', 403) where not exists (select 1 from orders where id = :p_order_id and is_staff(organization_id));
select refuse('invalid_order_status') from orders where id = :p_order_id and status not in ('pending', 'payment_reported');
update orders set status = 'cancelled' where id = :p_order_id;
insert into recorded_actions (action, organization_id, subject_id, details)
    select 'order_cancelled', organization_id, user_id, json_object('order_id', id) from orders where id = :p_order_id
