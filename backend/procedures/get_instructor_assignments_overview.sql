-- returns rows
select refuse('not_authenticated') where me() is null;
with taught as (
    select a.*, c.name course_name, t.sort_order from assignments a join courses c on c.id = a.course_id join steps t on t.id = a.step_id
    where c.id in (select course_id from course_teachers where user_id = me()) and c.lifecycle_state <> 'trashed' and lets_in(c.organization_id)
), current as (
    -- The newest attempt that was handed in, or else the draft.
    select assignment_id, status, max(iif(status = 'draft', 0, attempt_number)) from assignment_submissions group by assignment_id, user_id
), counted as (
    select t.*, count(*) filter (where s.status in ('submitted', 'in_review')) pending, count(*) filter (where s.status <> 'draft') submitted_total
    from taught t left join current s on s.assignment_id = t.id group by t.id
)
select course_id, course_name, sum(pending) pending, json_group_array(json_object('assignment_id', id, 'title', title, 'due_mode', due_mode,
    'due_date', due_date, 'due_days_after_access', due_days_after_access, 'pending', pending, 'submitted_total', submitted_total)) assignments
from (select * from counted order by sort_order) group by course_id order by course_name collate nocase
