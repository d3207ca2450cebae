-- Whether a person answers in a forum for the institution.
select exists (select 1 from forums f
    where f.id = ?2 and lets_in(f.organization_id) and (?1 in (select user_id from course_teachers where course_id = f.course_id)
        or ?1 in (select user_id from organization_staff where organization_id = f.organization_id)))
