-- returns value
select id forum from forums where course_id = :p_course_id;
select refuse('no_forum') where :forum is null;
select refuse('not_authorized') where not teaches_in_forum(me(), :forum);
select json_object(
    'moderators', (select json_group_array(json(forum_person(user_id, :forum))) from forum_moderators where forum_id = :forum),
    'candidates', (select json_group_array(json_set(forum_person(user_id, :forum), '$.kind', kind)) from forum_candidates join profiles p on p.id = user_id
        where forum_id = :forum and (:p_search is null or instr(lower(p.full_name || ' ' || p.email), lower(:p_search)))))
