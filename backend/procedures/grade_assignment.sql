-- returns value
select refuse(refused_decision(:p_submission_id, 'in_review')) where refused_decision(:p_submission_id, 'in_review') is not null;
select a.course_id as course, a.step_id as step, s.user_id as student, coalesce(c.grading_type = 'numeric', false) as numeric,
    coalesce(c.pass_min, 80) as pass_min, coalesce(c.correction_min, 40) as correction_min
    from assignment_submissions s join assignments a on a.id = s.assignment_id left join course_assignment_settings c on c.course_id = a.course_id
    where s.id = :p_submission_id;
select refuse('grade_required') where :numeric and :p_grade is null;
select refuse('grade_out_of_range') where :numeric and :p_grade not between 0 and 100;
select refuse('invalid_result') where not :numeric and coalesce(:p_result, '') not in ('approved', 'needs_correction', 'failed');
select case when not :numeric then :p_result when :p_grade >= :pass_min then 'approved' when :p_grade >= :correction_min then 'needs_correction'
    else 'failed' end as result;
update assignment_submissions set status = :result, grade = iif(:numeric, :p_grade, null), review_notes = nullif(trim(:p_notes), ''), result_at = now()
    where id = :p_submission_id;
insert into step_progress (user_id, step_id, course_id, status, started_at, completed_at, last_accessed_at)
    select :student, :step, :course, 'completed', now(), now(), now() where :result = 'approved'
    on conflict do update set status = 'completed', completed_at = coalesce(completed_at, now());
select :result
