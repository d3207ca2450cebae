-- Whether a person answers in a forum for the institution.
select exists (select 1 from forums f left join courses c on c.id = f.course_id
    where f.id = ?2 and lets_in(f.organization_id) and (?1 in (c.created_by, c.assigned_instructor_id)
        or ?1 in (select user_id from organization_staff where organization_id = f.organization_id)))
