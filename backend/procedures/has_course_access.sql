-- returns value
select bool(:p_user_id = me() and (takes_course(:p_course_id) or coalesce(edits_course(:p_course_id), false)))
