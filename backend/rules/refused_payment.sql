-- Why an order (id) should be paid no more: what it buys opens to its buyer no more, its institution can't confirm the payment, it
-- holds nothing, or gives them no day that they don't have anyhow. Null when it should.
select case
    when refused_access(o.user_id, o.product_id) is not null then refused_access(o.user_id, o.product_id)
    when o.organization_id not in (select organization_id from organizations_selling) then 'org_cannot_sell'
    when r.product_id is null and is_empty(o.product_id) then 'product_empty'
    when max(coalesce(access_until(o.user_id, o.product_id), ''), coalesce((select max(coalesce(ends_at, '9999-12-31T00:00:00.000000+00:00'))
            from enrollments where (user_id, product_id, status) = (o.user_id, o.product_id, 'approved') and starts_at > now()), ''))
        >= timestamp(coalesce(access_end(iif(o.extension_id is null, coalesce(r.access_from, now()), max(coalesce(x.ends_at, ''), now())), o.access_value, o.access_unit),
            '9999-12-31T00:00:00.000000+00:00'), '-1 hours') then 'already_enrolled'
    when o.extension_id is not null and x.id is null then 'not_enrolled' end
from (select *, coalesce(course_id, program_id, bundle_id) product_id from orders where id = ?1) o
    left join pending_releases r using (product_id) left join extendable_access x on (x.user_id, x.product_id) = (o.user_id, o.product_id)
