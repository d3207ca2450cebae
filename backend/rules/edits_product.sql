select case ?1 when 'course' then edits_course(?2)
    when 'program' then (select is_staff(organization_id) from programs where id = ?2)
    when 'career' then (select is_staff(organization_id) from careers where id = ?2)
    when 'bundle' then (select is_staff(organization_id) from bundles where id = ?2) end
