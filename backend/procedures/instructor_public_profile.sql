-- returns row
select p.id user_id, p.full_name name, coalesce(p.avatar_url, i.avatar_url) avatar_url, i.degree_title, i.instructor_title,
    i.instructor_license, i.experience, i.badges, i.window_title, i.window_title_verified, i.window_title_status,
    iif(p.id = me() or is_operator(), i.window_title_review_note, null) window_title_review_note, i.handle, i.social_links,
    (select count(distinct video_id) from course_videos join courses c on c.id = course_id
        where c.is_published and p.id in (c.created_by, c.assigned_instructor_id)) published_videos,
    (select json_group_array(json_object('id', id, 'name', name, 'poster_url', poster_url, 'kind', kind)) from (
        select id, name, poster_url, 'course' kind from courses
            where store_visible and is_published and lifecycle_state = 'active' and not master_disabled
                and coalesce(assigned_instructor_id, created_by) = p.id
        union all select id, name, poster_url, 'program' from programs
            where store_visible and is_published and is_active and p.id in (select value from json_each(instructor_ids))
        order by kind, name)) courses
from profiles p join instructor_profiles i on i.user_id = p.id
where p.id = :p_user and me() is not null
