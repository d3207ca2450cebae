select teaches_in_forum(me(), ?1) or exists (select 1 from forum_moderators m join forums f on f.id = m.forum_id
    where f.id = ?1 and m.user_id = me() and lets_in(f.organization_id))
