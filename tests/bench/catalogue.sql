-- An institution with 2,000 courses of 40 steps.
create temp table steps as
    with numbers (n) as (select 1 union all select n + 1 from numbers where n < 10)
    select json_group_array(json_object('id', printf('c8000000-0000-4000-8000-%012d', n), 'type', 'article', 'title', 'Paso ' || n, 'status', 'published',
        'config', json_object('duration_minutes', 12, 'content', 'Un paso del curso, con un texto de varias líneas. ' || hex(zeroblob(100)),
            'content_delta', json('[{"insert":"Un paso del curso, con un texto de varias líneas.\n"}]')))) steps from numbers;
with numbers (n) as (select 1 union all select n + 1 from numbers where n < 2000)
insert into courses (id, organization_id, created_by, assigned_instructor_id, name, description, approval_status, is_published, in_catalog,
    pricing_plan_id, presentation, thumbnail_url, icon_url, chapters, created_at)
select printf('c7000000-0000-4000-8000-%012d', n), organization_id, created_by, assigned_instructor_id, name || ' ' || n, description, 'approved', n % 3 = 0,
    true, pricing_plan_id, presentation, thumbnail_url, icon_url,
    (select json_array(json_object('title', 'Uno', 'steps', json(steps)), json_object('title', 'Dos', 'steps', json(steps)),
        json_object('title', 'Tres', 'steps', json(steps)), json_object('title', 'Cuatro', 'steps', json(steps))) from steps),
    now('-' || n || ' hours')
from numbers join courses on id = printf('c0000000-0000-4000-8000-%012d', 1 + n % 7);
drop table steps;
