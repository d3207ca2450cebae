-- returns value
select json_group_array(id) from assignments where certificate_required and takes_course(course_id)
