-- returns value
select refuse(refused_question(:p_forum_id, :p_category_id)) where refused_question(:p_forum_id, :p_category_id) is not null;
insert into forum_topics (category_id, author_id, title)
    select coalesce(:p_category_id, id), me(), trim(:p_title) from forum_categories where forum_id = :p_forum_id and is_general
    returning id topic;
insert into forum_posts (topic_id, author_id, body) values (:topic, me(), trim(:p_body));
select json_object('topic_id', :topic)
