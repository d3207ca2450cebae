-- Whether the caller works on a course as its author or teacher.
select exists (select 1 from course_teachers where course_id = ?1 and user_id = me())
