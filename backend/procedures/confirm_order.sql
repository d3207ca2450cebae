-- returns nothing
select refuse('42501', 'not_authorized', 403) where not exists (select 1 from orders where id = :p_order_id and is_staff(organization_id));
select refuse('invalid_order_status') from orders where id = :p_order_id and status not in ('pending', 'payment_reported');
-- More time goes by the plan that the buyer has, not by what is sold now.
select refuse(code) from (select extension_id, coalesce(refused_payment(id), refused_sale(coalesce(course_id, program_id, bundle_id))) code
    from orders where id = :p_order_id) where code is not null
        and not (extension_id is not null and code in ('pricing_plan_required', 'lifetime_not_allowed', 'requires_annual_plan'));
select refuse('PT402', json_object('message', 'plan_limit', 'details', 'max_students')) from orders o
    where o.id = :p_order_id and limit_reached(o.organization_id, 'max_students')
        and not exists (select 1 from active_enrollments where organization_id = o.organization_id and user_id = o.user_id);
update orders set status = 'paid', confirmed_at = now() where id = :p_order_id;
insert into recorded_actions (action, organization_id, subject_id, details)
    select 'order_confirmed', organization_id, user_id, json_object('order_id', id) from orders where id = :p_order_id
