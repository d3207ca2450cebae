-- returns value
select refuse('not_authenticated') where me() is null;
select id forum, sees_forum(id) sees, moderates_forum(id) moderates, teaches_in_forum(me(), id) teaches, posts_in_forum(id) posts
    from forums where course_id = :p_course_id;
select json_object('reason', case when :sees then null when takes_course(:p_course_id) then 'disabled' else 'no_access' end,
    'forum', (select json_object('id', id, 'is_active', bool(is_active)) from forums where id = :forum and :sees),
    'course', (select json_object('id', id, 'name', name) from courses where id = :p_course_id and (:sees or takes_course(id))),
    'me', json_object('is_teacher', bool(:moderates), 'can_post', bool(:posts), 'can_toggle', bool(:teaches), 'can_manage_mods', bool(:teaches)),
    'stats', (select json_object('questions', count(*), 'unanswered', count(*) filter (where awaits_answer))
        from forum_questions where forum_id = :forum and not is_deleted and :sees),
    'categories', (select json_group_array(json_object('id', id, 'name', name, 'count', (select count(*) from forum_questions where category_id = c.id and not is_deleted)))
        from (select * from forum_categories where forum_id = :forum and not is_general and :sees order by name) c),
    'questions', (select json_group_array(json(forum_question(id, -1))) from (select id from forum_questions
        where forum_id = :forum and :sees and (:p_category_id is null or category_id = :p_category_id) and finds_question(id, :p_search)
            and (awaits_answer or not coalesce(:p_unanswered, false)) and (author_id = me() or not coalesce(:p_mine, false))
        order by created_at)))
