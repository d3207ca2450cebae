-- returns value
select refuse('not_authorized') where not coalesce(edits_product('course', :p_course), false);
update courses set presentation = json(:p_data) where id = :p_course;
select presentation from courses where id = :p_course
