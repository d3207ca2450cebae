-- returns value
select f.id forum from forums f where :p_forum_id = f.id or :p_course_id = f.course_id;
select refuse('no_forum') where :forum is null;
select refuse('not_authorized') where not sees_forum(:forum);
select json_object('id', f.id, 'title', f.title, 'is_active', bool(f.is_active), 'can_post', bool(posts_in_forum(f.id)),
    'categories', (select json_group_array(json_object('id', id, 'name', name)) from forum_categories where forum_id = f.id and not is_general),
    'topics', (select json_group_array(json_object('id', q.id, 'title', t.title, 'category_id', q.category_id, 'author_name', p.full_name,
            'created_at', q.created_at, 'last_post_at', q.last_activity, 'is_resolved', bool(q.is_resolved), 'is_locked', bool(q.is_closed)))
        from forum_questions q join forum_topics t on t.id = q.id join profiles p on p.id = q.author_id
        where q.forum_id = f.id and not q.is_deleted and finds_question(q.id, :p_search)))
from forums f where f.id = :forum
