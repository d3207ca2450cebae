-- returns rows
select refuse('not_authenticated') where me() is null;
with taught as (
    select id, name from courses where id in (select course_id from course_teachers where user_id = me()) and lifecycle_state <> 'trashed' and lets_in(organization_id)
), taken as materialized (
    select e.*, course_id from enrollments e join product_courses using (kind, product_id) join taught t on t.id = course_id
    where e.status <> 'cancelled'
), written as materialized (
    select p.author_id, f.course_id, count(*) posts
    from forum_posts p join forum_topics t on t.id = p.topic_id join forum_categories c on c.id = t.category_id join forums f on f.id = c.forum_id
    where not p.is_deleted group by p.author_id, f.course_id
), courses_of as materialized (
    select t.user_id, t.course_id, coalesce(w.posts, 0) posts,
        100 * (g.tp_done + g.steps_done) / nullif(g.tp_total + g.steps_total, 0) progress, c.name
    from (select distinct user_id, course_id from taken) t join taught c on c.id = t.course_id
        left join course_progress g on (g.user_id, g.course_id) = (t.user_id, t.course_id)
        left join written w on (w.author_id, w.course_id) = (t.user_id, t.course_id)
), course_nodes as materialized (
    select user_id, course_id, posts, progress, json_object('kind', 'course', 'product_id', course_id, 'product_name', name,
        'forum_posts', posts, 'progress', progress, 'children', json('[]')) node from courses_of
), program_nodes as materialized (
    select user_id, program_id, json_object('kind', 'program', 'product_id', program_id, 'product_name', p.name, 'forum_posts', sum(posts),
        'progress', cast(avg(progress) as integer), 'children', json_group_array(json(node))) node
    from (select * from program_courses join course_nodes using (course_id) order by sort_order) join programs p on p.id = program_id
    group by user_id, program_id
)
select e.id enrollment_id, e.kind, u.id student_id, u.full_name student_name, u.email student_email, e.product_id, p.name product_name,
    e.status, e.starts_at, e.ends_at, e.enrolled_at, sum(c.posts) forum_posts, cast(avg(c.progress) as integer) progress,
    json(case e.kind
        when 'program' then (select json_group_array(json(node)) from (
            select node from program_courses join course_nodes n using (course_id) where program_id = e.product_id and n.user_id = u.id order by sort_order))
        when 'career' then (select json_group_array(json(node)) from (
            select node from career_programs join program_nodes n using (program_id) where career_id = e.product_id and n.user_id = u.id order by sort_order))
        when 'bundle' then (select json_group_array(json(node)) from (
            select coalesce(n.node, m.node) node from bundle_items b left join course_nodes n on (n.course_id, n.user_id) = (b.course_id, u.id)
                left join program_nodes m on (m.program_id, m.user_id) = (b.program_id, u.id)
            where bundle_id = e.product_id and coalesce(n.node, m.node) is not null order by sort_order))
        else '[]' end) children
from taken e join profiles u on u.id = e.user_id join products p on (p.kind, p.id) = (e.kind, e.product_id)
    join courses_of c on (c.user_id, c.course_id) = (e.user_id, e.course_id)
group by e.kind, e.id order by u.full_name collate nocase, u.id, e.enrolled_at desc, p.name
