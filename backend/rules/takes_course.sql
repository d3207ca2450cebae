select exists (select 1 from course_access_ways where course_id = ?1 and user_id = me())
