-- returns value
select refuse('not_authorized') where not (coalesce(is_staff(:p_org), false) or is_operator());
select json_object('has_subscription', bool(p.status is not null), 'subscription_plan', p.subscription_plan, 'status', p.status, 'interval', p.interval,
    'current_period_end', p.current_period_end, 'cancel_at_period_end', bool(coalesce(p.cancel_at_period_end, false)),
    'managed_by_contract', bool(coalesce(p.managed_by_contract, false)), 'paid_through', p.paid_until,
    'grace_ends_at', iif(p.due_at <= now(), p.grace_ends_at, null), 'suspended', bool(coalesce(p.grace_ends_at <= now(), false)),
    'suspended_at', iif(p.grace_ends_at <= now(), p.grace_ends_at, null), 'students_access_until', iif(p.grace_ends_at <= now(), p.students_access_until, null),
    'archive_at', iif(p.grace_ends_at <= now(), p.archive_at, null), 'archived_at', iif(p.archive_at <= now(), p.archive_at, null),
    'decision_at', iif(p.archive_at <= now(), p.decision_at, null),
    -- An annual plan is announced a month before it is renewed.
    'renewal_due_at', iif(p.interval = 'year' and p.paid_until between now() and now('+30 days'), p.paid_until, null))
from organizations o left join organization_payments p on p.organization_id = o.id where o.id = :p_org
