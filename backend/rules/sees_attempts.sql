-- Whether the caller may look at what a course's students answer: who edits it, and who teaches a program that it is part of while
-- they work for its institution.
select edits_course(?1) or exists (select 1 from programs p join program_courses c on c.program_id = p.id
    where c.course_id = ?1 and me() in (select value from json_each(p.instructor_ids))
        and p.organization_id in (select organization_id from my_memberships where role in ('org_admin', 'coordinator', 'instructor')))
