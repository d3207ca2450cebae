-- returns row
-- An institution pays for a plan: from then on it is in force.
insert into organization_billing (organization_id, subscription_plan, status, interval, current_period_end)
    select :subject ->> 'organization', :subject ->> 'plan', 'active', :subject ->> 'interval', now(iif(:subject ->> 'interval' = 'year', '+1 years', '+1 months'))
    where :decision = 'pay' and not exists (select 1 from organization_payments where organization_id = :subject ->> 'organization' and is_live)
    on conflict do update set subscription_plan = excluded.subscription_plan, status = 'active', interval = excluded.interval,
        current_period_end = excluded.current_period_end, cancel_at_period_end = false, paid_through = null, managed_by_contract = false;
update organizations set plan_code = :subject ->> 'plan' where :decision = 'pay' and id = :subject ->> 'organization'
    and exists (select 1 from organization_billing where organization_id = organizations.id and status = 'active' and subscription_plan = :subject ->> 'plan');
select case :decision when 'pay' then 'Plan ' || label || ' activo' when 'decline' then 'Tarjeta rechazada' else 'Plan ' || label end title,
    case :decision when 'pay' then 'Ya podés volver a Tavello.' when 'decline' then 'No se hizo ningún cargo.' else currency || ' '
        || iif(:subject ->> 'interval' = 'year', 12 * annual_price || ' por año', monthly_price || ' por mes') || '. Pago de prueba: no se cobra nada.' end text,
    iif(:decision = 'pay', '[]', json_array(json_array('pay', 'Pagar'), json_array('decline', 'Rechazar la tarjeta'))) buttons
from tvlo_plans where code = :subject ->> 'plan'
