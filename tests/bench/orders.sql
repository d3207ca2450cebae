-- Four hundred more people, each with fifty orders. One of theirs says that it has been paid, one waits.
create temp table crowd as with recursive numbers(n) as (select 1 union all select n + 1 from numbers where n < 400)
    select n, new_id() id, 'Persona ' || n name, 'persona' || n || '@demo.test' email from numbers;
insert into auth_users (id, email) select id, email from crowd;
insert into profiles (id, email, full_name) select id, email, name from crowd;
with recursive numbers(n) as (select 0 union all select n + 1 from numbers where n < 49)
insert into orders (user_id, course_id, organization_id, amount, currency, status, payment_reference, confirmed_at, expires_at, created_at)
    select id, printf('c0000000-0000-4000-8000-%012d', 1 + numbers.n % 7), 'b0000000-0000-4000-8000-000000000001', 48 + numbers.n, 'USD',
        case numbers.n when 0 then 'payment_reported' when 1 then 'pending' when 2 then 'refunded' when 3 then 'cancelled' else 'paid' end,
        'TR-' || crowd.n || '-' || numbers.n, iif(numbers.n > 3, now('-' || numbers.n || ' days'), null), now('+7 days'), now('-' || numbers.n || ' days')
    from crowd, numbers;
