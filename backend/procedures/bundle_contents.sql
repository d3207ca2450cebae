-- returns value
select exists (select 1 from bundle_enrollments where user_id = me() and bundle_id = :p_bundle) as takes_it;
-- What was archived or deleted stays with those who have it.
select json_group_array(json(item)) from (
    select json_object('item_id', i.id, 'kind', s.kind, 'id', s.id, 'name', s.name, 'sort_order', i.sort_order, 'is_published', bool(s.for_sale),
        'description', coalesce(c.description, p.description), 'thumbnail_url', coalesce(c.thumbnail_url, p.thumbnail_url),
        'poster_url', coalesce(c.poster_url, p.poster_url),
        'instructor_id', coalesce(c.assigned_instructor_id, c.created_by, p.instructor_ids ->> 0),
        'courses', json((select json_group_array(json_object('course_id', x.id, 'name', x.name, 'description', x.description,
                'prerequisite_course_id', w.prerequisite_course_id, 'instructor_id', coalesce(x.assigned_instructor_id, x.created_by),
                'sort_order', w.sort_order, 'is_published', bool(x.is_published), 'card_image_url', w.card_image_url))
            from (select * from program_courses where program_id = p.id order by sort_order) w join courses x on x.id = w.course_id
                where x.lifecycle_state = 'active' or :takes_it))) item
    from bundle_items i join products s on s.id = coalesce(i.course_id, i.program_id)
        left join courses c on c.id = i.course_id left join programs p on p.id = i.program_id
    where i.bundle_id = :p_bundle and (exists (select 1 from bundles where id = :p_bundle and (is_staff(organization_id)
            or (me() is not null and is_active and (is_published or id in (select product_id from my_open_orders)))))
        or :takes_it)
        and (:takes_it or coalesce(c.lifecycle_state = 'active', p.is_active))
    order by i.sort_order)
