-- returns value
select refuse('assignment_not_found') where not exists (select 1 from assignments where id = :p_assignment_id);
select refuse('no_course_access') from assignments where id = :p_assignment_id and not takes_course(course_id);
select refuse('step_not_reached') from assignments where id = :p_assignment_id and not step_is_reached(step_id);
select id as newest, status, attempt_number as attempts from assignment_submissions
    where assignment_id = :p_assignment_id and user_id = me() order by attempt_number desc limit 1;
select refuse(case :status when 'approved' then 'already_approved' when 'failed' then 'already_failed' else 'submission_in_progress' end)
    where :status in ('submitted', 'in_review', 'approved', 'failed');
select refuse('resubmission_limit_reached') from assignments a join course_assignment_settings s on s.course_id = a.course_id
    where a.id = :p_assignment_id and :status <> 'draft' and :attempts > s.max_resubmissions;
insert into assignment_submissions (assignment_id, user_id, attempt_number)
    select :p_assignment_id, me(), coalesce(:attempts, 0) + 1 where :status is not 'draft';
select id from assignment_submissions where assignment_id = :p_assignment_id and user_id = me() and status = 'draft'
