-- Why the caller can't lengthen the access to a product (type, id), in general or by one option; null when they can. Nobody
-- lengthens what another product of theirs gives them for longer.
select case
    when me() is null then 'not_authorized'
    when a.id is null or refused_access(me(), ?2) is not null then 'not_enrolled'
    when not a.is_offered or is_empty(?2) or a.organization_id not in (select organization_id from organizations_selling) then 'not_enabled'
    when now() < a.opens_at or access_until(me(), ?2) > a.ends_at then 'too_early'
    when now() > a.closes_at then 'too_late'
    when exists (select 1 from access_extension_requests where user_id = me() and product_id = ?2 and status = 'pending') then 'already_pending'
    when ?3 is null then null
    when x.id is null then 'option_not_found'
    when x.price > 0 then 'paid_option'
    when a.free_used >= a.free_limit then 'free_limit_reached' end
from (select 1) left join extendable_access a on a.user_id = me() and (a.kind, a.product_id) = (?1, ?2)
    left join pricing_plan_extensions x on x.id = ?3 and x.plan_id = a.plan_id
