-- returns value
select takes_back_question(:p_topic_id) refused;
update forum_posts set is_deleted = true, deleted_by = me()
    where :refused is null and id = (select post_id from forum_questions where id = :p_topic_id);
select json_object('ok', bool(:refused is null), 'code', :refused)
