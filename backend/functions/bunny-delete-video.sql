-- returns row
select instructor_id is me() as mine from videos where id = :body ->> 'video_id';
select refuse('not_authorized', null, 403) where not :mine;
select refuse('video_in_use', null, 409) where video_in_use(:body ->> 'video_id');
delete from videos where id = :body ->> 'video_id';
select forget_upload(:body ->> 'video_id');
select bool(:mine is not null) as bunny_deleted, bool(:mine is null) as already_deleted
