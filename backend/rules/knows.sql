-- Whether the caller works with that person: as staff of an institution or as the teacher of a course.
select (exists (select 1 from organization_staff where user_id = me()) and (
        exists (select 1 from organization_members where user_id = ?1 and is_staff(organization_id))
        or exists (select 1 from organization_membership_requests where user_id = ?1 and is_staff(organization_id))
        or exists (select 1 from contacts where registered_user_id = ?1 and is_staff(organization_id))
        or exists (select 1 from enrollments where user_id = ?1 and is_staff(organization_id))
        or exists (select 1 from orders where user_id = ?1 and is_staff(organization_id))
        or exists (select 1 from courses where created_by = ?1 and is_staff(organization_id))))
    or (exists (select 1 from courses where created_by = me() or assigned_instructor_id = me())
        and exists (select 1 from course_access_ways a join courses c on c.id = a.course_id
            where a.user_id = ?1 and me() in (c.created_by, c.assigned_instructor_id) and teaches(c.id)))
