-- returns row
select status in ('pending', 'payment_reported') and not is_being_paid(id) and refused_payment(id) is not null is_refused from orders where id = :subject ->> 'order';
-- Whoever pays an order that has ended gets nothing for it: the institution has to give the money back.
update orders set payment_method = 'mercadopago', gateway_status = 'approved', confirmed_at = iif(status in ('pending', 'payment_reported'), now(), confirmed_at),
    gateway_issue = iif(status in ('cancelled', 'expired'), 'order_' || status, null), status = iif(status in ('pending', 'payment_reported'), 'paid', status)
    where :decision = 'pay' and not :is_refused and id = :subject ->> 'order' and status in ('pending', 'payment_reported', 'cancelled', 'expired');
update orders set payment_method = 'mercadopago', gateway_status = 'in_process' where :decision = 'wait' and not :is_refused and id = :subject ->> 'order' and status = 'pending';
update orders set gateway_status = 'rejected' where :decision = 'decline' and id = :subject ->> 'order' and status = 'pending';
select case when :is_refused then 'Ya no se puede pagar' when gateway_status = 'approved' then 'Pago aprobado' when :decision = 'decline' then 'Tarjeta rechazada' when :decision = 'wait' then 'Pago en revisión'
        else currency || ' ' || amount end title,
    case when gateway_status = 'approved' then 'Ya podés volver a Tavello.' when :is_refused or :decision = 'decline' then 'No se hizo ningún cargo.'
        when :decision = 'wait' then 'Te avisamos cuando esté.' else 'Pago de prueba: no se cobra nada.' end text,
    iif(:is_refused or gateway_status = 'approved', '[]', json_array(json_array('pay', 'Pagar'), json_array('wait', 'Dejar en revisión'), json_array('decline', 'Rechazar la tarjeta'))) buttons
from orders where id = :subject ->> 'order'
