select sees_forum(forum_of(topic_id)) and (not is_deleted or moderates_forum(forum_of(topic_id))) from forum_posts where id = ?1
