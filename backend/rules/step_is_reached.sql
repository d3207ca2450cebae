-- Whether the course's order lets the caller hand that step in. An assignment that may be put off holds nothing up: only
-- the program knows whether it was.
select c.progression_mode <> 'linear' or exists (select 1 from step_progress where step_id = s.id and user_id = me() and status = 'completed')
    or not exists (select 1 from playable_steps b join sections y on y.id = b.section_id join modules n on n.id = y.module_id
        where b.course_id = c.id and (n.sort_order, y.sort_order, b.sort_order) < (m.sort_order, x.sort_order, s.sort_order)
            and b.is_owed and b.type in ('video', 'quiz', 'assignment')
            and not exists (select 1 from step_progress where step_id = b.id and user_id = me() and status = 'completed')
            and not (b.type = 'assignment' and coalesce(step_config(b.id) ->> 'allow_defer', false)))
from steps s join sections x on x.id = s.section_id join modules m on m.id = x.module_id join courses c on c.id = s.course_id
where s.id = ?1
