-- returns row
update organization_billing set status = 'active', current_period_end = iif(status = 'active', current_period_end, now(iif(interval = 'year', '+1 years', '+1 months')))
    where :decision = 'pay' and organization_id = :subject ->> 'organization' and status <> 'canceled';
update organization_billing set cancel_at_period_end = :decision = 'cancel'
    where :decision in ('cancel', 'resume') and organization_id = :subject ->> 'organization' and status <> 'canceled';
select 'Facturación de ' || o.name title,
    case when b.status in ('past_due', 'unpaid') then 'No se pudo cobrar el plan.' when b.cancel_at_period_end then 'La suscripción termina el '
        else 'El próximo cobro es el ' end || iif(b.status in ('past_due', 'unpaid'), '', strftime('%d/%m/%Y', b.current_period_end) || '.') text,
    json_array(json_array('pay', 'Cambiar la tarjeta'),
        iif(b.cancel_at_period_end, json_array('resume', 'Seguir con el plan'), json_array('cancel', 'Cancelar la suscripción'))) buttons
from organization_billing b join organizations o on o.id = b.organization_id where o.id = :subject ->> 'organization'
