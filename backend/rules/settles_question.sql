select author_id = me() or moderates_forum(forum_of(id)) from forum_topics where id = ?1
