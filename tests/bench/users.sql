-- A hundred thousand more users. Most study, one in fifty works for some institution, one in twenty has no role, and some are online.
create temp table crowd as with recursive numbers(n) as (select 1 union all select n + 1 from numbers where n < 100000)
    select n, new_id() id, printf('Persona %d %s', n, char(65 + n * 7919 % 26, 97 + n * 31 % 26, 97 + n * 17 % 26)) name, 'persona' || n || '@demo.test' email from numbers;
insert into auth_users (id, email) select id, email from crowd;
insert into profiles (id, email, full_name) select id, email, name from crowd;
create temp table places as select id, row_number() over () - 1 k, count(*) over () many from organizations where is_active;
insert into organization_members (organization_id, user_id, role)
    select p.id, c.id, iif(n % 50, 'student', json_array('instructor', 'coordinator') ->> (n / 50 % 2)) from crowd c join places p on k = n % many where n % 3;
insert into course_enrollments (user_id, course_id, organization_id, status, ends_at)
    select id, printf('c0000000-0000-4000-8000-%012d', 1 + n % 7), 'b0000000-0000-4000-8000-000000000001', 'approved', now(iif(n % 3, '+1', '-1') || ' months')
    from crowd where n % 20 and n % 4 = 0;
insert into login_sessions (user_id, device_name, device_platform, app_version, os_version, screen_resolution, started_at, last_seen, closed_at)
    select id, 'PC', 'windows', '1.0.0', 'Windows 11 (26100)', '1920x1080', now('-' || (n % 5000 + 30) || ' minutes'), now(iif(n % 100, '-' || (n % 5000) || ' minutes', '+1 hours')), iif(n % 100, now(), null)
    from crowd where n % 2 = 0;
