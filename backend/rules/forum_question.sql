-- A question with its newest replies (topic, how many).
select json_set(forum_post(post_id), '$.id', id, '$.post_id', post_id, '$.category_id', category_id, '$.category', category,
    '$.closed', bool(is_closed), '$.resolved', bool(is_resolved),
    '$.can_resolve', bool(settles_question(id) and not is_closed), '$.can_reopen', bool(settles_question(id) and is_resolved),
    '$.can_delete', bool(takes_back_question(id) is null),
    '$.replies', json((select json_group_array(json(forum_post(id))) from (select * from (select id, written from forum_replies
        where topic_id = ?1 order by written desc limit ?2) order by written))))
from forum_questions where id = ?1
