select json_object('id', id, 'created_at', created_at, 'mine', bool(author_id = me()), 'is_deleted', bool(is_deleted),
    'body', iif(reads_post(id), body, ''), 'body_delta', json(iif(reads_post(id), body_delta, null)),
    'author', json(forum_person(author_id, forum_of(topic_id))),
    'can_edit', bool(edits_post(id) is null), 'edit_until', iif(author_id = me(), edit_deadline(id), null))
from forum_posts where id = ?1
