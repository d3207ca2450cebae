-- returns rows
select type, currency from payment_gateways where organization_id = :p_org and is_active and me() is not null order by connected_at
