-- returns value
select full_name from profiles where id = (select coalesce(assigned_instructor_id, created_by) from courses
    where id = :p_course and (takes_course(id) or edits_course(id)))
