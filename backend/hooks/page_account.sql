-- returns row
insert into payment_gateways (organization_id, type, display_name, external_account_id, currency, is_test_mode)
    select id, 'mercadopago', name, substr(id, -8), :subject ->> 'currency', true from organizations where :decision = 'accept' and id = :subject ->> 'organization'
    on conflict do update set currency = excluded.currency, is_active = true, connected_at = now();
select case :decision when 'accept' then 'Cuenta conectada' when 'decline' then 'No se conectó nada' else name end title,
    iif(:decision = '', 'Tavello quiere cobrar en tu cuenta de prueba de Mercado Pago, en ' || (:subject ->> 'currency') || '.', 'Ya podés volver a Tavello.') text,
    iif(:decision = '', json_array(json_array('accept', 'Aceptar'), json_array('decline', 'Rechazar')), '[]') buttons
from organizations where id = :subject ->> 'organization'
