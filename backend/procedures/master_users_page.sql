-- returns value
select refuse('not_authorized') where not coalesce(is_operator(), false);
select (select count(*) from profiles) total, count(distinct user_id) known, count(distinct user_id) filter (where role = 'student') students,
    count(distinct user_id) filter (where role in ('org_admin', 'coordinator', 'instructor')) staff from people_roles;
with found as not materialized (
    select id, full_name from profiles p
    where (coalesce(trim(:p_search), '') = '' or instr(lower(coalesce(full_name, '') || ' ' || coalesce(email, '')), lower(trim(:p_search))))
        and (:p_org is null or id in (select user_id from organization_members where organization_id = :p_org and is_active))
        and (:p_roles is null or id in (select user_id from people_roles where role in (select value from json_each(:p_roles)))
            or ('guest' in (select value from json_each(:p_roles)) and id not in (select user_id from people_roles where user_id is not null)))
        and (coalesce(:p_status, 'all') = 'all' or (id in (select user_id from suspended_accounts)) = (:p_status = 'inactive'))
        and (coalesce(:p_presence, 'all') = 'all' or id in (select user_id from people_online))
), shown as (
    select id from found order by full_name collate nocase limit min(coalesce(:p_limit, 50), 200) offset coalesce(:p_offset, 0)
)
select json_object('total', (select count(*) from found),
    'kpis', json_object('total', :total, 'staff', :staff, 'students', :students, 'guests', :total - :known, 'online', (select count(*) from people_online)),
    'rows', json((select json_group_array(json(person)) from (
        select json_object('id', p.id, 'email', p.email, 'full_name', p.full_name, 'is_master', bool(p.is_master), 'avatar_url', p.avatar_url,
            'default_role', p.default_role, 'created_at', p.created_at, 'is_active', bool(p.id not in (select user_id from suspended_accounts)),
            'memberships', json((select json_group_array(json_object('organization_id', o.id, 'organization_name', o.name, 'role', m.role, 'is_active', bool(m.is_active)))
                from organization_members m join organizations o on o.id = m.organization_id where m.user_id = p.id)),
            'instructor_registered', bool(exists (select 1 from instructor_profiles where user_id = p.id)),
            'has_library', bool(l.instructor_id is not null), 'key_ok', bool(coalesce(l.has_key, false)), 'referrer_ok', bool(coalesce(l.has_referrers, false)),
            'has_enrollment', bool(exists (select 1 from enrollments where user_id = p.id)),
            'active_purchases', (select count(*) from active_enrollments where user_id = p.id),
            'last_seen', s.last_seen, 'online', bool(p.id in (select user_id from people_online)),
            'last_session_minutes', cast((julianday(s.last_seen) - julianday(s.started_at)) * 1440 as integer), 'platform', s.device_platform,
            'app_version', s.app_version, 'os_version', s.os_version, 'screen', s.screen_resolution, 'country', null, 'city', null) person
        from shown f join profiles p on p.id = f.id left join video_libraries l on l.instructor_id = p.id
            left join login_sessions s on s.id = (select id from login_sessions where user_id = p.id order by last_seen desc limit 1)
        order by p.full_name collate nocase))))
