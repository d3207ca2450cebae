-- returns rows
select refuse('not_authenticated') where me() is null;
select course_id as course from assignments where id = :p_assignment_id;
select refuse('not_authorized') where not coalesce(edits_course(:course), false);
with people as (
    select user_id, min(started) access_starts_at from (
        select user_id, coalesce(starts_at, enrolled_at) started from course_access where course_id = :course
        -- What somebody handed in still waits when their access has ended.
        union all select user_id, null from assignment_submissions where assignment_id = :p_assignment_id and status <> 'draft')
    group by user_id
)
select p.id user_id, p.full_name, p.email, access_starts_at, s.id submission_id, s.status, s.attempt_number,
    (select count(*) from assignment_submissions where (assignment_id, user_id) = (:p_assignment_id, p.id) and status <> 'draft') attempts_used,
    s.submitted_at, s.grade, s.review_notes, s.not_accepted_reason_code, s.not_accepted_notes
from people join profiles p on p.id = people.user_id left join assignment_submissions s on s.id = (
    select id from assignment_submissions where (assignment_id, user_id) = (:p_assignment_id, p.id) order by status = 'draft', attempt_number desc limit 1)
order by p.full_name collate nocase, p.id
