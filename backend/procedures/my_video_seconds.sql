-- returns value
select cast(coalesce(sum(video_max_seconds), 0) as integer) from step_progress where user_id = me()
