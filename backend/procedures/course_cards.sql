-- returns rows
-- Whoever looks at a program sees its courses, also those that aren't sold alone. The price stands there for whoever can buy it,
-- or has ordered it.
with known as (
    select id, edits_course(id) or is_operator()
            or id in (select course_id from enrollments join product_courses using (kind, product_id) where user_id = me()) is_known,
        exists (select 1 from orders where course_id = courses.id and user_id = me() and status in ('pending', 'payment_reported')) is_ordered
    from courses where id in (select value from json_each(:p_ids)))
select c.id, c.name, c.description, c.thumbnail_url, c.icon_url, iif(is_known, c.chapters, '[]') outline, c.organization_id, c.lifecycle_state,
    (select json_object('name', name, 'logo_url', logo_url, 'slug', slug) from organizations where id = c.organization_id) organizations,
    (select json_object('price', price, 'currency', currency) from pricing_plans where id = c.pricing_plan_id and (for_sale or (is_open and is_ordered))) pricing_plans
from courses c join known using (id) join products p on (p.kind, p.id) = ('course', c.id)
where is_known or is_ordered or (me() is not null and (for_sale or (c.lifecycle_state = 'active' and is_open and exists (
    select 1 from product_ways w join products sold on (sold.kind, sold.id) = (w.kind, w.product_id) where w.course_id = c.id and sold.for_sale))))
