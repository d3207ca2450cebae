-- returns value
-- A video of one course alone needs no course to be named.
select coalesce(:p_course_id, (select min(course_id) from course_videos where video_id = :p_video_id)) as course, new_id() as session,
    (select count(*) from course_videos where video_id = :p_video_id) as courses;
select case
    when me() is null then 'not_authenticated'
    when not exists (select 1 from videos where id = :p_video_id) or :courses = 0 then 'video_not_found'
    when exists (select 1 from videos where id = :p_video_id and (bunny_status = 'archived' or bunny_deleted_at is not null)) then 'video_archived'
    when :p_course_id is null and :courses > 1 then 'course_ambiguous'
    when not exists (select 1 from course_videos where (course_id, video_id) = (:course, :p_video_id)) then 'course_mismatch'
    when not takes_course(:course) and not edits_course(:course) then 'not_enrolled' end as refused;
-- One person watches one video at a time, on whatever device.
update playback_sessions set closed_at = now() where user_id = me() and closed_at is null and :refused is null;
insert into playback_sessions (id, user_id, course_id, video_id) select :session, me(), :course, :p_video_id where :refused is null;
select iif(:refused is null,
    json_object('ok', bool(true), 'session_id', :session, 'course_id', :course, 'course_source', iif(:p_course_id is null, 'video', 'caller')),
    json_object('ok', bool(false), 'code', :refused))
