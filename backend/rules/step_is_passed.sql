-- Whether the caller may call that step done: handed in or passed, where there is something to hand in or pass.
select case type
    when 'assignment' then exists (select 1 from assignment_submissions s join assignments a on a.id = s.assignment_id
        where a.step_id = ?1 and s.user_id = me() and s.status <> 'draft')
    when 'quiz' then exists (select 1 from quiz_attempts where step_id = ?1 and user_id = me() and passed)
    else true end from steps where id = ?1
