-- returns value
update playback_sessions set last_seen = now(), login_session_id = coalesce(:p_login_session, login_session_id)
    where id = :p_session_id and user_id = me() and closed_at is null
    and (:p_login_session is null or :p_login_session in (select id from login_sessions where user_id = me() and closed_at is null));
update login_sessions set last_seen = now() where id = :p_login_session and user_id = me() and closed_at is null;
select bool(exists (select 1 from playback_sessions where id = :p_session_id and user_id = me() and closed_at is null
        and (takes_course(course_id) or edits_course(course_id)))
    and (:p_login_session is null or exists (select 1 from login_sessions
        where id = :p_login_session and user_id = me() and closed_at is null)))
