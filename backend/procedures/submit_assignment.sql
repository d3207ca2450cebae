-- returns nothing
select refuse('submission_not_found') where not exists (select 1 from assignment_submissions where id = :p_submission_id and user_id = me());
select refuse('submission_already_sent') from assignment_submissions where id = :p_submission_id and status <> 'draft';
select refuse('no_course_access') from assignment_submissions s join assignments a on a.id = s.assignment_id
    where s.id = :p_submission_id and not takes_course(a.course_id);
select refuse('step_not_reached') from assignment_submissions s join assignments a on a.id = s.assignment_id
    where s.id = :p_submission_id and not step_is_reached(a.step_id);
select refuse('no_files_attached') where not exists (select 1 from org_storage_files where assignment_key = :p_submission_id and file_type = 'assignment' and status in ('uploaded', 'scanning', 'ready'));
update assignment_submissions set status = 'submitted', submitted_at = now() where id = :p_submission_id;
insert into step_progress (user_id, step_id, course_id, status, started_at, completed_at, last_accessed_at)
    select me(), a.step_id, a.course_id, 'completed', now(), now(), now() from assignments a join assignment_submissions s on s.assignment_id = a.id
    where s.id = :p_submission_id
    on conflict do update set status = 'completed', completed_at = coalesce(completed_at, now()), last_accessed_at = now()
