-- returns nothing
update playback_sessions set closed_at = now() where id = :p_session_id and user_id = me() and closed_at is null
