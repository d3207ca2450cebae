select is_staff(?1) and is_open_to_team(?1)
