select forum_id from forum_categories where id = (select category_id from forum_topics where id = ?1)
