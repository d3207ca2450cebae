select is_active and sees_forum(id) from forums where id = ?1
