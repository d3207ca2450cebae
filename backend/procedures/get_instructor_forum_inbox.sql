-- returns value
select refuse('not_authenticated') where me() is null;
with mine as (
    select f.id, f.title, f.is_active, c.name from forums f join courses c on c.id = f.course_id where forum_in_scope(f.id, 'teacher', :p_org)
), open as (
    select q.*, m.title forum_title, m.name from forum_questions q join mine m on m.id = q.forum_id
    where q.awaits_answer and not q.is_deleted and q.author_id <> me()
)
select json_object(
    'inbox', (select json_group_array(json_object('topic_id', id, 'topic_title', replace((select title from forum_topics where id = open.id), char(10), ' '), 'forum_id', forum_id, 'forum_title', forum_title,
            'target_name', name, 'is_course', json('true'), 'preview', substr(trim(body), 1, 200), 'last_post_at', last_activity,
            'last_author_name', (select full_name from profiles where id = author_id)))
        from (select * from open order by last_activity desc) open),
    'forums', (select json_group_array(json_object('forum_id', id, 'title', title, 'target_name', name, 'is_course', json('true'),
            'topics', (select count(*) from forum_questions where forum_id = m.id), 'locked', bool(not is_active),
            'unanswered', (select count(*) from open where forum_id = m.id))) from mine m))
