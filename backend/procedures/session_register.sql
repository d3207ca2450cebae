-- returns value
select refuse('not_authenticated') where me() is null;
update login_sessions set closed_at = now(), evicted_reason = 'new_session' where user_id = me() and closed_at is null;
insert into login_sessions (user_id, device_name, device_platform, app_version, os_version, screen_resolution)
    values (me(), :p_device_name, :p_device_platform, :p_app_version, :p_os_version, :p_screen_resolution) returning id
