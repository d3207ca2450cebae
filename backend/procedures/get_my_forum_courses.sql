-- returns value
select refuse('not_authenticated') where me() is null;
with offered as (select f.id, c.id course, c.name from forums f join courses c on c.id = f.course_id where forum_in_scope(f.id, :p_scope, :p_org)),
    grouped as (select o.id, p.id program, p.name, pc.sort_order from offered o join program_courses pc on pc.course_id = o.course
        join programs p on p.id = pc.program_id where :p_scope <> 'student' or p.id in (select program_id from my_programs))
select json_object(
    'programs', (select json_group_array(json_object('program_id', program, 'name', name, 'courses', json(courses))) from (
        select program, name, json_group_array(json(forum_course(id))) courses from (select * from grouped order by sort_order) group by program order by name)),
    'courses', (select json_group_array(json(forum_course(id))) from (select * from offered where id not in (select id from grouped) order by name)))
