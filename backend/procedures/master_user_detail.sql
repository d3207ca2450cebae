-- returns value
select refuse('not_authorized') where not coalesce(is_operator(), false);
with sessions as (
    select *, min(last_seen, now()) seen, cast((julianday(min(last_seen, now())) - julianday(started_at)) * 1440 as integer) minutes from login_sessions
    where user_id = :p_user and last_seen > now('-90 days') order by started_at desc
)
select json_object(
    'sessions', json((select json_group_array(json_object('started_at', started_at, 'last_seen', seen, 'minutes', minutes,
        'online', bool(closed_at is null and last_seen > now('-3 minutes')), 'evicted_reason', evicted_reason, 'device', device_name, 'os_version', os_version,
        'screen', screen_resolution, 'app_version', app_version, 'city', city, 'country', country, 'ip', null)) from sessions)),
    'stats_30d', (select json_object('sessions', count(*), 'minutes', coalesce(sum(minutes), 0)) from sessions where started_at > now('-30 days')),
    'purchases', (select json_object('total', count(*), 'active', (select count(*) from active_enrollments where user_id = :p_user)) from enrollments where user_id = :p_user),
    'memberships', json((select json_group_array(json_object('organization_name', o.name, 'role', m.role, 'is_active', bool(m.is_active)))
        from organization_members m join organizations o on o.id = m.organization_id where m.user_id = :p_user)),
    'profile', json_object('created_at', created_at))
from profiles where id = :p_user
