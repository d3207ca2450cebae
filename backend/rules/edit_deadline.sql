-- Until when the author of a post may change it; null when that doesn't end.
select iif(moderates_forum(forum_of(topic_id)), null, timestamp(created_at, '+15 minutes')) from forum_posts where id = ?1
