-- Whether a program, career or bundle (id) holds no course. A course can be taken before it has contents.
select exists (select 1 from products where id = ?1 and kind <> 'course') and not exists (select 1 from product_ways w
    join courses c on c.id = w.course_id where w.product_id = ?1 and c.lifecycle_state = 'active' and not c.master_disabled)
