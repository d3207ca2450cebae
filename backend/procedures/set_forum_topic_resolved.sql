-- returns nothing
select refuse('not_authenticated') where me() is null;
select refuse('not_found') where not exists (select 1 from forum_questions where id = :p_topic and sees_forum(forum_id));
select refuse('not_authorized') where not settles_question(:p_topic);
select refuse('question_closed') from forum_topics where id = :p_topic and is_locked;
update forum_topics set is_resolved = :p_resolved, resolved_at = iif(:p_resolved, now(), null), resolved_by = iif(:p_resolved, me(), null)
    where id = :p_topic
