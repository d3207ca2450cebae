-- returns nothing
select id forum from forums where course_id = :p_course_id;
select refuse('no_forum') where :forum is null;
select refuse('not_authorized') where not teaches_in_forum(me(), :forum);
update forums set is_active = :p_active where id = :forum
