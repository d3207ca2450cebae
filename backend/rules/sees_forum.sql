select (is_active and takes_course(course_id)) or edits_course(course_id) or is_staff(organization_id)
    or exists (select 1 from forum_moderators where forum_id = forums.id and user_id = me())
    from forums where id = ?1
