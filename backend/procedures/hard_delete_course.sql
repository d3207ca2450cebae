-- returns nothing
select refuse('42501', 'Not authorized', 403) where not exists (
    select 1 from courses where id = :p_course_id and organization_id = :p_org_id and keeps_products(organization_id));
select refuse('has_active_students', course_students(:p_course_id) || '') where course_students(:p_course_id) > 0;
insert into recorded_actions (action, organization_id, subject_id, details)
    select 'course_deleted', organization_id, id, json_object('name', name) from courses where id = :p_course_id;
delete from courses where id = :p_course_id
