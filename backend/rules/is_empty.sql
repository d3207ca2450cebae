-- Whether a product (id) has nothing to learn in it yet.
select not exists (select 1 from product_ways w join courses c on c.id = w.course_id
    where w.product_id = ?1 and c.lifecycle_state = 'active' and not c.master_disabled
        and (w.kind <> 'course' or exists (select 1 from json_each(c.chapters) chapter, json_each(chapter.value, '$.steps'))))
