-- Whether the provider has taken a payment for an order (id), or may yet take it.
select exists (select 1 from orders where id = ?1 and gateway_status in ('approved', 'authorized', 'in_process'))
