-- returns value
select refuse('42501', 'not_authorized', 403) where :p_user is not me() and not edits_course(:p_course);
select course_completion(:p_user, :p_course)
