-- returns value
select refuse('not_authenticated') where me() is null;
insert or ignore into forum_notice_prefs (user_id) values (me());
-- A new address is proved by its code.
select refuse('email_not_confirmed') from forum_notice_prefs
    where user_id = me() and coalesce(:p_notice_email, '') not in ('', coalesce(notice_email, ''));
update forum_notice_prefs set notice_email = nullif(:p_notice_email, ''), email_opt_out = coalesce(:p_email_opt_out, false) where user_id = me();
select my_forum_notices()
