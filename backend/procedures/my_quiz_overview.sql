-- returns rows
select c.id course_id, c.name course_name, s.id step_id, s.name title, s.is_required,
    (select count(*) from quiz_attempts where step_id = s.id and user_id = me()) attempts,
    (select max(percent) from quiz_attempts where step_id = s.id and user_id = me()) best_percent,
    bool(exists (select 1 from quiz_attempts where step_id = s.id and user_id = me() and passed)) passed
from playable_steps s join courses c on c.id = s.course_id
where s.type = 'quiz' and not s.is_empty and c.id in (select course_id from course_access where user_id = me())
order by c.name, s.sort_order
