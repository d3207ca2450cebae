-- returns row
update orders set status = 'paid', payment_method = 'mercadopago', gateway_status = 'approved', confirmed_at = now()
    where :decision = 'pay' and id = :subject ->> 'order' and status in ('pending', 'payment_reported');
update orders set gateway_status = 'rejected' where :decision = 'decline' and id = :subject ->> 'order' and status = 'pending';
select case when status = 'paid' then 'Pago aprobado' when :decision = 'decline' then 'Tarjeta rechazada' else currency || ' ' || amount end title,
    case when status = 'paid' then 'Ya podés volver a Tavello.' when :decision = 'decline' then 'No se hizo ningún cargo.' else 'Pago de prueba: no se cobra nada.' end text,
    iif(status = 'paid', '[]', json_array(json_array('pay', 'Pagar'), json_array('decline', 'Rechazar la tarjeta'))) buttons
from orders where id = :subject ->> 'order'
