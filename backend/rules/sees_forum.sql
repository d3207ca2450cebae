select moderates_forum(id) or (is_active and takes_course(course_id)) from forums where id = ?1
