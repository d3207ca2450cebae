-- Why the caller may not change a post; null when all is well.
select case
    when me() is null then 'not_authenticated'
    when not coalesce(reads_post(?1), false) then 'post_not_found'
    when (select author_id <> me() or is_deleted from forum_posts where id = ?1) then 'not_authorized'
    when edit_deadline(?1) <= now() then 'edit_window_closed' end
