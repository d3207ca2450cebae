-- returns value
select strftime('%Y-%m-01', now()) first, date(now(), 'start of month', '+1 month') following, julianday(now()) - julianday(date(now(), 'start of month')) elapsed;
with used as (select day, sum(bytes) bytes from video_deliveries where organization_id = :p_org and day >= :first and day < :following group by day order by day),
    counted as (select coalesce(sum(bytes), 0) bytes, cast(julianday(:following) - julianday(:first) as integer) days from used)
select iif(not (coalesce(is_staff(o.id), false) or is_operator()), '{"error":"not_authorized"}', json_object('month', :first, 'days_in_month', c.days,
    'days_elapsed', 1 + cast(:elapsed as integer), 'used_bytes', c.bytes, 'projected_bytes', cast(c.bytes * c.days / max(:elapsed, 1) as integer),
    'previous_month_bytes', (select coalesce(sum(bytes), 0) from video_deliveries where organization_id = o.id and day >= date(:first, '-1 month') and day < :first),
    'included_gb', p.max_video_delivery_gb, 'pct', round(c.bytes / (p.max_video_delivery_gb * 1e7), 2),
    'daily', json((select json_group_array(json_object('day', day, 'bytes', bytes)) from used)), 'meter_last_run', now()))
from counted c, organizations o left join tvlo_plans p on p.code = o.plan_code where o.id = :p_org
