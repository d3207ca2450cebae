-- returns row
select :body ->> 'organization_id' org, :body ->> 'plan_code' plan, :body ->> 'interval' interval;
select refuse(code, iif(code = 'requires_annual_plan', json_object('details', json(long_products(:org))), null), iif(code = 'forbidden', 403, 409))
    from (select refused_billing(:org, :plan, :interval) code) where code is not null;
select refuse('no_active_subscription', null, 409) where not exists (select 1 from organization_payments where organization_id = :org and is_live);
select refuse('unpaid_subscription', null, 409) from organization_billing where organization_id = :org and status in ('past_due', 'unpaid');
select refuse('same_plan', null, 409) from organization_billing where organization_id = :org and subscription_plan = :plan and interval = :interval;
select refuse('exceeds_limits', json_object('details', json(details)), 409) from (
    select json_group_array(json_object('key', key, 'used', used, 'limit', most)) details from (
        select 'max_admins' key, u.max_admins used, p.max_admins most from organization_usage u, tvlo_plans p where u.organization_id = :org and p.code = :plan
        union all select 'max_coordinators', u.max_coordinators, p.max_coordinators from organization_usage u, tvlo_plans p where u.organization_id = :org and p.code = :plan
        union all select 'max_instructors', u.max_instructors, p.max_instructors from organization_usage u, tvlo_plans p where u.organization_id = :org and p.code = :plan
        union all select 'max_students', u.max_students, p.max_students from organization_usage u, tvlo_plans p where u.organization_id = :org and p.code = :plan
        union all select 'max_courses', u.max_courses, p.max_courses from organization_usage u, tvlo_plans p where u.organization_id = :org and p.code = :plan)
    where used > most) where details <> '[]';
update organization_billing set subscription_plan = :plan, interval = :interval, cancel_at_period_end = false,
    current_period_end = iif(interval = :interval, current_period_end, now(iif(:interval = 'year', '+1 years', '+1 months'))) where organization_id = :org;
update organizations set plan_code = :plan where id = :org;
select bool(true) ok
