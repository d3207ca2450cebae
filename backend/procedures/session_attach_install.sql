-- returns nothing
update login_sessions set install_id = :p_install_id where id = :p_session_id and user_id = me();
