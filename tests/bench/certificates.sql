-- Two thousand people with five certificates each.
create temp table crowd as with recursive numbers(n) as (select 1 union all select n + 1 from numbers where n < 2000)
    select n, new_id() id, 'Persona ' || n name, 'persona' || n || '@demo.test' email from numbers;
insert into auth_users (id, email) select id, email from crowd;
insert into profiles (id, email, full_name) select id, email, name from crowd;
with recursive numbers(n) as (select 1 union all select n + 1 from numbers where n < 5)
insert into certificates (code, kind, scope, organization_id, user_id, title, student_name, student_email, issuer_name, issued_at)
    select printf('TV-%04d-%d', crowd.n, numbers.n), 'issued', 'course', 'b0000000-0000-4000-8000-000000000001', id, 'Curso ' || numbers.n, name, email, 'Instituto Lapacho',
        now('-' || crowd.n || ' minutes') from crowd, numbers;
