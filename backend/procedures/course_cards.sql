-- returns rows
select c.id, c.name, c.description, c.thumbnail_url, c.icon_url, c.chapters outline, c.organization_id, c.lifecycle_state,
    (select json_object('name', name, 'logo_url', logo_url, 'slug', slug) from organizations where id = c.organization_id) organizations,
    (select json_object('price', price, 'currency', currency) from pricing_plans where id = c.pricing_plan_id) pricing_plans
from courses c where c.id in (select value from json_each(:p_ids))
    and (edits_course(c.id) or is_operator()
        or c.id in (select course_id from enrollments join product_courses using (kind, product_id) where user_id = me()))
