-- returns row
select instructor_id is me() as mine from videos where id = :body ->> 'video_id';
select refuse('not_authorized', null, 403) where not :mine;
-- An upload for a course that is taken back belongs to the course already, but nobody has ever watched it.
select refuse('video_in_use', null, 409) from videos where id = :body ->> 'video_id' and bunny_status in ('ready', 'archived') and video_in_use(id);
delete from videos where id = :body ->> 'video_id';
select forget_upload(:body ->> 'video_id');
select bool(:mine is not null) as bunny_deleted, bool(:mine is null) as already_deleted
