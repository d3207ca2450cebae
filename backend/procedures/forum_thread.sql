-- returns value
select refuse('not_authenticated') where me() is null;
select q.id topic, q.forum_id forum, sees_forum(q.forum_id) sees, takes_course(q.course_id) takes, c.id course_id, c.name course_name
    from forum_questions q join courses c on c.id = q.course_id where q.id = :p_topic_id;
select case when :topic is null then json_object('reason', 'not_found')
    when not :sees then json_object('reason', iif(:takes, 'disabled', 'no_access'))
    else json_set(forum_question(:topic, 200), '$.course_id', :course_id, '$.course_name', :course_name,
        '$.me', json_object('is_teacher', bool(moderates_forum(:forum)), 'can_post', bool(posts_in_forum(:forum))),
        '$.replies_total', (select count(*) from forum_replies where topic_id = :topic)) end
