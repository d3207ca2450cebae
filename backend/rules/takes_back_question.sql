-- Why the caller may not delete a question; null when all is well.
select case
    when me() is null then 'not_authenticated'
    when not exists (select 1 from forum_questions where id = ?1 and not is_deleted and sees_forum(forum_id)) then 'not_found'
    when (select author_id <> me() from forum_topics where id = ?1) then 'not_authorized'
    when exists (select 1 from forum_replies where topic_id = ?1 and author_id <> me()) then 'has_replies' end
