-- Why an order (id) should be paid no more: what it buys opens to its buyer no more, or gives them no day that they don't have
-- anyhow. Null when it should.
select coalesce(refused_access(o.user_id, o.product_id), iif(
        date(max(coalesce(access_until(o.user_id, o.product_id), ''), coalesce((select max(coalesce(ends_at, '9999-12-31T00:00:00.000000+00:00'))
            from enrollments where (user_id, product_id, status) = (o.user_id, o.product_id, 'approved') and starts_at > now()), '')))
        >= date(coalesce(access_end(iif(o.extension_id is null, coalesce(r.access_from, now()), max(coalesce(x.ends_at, ''), now())), o.access_value, o.access_unit),
            '9999-12-31T00:00:00.000000+00:00')), 'already_enrolled', null))
from (select *, coalesce(course_id, program_id, bundle_id) product_id from orders where id = ?1) o
    left join pending_releases r using (product_id) left join extendable_access x on (x.user_id, x.product_id) = (o.user_id, o.product_id)
