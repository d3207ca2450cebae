-- returns nothing
select refuse(code) from (select refused_operator() code) where code is not null;
select refuse('organization_not_found') where not exists (select 1 from organizations where id = :p_org);
select refuse('invalid_billing') where coalesce(:p_interval, '') not in ('month', 'year') or date(:p_paid_through) is not :p_paid_through or :p_paid_through is null;
select refuse('managed_by_stripe') from organization_payments where organization_id = :p_org and is_live;
select refuse('requires_annual_plan') where :p_interval = 'month' and long_products(:p_org) <> '[]';
insert into organization_billing (organization_id, interval, paid_through) values (:p_org, :p_interval, :p_paid_through)
    on conflict do update set interval = excluded.interval, paid_through = excluded.paid_through, subscription_plan = null, status = null, current_period_end = null;
insert into recorded_actions (action, organization_id, details) values ('billing_recorded', :p_org, json_object('interval', :p_interval, 'paid_through', :p_paid_through))
