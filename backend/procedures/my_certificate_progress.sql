-- returns rows
with taken as (
    select 'course' kind, course_id product_id from course_access where user_id = me()
    union select kind, product_id from active_enrollments where user_id = me()
), mine as (
    select t.kind, t.product_id, p.name, o.name org_name, c.mode, c.criterion
    from taken t join products p on (p.kind, p.id) = (t.kind, t.product_id)
        join product_certificates c on (c.product_type, c.product_id) = (t.kind, t.product_id)
        left join organizations o on o.id = p.organization_id
), units as (
    select kind, product_id, c.name, tp_total, tp_done, steps_total, steps_done,
        tp_done = tp_total and steps_done = steps_total and tp_total + steps_total > 0 done
    from mine m join product_courses using (kind, product_id)
        join course_progress g on g.course_id = product_courses.course_id and g.user_id = me()
        join courses c on c.id = g.course_id
), counted as (
    select kind, product_id, sum(tp_done) tp_done, sum(tp_total) tp_total, sum(steps_done) steps_done, sum(steps_total) steps_total,
        sum(done) units_done, count(*) units_total, json_group_array(name) filter (where not done) unfinished
    from units group by kind, product_id
)
select kind type, product_id id, m.name, org_name, mode, criterion,
    iif(criterion = 'tps', tp_total > 0 and tp_done = tp_total, units_done = units_total) as "achieved:boolean",
    tp_done, tp_total, steps_done, steps_total, units_done, units_total,
    iif(kind <> 'course', unfinished, (select json_group_array(title) from (
        select a.title from assignments a join steps s on s.id = a.step_id
        where a.course_id = product_id and a.certificate_required and not exists (select 1 from assignment_submissions
            where assignment_id = a.id and user_id = me() and status = 'approved') order by s.sort_order))) missing
from mine m join counted using (kind, product_id) order by m.name
