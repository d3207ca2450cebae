-- returns nothing
-- A text that was just stored may take its time, for its pictures are uploaded first.
select edits_post(:p_post_id) refused;
select refuse(:refused) where :refused <> 'edit_window_closed'
    or :refused is not null and exists (select 1 from forum_posts where id = :p_post_id and (body_delta is not null or updated_at < now('-1 hours')));
select refuse('invalid_delta') where json_type(:p_delta) is not 'array';
update forum_posts set body_delta = :p_delta where id = :p_post_id
