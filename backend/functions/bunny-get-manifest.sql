-- returns row
select refuse('playback_session_invalid', null, 403) where not exists (select 1 from playback_sessions
    where id = :body ->> 'playback_session_id' and user_id = me() and video_id = :body ->> 'video_id' and closed_at is null);
select refuse('login_session_invalid', null, 403) where :body ->> 'session_id' is not null and :body ->> 'session_id' not in (
    select id from login_sessions where user_id = me() and closed_at is null);
select refuse('access_expired', json_object('case_code', 'ACC-' || upper(substr(id, 1, 6))), 403) from playback_sessions
    where id = :body ->> 'playback_session_id' and not takes_course(course_id) and not edits_course(course_id);
select refuse('video_not_ready', json_object('case_code', 'VID-' || upper(substr(id, 1, 8))), 409) from videos
    where id = :body ->> 'video_id' and bunny_status <> 'ready';
select stream_url(:body ->> 'video_id', 300) manifest_url, 300 ttl_seconds
