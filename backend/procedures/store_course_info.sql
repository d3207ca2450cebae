-- returns value
select json_object('instructor_id', coalesce(assigned_instructor_id, created_by), 'outline', json((
    select json_group_array(json_object('title', value ->> 'title', 'image_url', value ->> 'image_url', 'steps', json((
        select json_group_array(json_object('title', value ->> 'title', 'type', value ->> 'type')) from json_each(c.value, '$.steps')))))
    from json_each(chapters) c)))
from courses where id = :p_course and me() is not null
    and ((is_published and lifecycle_state = 'active' and not master_disabled) or takes_course(id) or edits_course(id))
