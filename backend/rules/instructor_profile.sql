-- What somebody may see of an instructor.
select json_object('user_id', p.id, 'name', p.full_name, 'avatar_url', coalesce(p.avatar_url, i.avatar_url), 'degree_title', i.degree_title,
    'instructor_title', i.instructor_title, 'instructor_license', i.instructor_license, 'experience', i.experience, 'badges', json(i.badges),
    'window_title', i.window_title, 'window_title_verified', bool(i.window_title_verified), 'window_title_status', i.window_title_status,
    'window_title_review_note', iif(p.id = me() or is_operator(), i.window_title_review_note, null), 'handle', i.handle,
    'social_links', json(i.social_links),
    'published_videos', (select count(distinct video_id) from course_videos join courses c on c.id = course_id
        where c.is_published and p.id in (c.created_by, c.assigned_instructor_id)),
    'courses', (select json_group_array(json_object('id', id, 'name', name, 'poster_url', poster_url, 'kind', kind)) from (
        select id, name, poster_url, 'course' kind from courses
            where store_visible and is_published and lifecycle_state = 'active' and not master_disabled
                and coalesce(assigned_instructor_id, created_by) = p.id
        union all select id, name, poster_url, 'program' from programs
            where store_visible and is_published and is_active and p.id in (select value from json_each(instructor_ids))
        order by kind, name)))
from profiles p join instructor_profiles i on i.user_id = p.id
where p.id = ?1 and me() is not null
