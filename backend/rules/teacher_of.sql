-- Who hears of what a course's students do; null when nobody teaches it.
select user_id from course_teachers join courses on id = course_id where course_id = ?1 order by user_id is assigned_instructor_id desc limit 1
