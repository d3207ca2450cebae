-- returns nothing
select refuse('not_authenticated') where me() is null;
select refuse('post_not_found') where not coalesce(reads_post(:p_post_id), false);
select refuse('not_authorized') from forum_posts where id = :p_post_id and not moderates_forum(forum_of(topic_id));
select refuse('deleted_by_author') from forum_posts where id = :p_post_id and deleted_by = author_id and author_id <> me();
update forum_posts set is_deleted = :p_deleted, deleted_by = iif(:p_deleted, me(), null) where id = :p_post_id
