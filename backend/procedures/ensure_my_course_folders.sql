-- returns value
select refuse('not_authenticated') where me() is null;
insert into resource_folders (instructor_id, name, system_kind) select me(), 'Cursos', 'courses_root'
    where exists (select 1 from courses where id in (select course_id from course_teachers where user_id = me()) and lifecycle_state <> 'trashed')
    and not exists (select 1 from resource_folders where instructor_id = me() and system_kind = 'courses_root');
select count(*) missing from courses c where id in (select course_id from course_teachers where user_id = me()) and lifecycle_state <> 'trashed'
    and not exists (select 1 from resource_folders where instructor_id = me() and course_id = c.id);
insert into resource_folders (instructor_id, course_id, name, parent_id)
    select me(), c.id, substr(c.name, 1, 120), r.id from courses c
        join resource_folders r on r.instructor_id = me() and r.system_kind = 'courses_root'
    where c.id in (select course_id from course_teachers where user_id = me()) and c.lifecycle_state <> 'trashed'
        and not exists (select 1 from resource_folders where instructor_id = me() and course_id = c.id);
select :missing
