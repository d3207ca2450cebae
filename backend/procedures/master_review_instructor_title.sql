-- returns nothing
select refuse(code) from (select refused_operator() code) where code is not null;
select refuse('not_found') where not exists (select 1 from instructor_profiles where user_id = :p_user and window_title is not null);
select refuse('invalid_status') where coalesce(:p_status, '') not in ('pending', 'verified', 'rejected');
update instructor_profiles set window_title_status = :p_status, window_title_verified = :p_status = 'verified',
    window_title_review_note = nullif(trim(:p_note), '') where user_id = :p_user;
insert into recorded_actions (action, subject_id, reason) values ('title_' || :p_status, :p_user, nullif(trim(:p_note), ''))
