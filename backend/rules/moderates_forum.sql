select teaches_in_forum(me(), ?1) or exists (select 1 from forum_moderators where forum_id = ?1 and user_id = me())
