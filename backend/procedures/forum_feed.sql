-- returns value
select refuse('not_authenticated') where me() is null;
select json_group_array(id) found from (select id from forum_questions
    where forum_in_scope(forum_id, :p_scope, :p_org) and sees_forum(forum_id) and case :p_mode
        when 'open' then not is_closed and not is_deleted
        when 'resolved' then is_resolved and not is_deleted
        when 'mine' then author_id = me()
        else not is_deleted end and finds_question(id, :p_search)
    order by last_activity desc);
select json_object('total', json_array_length(:found), 'items', (select json_group_array(json(item)) from (
    select json_set(forum_question(q.id, 2), '$.course_id', q.course_id, '$.course_name', c.name, '$.last_activity', q.last_activity,
        '$.answered', bool(q.is_answered), '$.replies_count', (select count(*) from forum_replies where topic_id = q.id)) item
    from json_each(:found) found join forum_questions q on q.id = found.value join courses c on c.id = q.course_id
    order by found.key limit coalesce(:p_limit, 30) offset coalesce(:p_offset, 0))))
