-- returns value
select strftime('%Y-%m-01', now()) first, date(now(), 'start of month', '+1 month') following;
select iif(not coalesce(is_operator(), false), '{"error":"not_authorized"}', json_object('month', :first, 'error', null,
    'orgs', json((select json_group_array(json_object('name', name, 'plan_code', plan_code, 'included_gb', max_video_delivery_gb, 'used_bytes', bytes)) from (
        select o.name, o.plan_code, p.max_video_delivery_gb, sum(d.bytes) bytes from video_deliveries d join organizations o on o.id = d.organization_id
            left join tvlo_plans p on p.code = o.plan_code where d.day >= :first and d.day < :following group by o.id order by bytes desc))),
    'unattributed_bytes', (select coalesce(sum(bytes), 0) from video_deliveries where organization_id is null and day >= :first and day < :following),
    'zones', json_array(json_object('pull_zone_id', '1', 'processed_until', now(), 'last_run_at', now(), 'last_error', null))))
