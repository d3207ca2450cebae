-- returns rows
select refuse('not_authorized') where not coalesce(is_operator(), false);
select p.id user_id, p.full_name name, p.email, coalesce(p.avatar_url, i.avatar_url) avatar_url, i.window_title, i.window_title_status status,
    i.window_title_review_note review_note, i.degree_title, i.instructor_title, i.instructor_license, i.badges
from instructor_profiles i join profiles p on p.id = i.user_id where trim(coalesce(i.window_title, '')) <> ''
order by i.window_title_status <> 'pending', i.updated_at
