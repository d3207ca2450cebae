-- returns value
select refuse('not_authorized') from courses where id = :p_course and not edits_course(id)
    and not exists (select 1 from course_agreements where course_id = :p_course and status = 'pending' and is_staff(organization_id));
select course_students(:p_course)
