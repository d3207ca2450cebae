-- returns row
select refuse('forbidden', null, 403) where not exists (select 1 from instructor_profiles where user_id = me());
select drive_sign_in_url(me()) url
