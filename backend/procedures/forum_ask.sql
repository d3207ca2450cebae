-- returns value
select id forum from forums where course_id = :p_course_id;
select refuse(refused_question(:forum, :p_category_id)) where refused_question(:forum, :p_category_id) is not null;
insert into forum_topics (category_id, author_id, title)
    select coalesce(:p_category_id, id), me(), substr(trim(:p_body), 1, 80) from forum_categories where forum_id = :forum and is_general
    returning id topic;
insert into forum_posts (topic_id, author_id, body) values (:topic, me(), trim(:p_body)) returning id post;
select json_object('topic_id', :topic, 'post_id', :post)
