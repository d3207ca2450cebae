-- returns row
select refuse('video_not_found', 'El video no existe o no es tuyo.', 404) where not exists (select 1 from videos v where id = :body ->> 'video_id'
    and (instructor_id = me() or exists (select 1 from course_videos where video_id = v.id and edits_course(course_id))));
select refuse('video_not_ready', 'El video todavía se está preparando.', 409) from videos where id = :body ->> 'video_id' and bunny_status <> 'ready';
select stream_url(:body ->> 'video_id', 3600) url
