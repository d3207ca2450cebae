-- Who opened the program lately, on what, and who has it open now.
insert into login_sessions (user_id, device_name, device_platform, app_version, os_version, screen_resolution, started_at, last_seen, closed_at, evicted_reason)
with devices as (select key n, value from json_each('[["NOTEBOOK-CASA","Windows 11 (22631)","1920x1080"],["PC-ESTUDIO","Windows 10 (19045)","2560x1440"],
        ["SALA-2","Windows 11 (22631)","1366x768"],["ESCRITORIO","Windows 11 (26100)","1920x1200"]]')),
    visits as (select p.id, v.n, row_number() over (order by p.email, v.n) k from profiles p join (select 0 n union all select 1 union all select 2) v
        where (p.id like 'a2%' and substr(p.id, 7, 2) in ('07', '41', '76')) or (p.id like 'a0%' and substr(p.id, -2) not in ('01', '02', '03', '04', '05', '14')))
select id, value ->> 0, 'windows', iif(k % 4, '1.0.0', '0.9.6'), value ->> 1, value ->> 2, now('-' || minutes || ' minutes'), now('-' || (minutes * is_past * 9 / 10) || ' minutes'),
    iif(is_past, now('-' || (minutes * 9 / 10) || ' minutes'), null), iif(is_past and k % 8 = 1, 'new_session', null)
from (select *, n > 0 or k % 5 is_past, iif(n = 0 and k % 5 = 0, 12 + k, 90 + n * 2900 + k * 61) minutes from visits) join devices d on d.n = k % 4;
