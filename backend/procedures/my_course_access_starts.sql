-- returns value
select json_group_object(course_id, start) from (
    select course_id, min(coalesce(starts_at, enrolled_at)) start from course_access where user_id = me() group by course_id)
