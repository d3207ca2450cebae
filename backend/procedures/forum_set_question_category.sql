-- returns nothing
select refuse('not_authenticated') where me() is null;
select forum_id forum from forum_questions where id = :p_topic_id and sees_forum(forum_id);
select refuse('not_found') where :forum is null
    or :p_category_id is not null and :forum is not (select forum_id from forum_categories where id = :p_category_id);
select refuse('not_authorized') where not settles_question(:p_topic_id);
update forum_topics set category_id = coalesce(:p_category_id, (select id from forum_categories where forum_id = :forum and is_general))
    where id = :p_topic_id
