-- A library as it is after years of recording.
with recursive numbers(n) as (select 1 union all select n + 1 from numbers where n < 5000)
insert into videos (instructor_id, file_name, file_size_bytes, duration_seconds, bunny_status, created_at)
    select 'a0000000-0000-4000-8000-000000000002', 'Clase ' || n || '.mp4', 150000000, 780, 'ready', now('-' || n || ' hours') from numbers;
