-- Whether a search (topic, text) finds something in a question or its replies.
select ?2 is null or exists (select 1 from forum_posts where topic_id = ?1 and reads_post(id) and instr(lower(body), lower(?2)))
