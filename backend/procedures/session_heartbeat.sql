-- returns value
update login_sessions set last_seen = now() where id = :p_session_id and user_id = me() and closed_at is null;
select bool(exists (select 1 from login_sessions where id = :p_session_id and user_id = me() and closed_at is null))
