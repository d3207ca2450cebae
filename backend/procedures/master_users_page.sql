-- returns value
select refuse('not_authorized') where not coalesce(is_operator(), false);
select (select count(*) from profiles) total, (select count(*) from people_learning) students,
    (select count(distinct user_id) from people_working where is_staff) staff, (select count(*) from people_online) online,
    (select count(distinct user_id) from people_working w where not exists (select 1 from enrollments where user_id = w.user_id)
        and not exists (select 1 from organization_members where user_id = w.user_id and is_active and role = 'student')) others,
    nullif(folded(trim(:p_search)), '') words;
select :total - :students - :others guests, coalesce(:words, :p_org, :p_roles, nullif(:p_presence, 'all')) is not null narrowed,
    (select count(*) from suspended_accounts s where exists (select 1 from enrollments where user_id = s.user_id)
        or exists (select 1 from organization_members where user_id = s.user_id and is_active) or exists (select 1 from instructor_profiles where user_id = s.user_id)) suspended;
-- Without a question the first names are enough; what a question finds is gathered once.
with wanted as (select value role from json_each(:p_roles)), people as not materialized (
    select p.rowid profile, id, full_name, is_master, is_master or exists (select 1 from organization_members where user_id = p.id and is_active)
        or exists (select 1 from instructor_profiles where user_id = p.id) or exists (select 1 from enrollments where user_id = p.id) has_role,
        id in (select user_id from suspended_accounts) is_suspended from profiles p
), found as materialized (
    select id, full_name from people
    where :narrowed and (:words is null or profile in (select profile from searched_people where instr(words, :words)))
        and (:p_org is null or id in (select user_id from organization_members where organization_id = :p_org and is_active))
        and (:p_presence is not 'online' or id in (select user_id from people_online))
        and (:p_roles is null or is_master and 'master' in (select role from wanted)
            or id in (select user_id from organization_members where is_active and role in (select role from wanted))
            or 'instructor' in (select role from wanted) and id in (select user_id from instructor_profiles)
            or 'student' in (select role from wanted) and id in (select user_id from people_learning)
            or 'guest' in (select role from wanted) and not has_role)
        and (coalesce(:p_status, 'all') = 'all' or (has_role and not is_suspended) = (:p_status = 'active'))
), shown as (
    select id, full_name from found
    union all select id, full_name from people where not :narrowed and (coalesce(:p_status, 'all') = 'all' or (has_role and not is_suspended) = (:p_status = 'active'))
    order by full_name collate nocase, id limit min(coalesce(:p_limit, 50), 200) offset coalesce(:p_offset, 0)
)
select json_object('total', case when :narrowed then (select count(*) from found) when :p_status = 'active' then :total - :guests - :suspended
        when :p_status = 'inactive' then :guests + :suspended else :total end,
    'kpis', json_object('total', :total, 'staff', :staff, 'students', :students, 'guests', :guests, 'online', :online),
    'rows', json((select json_group_array(json(person)) from (
        select json_object('id', p.id, 'email', p.email, 'full_name', p.full_name, 'is_master', bool(p.is_master), 'avatar_url', p.avatar_url,
            'default_role', p.default_role, 'created_at', p.created_at, 'is_active', bool(p.id not in (select user_id from suspended_accounts)),
            'memberships', json((select json_group_array(json_object('organization_id', o.id, 'organization_name', o.name, 'role', m.role, 'is_active', bool(m.is_active)))
                from organization_members m join organizations o on o.id = m.organization_id where m.user_id = p.id)),
            'instructor_registered', bool(exists (select 1 from instructor_profiles where user_id = p.id)),
            'has_library', bool(l.instructor_id is not null), 'key_ok', bool(coalesce(l.has_key, false)), 'referrer_ok', bool(coalesce(l.has_referrers, false)),
            'has_enrollment', bool(exists (select 1 from enrollments where user_id = p.id)),
            'active_purchases', (select count(*) from active_enrollments where user_id = p.id),
            'last_seen', min(s.last_seen, now()), 'online', bool(s.id is not null and p.id in (select user_id from people_online)),
            'last_session_minutes', cast((julianday(min(s.last_seen, now())) - julianday(s.started_at)) * 1440 as integer), 'platform', s.device_platform,
            'app_version', s.app_version, 'os_version', s.os_version, 'screen', s.screen_resolution, 'country', s.country, 'city', s.city) person
        from shown f join profiles p on p.id = f.id left join video_libraries l on l.instructor_id = p.id
            left join login_sessions s on s.id = (select id from login_sessions where user_id = p.id order by last_seen desc limit 1)
        order by p.full_name collate nocase, p.id))))
