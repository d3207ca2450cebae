-- returns value
select refuse('code_expired', json_object('hint', 'code_expired')) where not exists (select 1 from forum_notice_codes
    where user_id = me() and sent_at > now('-10 minutes') and tries < 5);
update forum_notice_codes set tries = tries + 1 where user_id = me();
select email, code = :p_code as ok from forum_notice_codes where user_id = me();
insert or ignore into forum_notice_prefs (user_id) select me() where :ok;
update forum_notice_prefs set notice_email = :email where user_id = me() and :ok;
delete from forum_notice_codes where user_id = me() and :ok;
select json_patch(my_forum_notices(), json_object('ok', bool(:ok)))
