-- returns rows
select refuse('not_authenticated') where me() is null;
select value as course_id, (select count(distinct user_id) from course_access where course_id = value) as students
from json_each(:p_course_ids) where edits_course(value)
