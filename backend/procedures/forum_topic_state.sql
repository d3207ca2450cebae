-- returns value
select json_object('is_locked', bool(is_locked), 'is_resolved', bool(is_resolved), 'resolved_at', resolved_at,
    'resolved_by_name', (select full_name from profiles where id = resolved_by),
    'can_resolve', bool(settles_question(id) and not (is_locked or is_resolved)), 'can_reopen', bool(settles_question(id) and is_resolved))
from forum_topics where id = :p_topic and sees_forum(forum_of(id))
