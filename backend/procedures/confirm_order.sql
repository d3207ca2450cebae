-- returns nothing
select refuse('42501', 'not_authorized', 403) where not exists (select 1 from orders where id = :p_order_id and is_staff(organization_id));
select refuse('invalid_order_status') from orders where id = :p_order_id and status not in ('pending', 'payment_reported');
select refuse('PT402', json_object('message', 'plan_limit', 'details', 'max_students')) from orders o join organization_usage u using (organization_id)
    join organizations g on g.id = o.organization_id join tvlo_plans t on t.code = g.plan_code
    where o.id = :p_order_id and u.max_students >= t.max_students
        and not exists (select 1 from active_enrollments where organization_id = o.organization_id and user_id = o.user_id);
update orders set status = 'paid', confirmed_at = now() where id = :p_order_id
