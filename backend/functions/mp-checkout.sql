-- returns row
select refuse('not_your_order', null, 403) where not exists (select 1 from orders where id = :body ->> 'order_id' and user_id = me());
select refuse('mp_not_connected', null, 409) from orders o where o.id = :body ->> 'order_id' and :body ->> 'action' = 'create'
    and not exists (select 1 from payment_gateways where organization_id = o.organization_id and type = 'mercadopago' and is_active);
select refuse('currency_mismatch', json_object('product_currency', o.currency, 'account_currency', g.currency), 409)
    from orders o join payment_gateways g on g.organization_id = o.organization_id and g.type = 'mercadopago'
    where o.id = :body ->> 'order_id' and :body ->> 'action' = 'create' and g.currency <> o.currency;
select refuse(code, null, 409) from (select refused_payment(id) code from orders
    where id = :body ->> 'order_id' and :body ->> 'action' = 'create' and status = 'pending') where code is not null;
select refuse('invalid_order_status', null, 409) from orders where id = :body ->> 'order_id' and :body ->> 'action' = 'create'
    and (status <> 'pending' or expires_at <= now() or is_being_paid(id));
select iif(:body ->> 'action' = 'create', provider_page('order', json_object('user', me(), 'order', id)), null) url, status from orders where id = :body ->> 'order_id'
