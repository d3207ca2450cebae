-- returns row
select refuse('unauthorized', null, 401) where me() is null;
select refuse('invalid_file_size', null, 400) where coalesce(:body ->> 'file_size_bytes', 0) < 1;
select refuse('file_too_large', 'El video supera los 2 GB.', 413) where :body ->> 'file_size_bytes' > 2147483648;
select refuse('folder_not_found', null, 404) where :body ->> 'folder_id' not in (select id from video_folders);
select refuse('folder_not_owned', null, 403) from video_folders where id = :body ->> 'folder_id' and instructor_id is not me();
select refuse('course_not_found', null, 404) where :body ->> 'course_id' not in (select id from courses);
select refuse('not_owner', null, 403) where :body ->> 'course_id' is not null and not edits_course(:body ->> 'course_id');

select new_id() as video_id;
insert into videos (id, instructor_id, folder_id, file_name, file_size_bytes, bunny_video_id, bunny_status)
    values (:video_id, me(), :body ->> 'folder_id', :body ->> 'title', :body ->> 'file_size_bytes', :video_id, 'pending_upload');
insert into course_videos (course_id, video_id) select :body ->> 'course_id', :video_id where :body ->> 'course_id' is not null;
select :video_id as video_id, :video_id as bunny_video_id, 1 as bunny_library_id, null as cdn_hostname,
    bool(:body ->> 'course_id' is not null) as linked_to_course, video_upload_target(:video_id, 86400) as tus
