-- Somebody (user, forum) as the forum's screens show them.
select json_object('id', id, 'name', full_name, 'avatar_url', avatar_url, 'is_teacher', bool(teaches_in_forum(id, ?2)))
from profiles where id = ?1
