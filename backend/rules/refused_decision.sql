-- Why the caller may not decide about a submission that has to be in a state (submission, state); null when all is well.
select case
    when me() is null then 'not_authenticated'
    when not exists (select 1 from assignment_submissions where id = ?1) then 'submission_not_found'
    when not (select edits_course(a.course_id) from assignment_submissions s join assignments a on a.id = s.assignment_id where s.id = ?1) then 'not_authorized'
    when (select status <> ?2 from assignment_submissions where id = ?1) then 'invalid_state' end
