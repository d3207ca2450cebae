-- returns value
select refuse('not_authorized') from courses where id = :p_course and not edits_course(id);
select course_students(:p_course)
