-- Why somebody (user) can't order a product (id), or more time with it by an extension (id): it isn't sold, or what they paid
-- would give them nothing. Null when they can.
select case
    when ?3 is not null then 'extension_' || nullif(extension_refusal(p.kind, p.id, ?3), 'paid_option')
    when p.id is null or not p.for_sale then 'product_not_found'
    when refused_access(?1, ?2) is not null then refused_access(?1, ?2)
    when refused_sale(?2) is not null then refused_sale(?2)
    when exists (select 1 from enrollments where (user_id, product_id) = (?1, ?2) and status = 'approved' and (ends_at is null or ends_at > now()))
        or access_until(?1, ?2) >= timestamp(access_end(coalesce(r.access_from, now()), l.access_value, l.access_unit), '-1 hours') then 'already_enrolled'
    when exists (select 1 from enrollments
        where (user_id, product_id) = (?1, ?2) and status = 'suspended' and (ends_at is null or ends_at > now())) then 'access_paused'
    when r.product_id is not null and not (r.presale_enabled and r.presale_price is not null and l.price > 0) then 'not_released'
    when r.product_id is null and is_empty(?2) then 'product_empty' end
from (select 1) left join products p on p.id = ?2 left join pricing_plans l on l.id = p.pricing_plan_id
    left join pending_releases r on (r.product_type, r.product_id) = (p.kind, p.id)
