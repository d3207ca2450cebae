-- returns value
select refuse('not_authorized') where not coalesce(is_operator(), false);
select json_object('blocked', bool(s.user_id is not null), 'since', s.since, 'until', null, 'is_self', bool(p.id = me()), 'is_master', bool(p.is_master),
    'last_action', (select json_object('action', substr(action, 9), 'at', created_at, 'actor_email', (select email from profiles where id = actor_id), 'reason', reason)
        from recorded_actions where subject_id = p.id and action in ('account_block', 'account_unblock') order by created_at desc limit 1))
from profiles p left join suspended_accounts s on s.user_id = p.id where p.id = :p_user
