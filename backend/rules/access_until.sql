-- Until when somebody (user) has all of a product (id), whichever way they came by it; null when they don't. A program is also had
-- with a career or bundle that holds it, a course with anything that doesn't lock it until they pass another one.
select max(coalesce(e.ends_at, '9999-12-31T00:00:00.000000+00:00')) from active_enrollments e join products p on p.id = ?2
where e.user_id = ?1 and refused_access(?1, e.product_id) is null and (e.product_id = p.id
    or (p.kind = 'course' and exists (select 1 from course_access_ways w where (w.user_id, w.course_id, w.product_id) = (?1, p.id, e.product_id))
        and not exists (select 1 from program_courses c where c.course_id = p.id and c.prerequisite_course_id is not null
            and (c.program_id = e.product_id or c.program_id in (select program_id from career_programs where career_id = e.product_id))
            and course_completion(?1, c.prerequisite_course_id) ->> 'state' <> 'aprobado'))
    or (p.kind = 'program' and e.kind in ('career', 'bundle') and exists (select 1 from program_courses where program_id = p.id)
        and not exists (select 1 from program_courses c where c.program_id = p.id and c.course_id not in
            (select course_id from product_ways w where (w.kind, w.product_id) = (e.kind, e.product_id)))))
