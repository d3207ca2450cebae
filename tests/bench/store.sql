-- A thousand more courses, each with a poster of its own.
with numbers (n) as (select 1 union all select n + 1 from numbers where n < 1000)
insert into courses (id, organization_id, created_by, assigned_instructor_id, name, description, approval_status, is_published, in_catalog,
    store_visible, pricing_plan_id, price, currency, presentation, thumbnail_url, poster_url)
select printf('c7000000-0000-4000-8000-%012d', n), organization_id, created_by, assigned_instructor_id, name || ' ' || n, description, 'approved',
    true, true, true, pricing_plan_id, price, currency, presentation, thumbnail_url, poster_url || '?n=' || n
from numbers join courses on id = printf('c0000000-0000-4000-8000-%012d', 1 + n % 7);
