-- returns row
select presentation ->> 'trailer_video_id' as video from courses where id = :body ->> 'course_id'
    and ((store_visible and is_published and not master_disabled) or takes_course(id) or edits_course(id));
select refuse('trailer_not_found', 'Este curso no tiene un video de presentación.', 404)
    where :video is null or not exists (select 1 from videos where id = :video and bunny_status = 'ready');
select stream_url(:video, 3600) url
