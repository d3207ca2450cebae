-- Who opened the program lately, on what, and who has it open now: they stay so for the day that somebody looks at them.
insert into login_sessions (user_id, device_name, device_platform, app_version, os_version, screen_resolution, city, country, started_at, last_seen, closed_at, evicted_reason)
with devices as (select key n, value from json_each('[["NOTEBOOK-CASA","Windows 11 (22631)","1920x1080"],["PC-ESTUDIO","Windows 10 (19045)","2560x1440"],
        ["SALA-2","Windows 11 (22631)","1366x768"],["ESCRITORIO","Windows 11 (26100)","1920x1200"]]')),
    places as (select key n, value from json_each('[["Buenos Aires","Argentina"],["Córdoba","Argentina"],["Montevideo","Uruguay"],["Rosario","Argentina"],["Santiago","Chile"]]')),
    visits as (select p.id, v.n, row_number() over (order by p.email, v.n) k from profiles p join (select 0 n union all select 1 union all select 2) v
        where p.id like 'a2%' and (v.n = 0 or substr(p.id, 7, 2) in ('07', '41', '76')) and substr(p.id, 7, 2) <> '48'
            or p.id like 'a0%' and substr(p.id, -2) not in ('01', '02', '03', '04', '05', '14'))
select id, d.value ->> 0, 'windows', iif(k % 4, '1.0.0', '0.9.6'), d.value ->> 1, d.value ->> 2, p.value ->> 0, p.value ->> 1, now('-' || minutes || ' minutes'),
    iif(is_past, now('-' || (minutes - 5 - k * 7 % 80) || ' minutes'), now('+1 days')), iif(is_past, now('-' || (minutes - 5 - k * 7 % 80) || ' minutes'), null), iif(is_past and k % 8 = 1, 'new_session', null)
from (select *, n > 0 or k % 11 is_past, iif(n = 0 and k % 11 = 0, 12 + k % 150, 90 + n * 2900 + k * 61) minutes from visits) join devices d on d.n = k % 4 join places p on p.n = k % 5;

-- Somebody who teaches in many places, whose videos don't play until their library is repaired.
insert into profiles (id, email, first_name, last_name, default_role, intended_role, onboarding_completed, created_at)
    select create_account(id, 'silvina.barrera@demo.test', 'Aprender2027'), 'silvina.barrera@demo.test', 'Silvina', 'Barrera', 'instructor', 'instructor', true, now('-300 days')
    from (select 'a0000000-0000-4000-8000-000000000050' id);
insert into instructor_profiles (user_id, handle, bio, registered_at) values ('a0000000-0000-4000-8000-000000000050', 'silvina.barrera', 'Enseño inglés técnico.', now('-290 days'));
insert into organization_members (organization_id, user_id, role, joined_at)
    select printf('b0000000-0000-4000-8000-%012d', value), 'a0000000-0000-4000-8000-000000000050', 'instructor', now('-' || (value * 20) || ' days') from json_each('[5,6,7,8,12]');
update video_libraries set has_key = false where instructor_id = 'a0000000-0000-4000-8000-000000000050';
