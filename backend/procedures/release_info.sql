-- returns rows
select r.product_id, r.access_from, r.presale_enabled, r.presale_price, r.show_price, p.price plan_price, p.currency,
    exists (select 1 from release_watches where user_id = me() and (product_type, product_id) = (r.product_type, r.product_id)) as "watching:boolean"
from pending_releases r join products s on (s.kind, s.id) = (r.product_type, r.product_id) left join pricing_plans p on p.id = s.pricing_plan_id
where me() is not null and r.product_type = :p_type and r.product_id in (select value from json_each(:p_ids))
