-- returns rows
select refuse('not_authenticated') where me() is null;
with taken as (
    select distinct e.user_id, course_id
    from enrollments e join product_courses using (kind, product_id) join courses c on c.id = course_id
    where c.id in (select course_id from course_teachers where user_id = me()) and c.lifecycle_state <> 'trashed' and lets_in(c.organization_id) and e.status <> 'cancelled'
)
select user_id, course_id,
    (select count(*) from assignments a where a.course_id = t.course_id) tp_total,
    (select count(distinct assignment_id) from assignment_submissions s join assignments a on a.id = s.assignment_id
        where a.course_id = t.course_id and s.user_id = t.user_id and s.status <> 'draft') tp_submitted,
    (select count(*) from playable_steps s where s.course_id = t.course_id and s.type = 'quiz' and not s.is_empty) quiz_total,
    (select count(distinct step_id) from quiz_attempts q join playable_steps s on s.id = q.step_id
        where s.course_id = t.course_id and s.type = 'quiz' and not s.is_empty and q.user_id = t.user_id and q.passed) quiz_passed,
    course_completion(user_id, course_id) ->> 'state' final_state
from taken t
