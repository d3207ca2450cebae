-- returns rows
with placed (kind, product_id, course_id, place) as (
    select 'course', id, id, 0 from courses
    union all select 'program', program_id, course_id, sort_order from program_courses
    union all select 'career', career_id, course_id, c.sort_order * 1000 + p.sort_order
        from career_programs c join program_courses p using (program_id)
    union all select 'bundle', bundle_id, coalesce(b.course_id, p.course_id), b.sort_order * 1000 + coalesce(p.sort_order, 0)
        from bundle_items b left join program_courses p using (program_id)
), taken as (
    select kind, product_id, course_id from course_access join placed using (kind, product_id, course_id) where user_id = me() order by place
)
select t.kind product_type, product_id, p.name product_name, json_group_array(course_id) course_ids
from taken t join products p on (p.kind, p.id) = (t.kind, product_id) group by t.kind, product_id
