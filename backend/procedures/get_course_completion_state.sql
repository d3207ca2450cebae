-- returns row
select refuse('42501', 'not_authorized', 403) where :p_user is not me() and not edits_course(:p_course);
with latest as (
    select a.id, (select status from assignment_submissions
        where assignment_id = a.id and user_id = :p_user and status <> 'draft' order by attempt_number desc limit 1) status
    from assignments a where a.course_id = :p_course and a.certificate_required
), counted as (
    select count(*) required_tp_total, count(*) filter (where status = 'approved') required_tp_approved,
        count(*) filter (where status is null or status not in ('approved', 'submitted', 'in_review')) required_tp_pending,
        count(*) filter (where status = 'failed') failed
    from latest
), steps as (
    select count(*) required_steps_total, count(d.status) required_steps_done
    from playable_steps s left join step_progress d on d.step_id = s.id and d.user_id = :p_user and d.status = 'completed'
    where s.course_id = :p_course and s.is_required and s.type <> 'assignment'
)
select case
        when failed > 0 then 'desaprobado'
        when required_tp_approved = required_tp_total and required_steps_done = required_steps_total
            and required_tp_total + required_steps_total > 0 then 'aprobado'
        when not exists (select 1 from course_access where user_id = :p_user and course_id = :p_course) then 'no_completado'
        when required_tp_total > required_tp_approved and required_tp_pending = 0 then 'en_revision'
        else 'en_curso'
    end state, required_tp_total, required_tp_approved, required_tp_pending, required_steps_total, required_steps_done
from counted, steps
