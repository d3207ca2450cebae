-- Where the caller gets the forums' notices.
select json_object('notice_email', coalesce(n.notice_email, ''), 'login_email', u.email, 'email_opt_out', bool(coalesce(n.email_opt_out, false)))
from auth_users u left join forum_notice_prefs n on n.user_id = u.id where u.id = me()
