-- returns value
select json_group_object(id, json(names)) from (
    select o.id, (select json_group_array(c.name) from product_courses p join courses c on c.id = p.course_id
        where p.product_id = coalesce(o.program_id, o.bundle_id)) names
    from orders o where o.user_id = me() and o.id in (select value from json_each(:p_order_ids)) and o.course_id is null)
