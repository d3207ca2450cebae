-- returns value
select refuse('not_found') where not exists (select 1 from instructor_profiles where user_id = me());
select refuse('El título puede tener hasta 60 caracteres.') where length(:p_title) > 60;
update instructor_profiles set window_title = nullif(trim(:p_title), ''), window_title_verified = false,
    window_title_status = 'pending', window_title_review_note = null, updated_at = now()
    where user_id = me() and window_title is not nullif(trim(:p_title), '');
select instructor_profile(me())
