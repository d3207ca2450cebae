-- Fifty thousand more people: one in four is a contact without an account, the others take or took a course.
create temp table crowd as with recursive numbers(n) as (select 1 union all select n + 1 from numbers where n < 50000)
    select n, new_id() id, printf('Persona %d %s', n, char(65 + n * 7919 % 26, 97 + n * 31 % 26, 97 + n * 17 % 26)) name, 'persona' || n || '@demo.test' email from numbers;
insert into auth_users (id, email) select id, email from crowd where n % 4;
insert into profiles (id, email, full_name, phone) select id, email, name, '+5491155550100' from crowd where n % 4;
insert into contacts (organization_id, email, first_name, last_name, phone, registered_user_id)
    select 'b0000000-0000-4000-8000-000000000001', email, 'Persona', n, '+5491155550100', iif(n % 4, id, null) from crowd;
insert into course_enrollments (user_id, course_id, organization_id, status, ends_at)
    select id, printf('c0000000-0000-4000-8000-%012d', 1 + n % 7), 'b0000000-0000-4000-8000-000000000001', 'approved', now(iif(n % 3, '+1', '-1') || ' months')
    from crowd where n % 4;
