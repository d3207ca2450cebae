select exists (select 1 from course_access where course_id = ?1 and user_id = me())
