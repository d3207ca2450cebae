-- Why the caller may not ask in a forum (forum, category); null when all is well.
select case
    when me() is null then 'not_authenticated'
    when ?1 is null then 'no_forum'
    when not posts_in_forum(?1) then 'not_authorized'
    when ?2 is not null and ?1 is not (select forum_id from forum_categories where id = ?2) then 'not_found' end
