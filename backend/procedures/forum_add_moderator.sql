-- returns nothing
select id forum from forums where course_id = :p_course_id;
select refuse('no_forum') where :forum is null;
select refuse('not_authorized') where not teaches_in_forum(me(), :forum);
select refuse('not_candidate') where not exists (select 1 from forum_candidates where forum_id = :forum and user_id = :p_user);
insert into forum_moderators (forum_id, user_id) values (:forum, :p_user)
