-- How many people have a course, by whatever they were given or bought.
select count(distinct user_id) from active_enrollments join product_ways using (kind, product_id) where course_id = ?1
