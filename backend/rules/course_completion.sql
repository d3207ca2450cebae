-- Where a student stands in a course (user, course).
with latest as (
    select a.id, (select status from assignment_submissions
        where assignment_id = a.id and user_id = ?1 and status <> 'draft' order by attempt_number desc limit 1) status
    from assignments a where a.course_id = ?2 and a.certificate_required
), counted as (
    select count(*) required_tp_total, count(*) filter (where status = 'approved') required_tp_approved,
        count(*) filter (where status is null or status not in ('approved', 'submitted', 'in_review')) required_tp_pending,
        count(*) filter (where status = 'failed') failed
    from latest
), steps as (
    select count(*) required_steps_total, count(d.status) required_steps_done
    from playable_steps s left join step_progress d on d.step_id = s.id and d.user_id = ?1 and d.status = 'completed'
    where s.course_id = ?2 and s.is_owed and s.type <> 'assignment'
)
select json_object('state', case
        when failed > 0 then 'desaprobado'
        when required_tp_approved = required_tp_total and required_steps_done = required_steps_total
            and required_tp_total + required_steps_total > 0 then 'aprobado'
        when not exists (select 1 from course_access where user_id = ?1 and course_id = ?2) then 'no_completado'
        when required_tp_total > required_tp_approved and required_tp_pending = 0 then 'en_revision'
        else 'en_curso'
    end, 'required_tp_total', required_tp_total, 'required_tp_approved', required_tp_approved, 'required_tp_pending', required_tp_pending,
    'required_steps_total', required_steps_total, 'required_steps_done', required_steps_done)
from counted, steps
