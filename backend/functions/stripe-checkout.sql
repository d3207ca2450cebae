-- returns row
select :body ->> 'organization_id' org, :body ->> 'plan_code' plan, :body ->> 'interval' interval;
select refuse(code, iif(code = 'requires_annual_plan', json_object('details', json(long_products(:org))), null), iif(code = 'forbidden', 403, 409))
    from (select refused_billing(:org, :plan, :interval) code) where code is not null;
select refuse(iif(status in ('past_due', 'unpaid'), 'unpaid_subscription', 'already_subscribed'), null, 409) from organization_payments where organization_id = :org and is_live;
select provider_page('plan', json_object('user', me(), 'organization', :org, 'plan', :plan, 'interval', :interval)) url
