-- returns rows
select refuse('not_authorized') where not coalesce(sees_attempts(:p_course), false);
select s.id step_id, m.name module_name, s.name title, s.is_required, count(q.id) attempts, max(q.percent) best_percent,
    coalesce(max(q.passed), false) as "passed:boolean", max(q.created_at) last_attempt_at
from playable_steps s join sections x on x.id = s.section_id join modules m on m.id = x.module_id
    left join quiz_attempts q on q.step_id = s.id and q.user_id = :p_user
where s.course_id = :p_course and s.type = 'quiz' group by s.id order by s.sort_order
