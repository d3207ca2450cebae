select is_open_to_team(organization_id) and (teaches(id) or is_staff(organization_id)) from courses where id = ?1
