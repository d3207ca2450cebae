-- returns value
select refuse('org_suspended') from products s join organization_standing o using (organization_id)
    where (s.kind, s.id) = (:p_type, :p_id) and o.state in ('suspended', 'archived') and is_staff(s.organization_id);
select iif(timestamp(:p_access_from) > now(), timestamp(:p_access_from), null) opens, case
    when s.id is null or s.kind = 'career' then 'not_found'
    when not coalesce(keeps_products(s.organization_id), false) then 'not_authorized'
    when lacks_second_factor() then 'mfa_required'
    when timestamp(:p_access_from) > now() and s.id not in (select product_id from pending_releases)
        and (exists (select 1 from active_enrollments where (kind, product_id) = (s.kind, s.id))
            or exists (select 1 from course_access_ways where s.kind = 'course' and course_id = s.id)) then 'has_active_students'
    when :p_access_from is not null and :p_presale_enabled and (coalesce(:p_presale_price, 0) <= 0
        or exists (select 1 from pricing_plans where id = s.pricing_plan_id and price = 0)) then 'presale_price_required' end refused
    from (select 1) left join products s on (s.kind, s.id) = (:p_type, :p_id);
-- Whoever reserved it gets the whole time that they paid, from the new date on.
select json_group_array(json_object('id', id, 'user', user_id, 'ends', iif(ends_at is null, null, timestamp(coalesce(:opens, now()),
        '+' || cast(round((julianday(ends_at) - julianday(starts_at)) * 86400) as integer) || ' seconds')))) waiting
    from enrollments where :refused is null and (kind, product_id) = (:p_type, :p_id) and status = 'approved' and starts_at > now() and starts_at is not coalesce(:opens, now());
update course_enrollments set (starts_at, ends_at) = (select coalesce(:opens, now()), value ->> 'ends' from json_each(:waiting) where value ->> 'id' = course_enrollments.id)
    where id in (select value ->> 'id' from json_each(:waiting));
update program_enrollments set (starts_at, ends_at) = (select coalesce(:opens, now()), value ->> 'ends' from json_each(:waiting) where value ->> 'id' = program_enrollments.id)
    where id in (select value ->> 'id' from json_each(:waiting));
update bundle_enrollments set (starts_at, ends_at) = (select coalesce(:opens, now()), value ->> 'ends' from json_each(:waiting) where value ->> 'id' = bundle_enrollments.id)
    where id in (select value ->> 'id' from json_each(:waiting));
insert into notifications (user_id, type, title, body, payload)
    select w.value ->> 'user', 'access_start_changed', 'Cambió la fecha de tu acceso', name || ': ' || strftime('%d/%m/%Y', coalesce(:opens, now())),
        json_object('organization_id', organization_id, 'product_name', name, 'product_type', kind, 'starts_at', coalesce(:opens, now()))
    from json_each(:waiting) w, products p where (p.kind, p.id) = (:p_type, :p_id);
delete from product_releases where :refused is null and :opens is null and (product_type, product_id) = (:p_type, :p_id);
insert into product_releases (product_type, product_id, access_from, presale_enabled, presale_price, show_price)
    select :p_type, :p_id, :opens, coalesce(:p_presale_enabled, false), iif(:p_presale_enabled, :p_presale_price, null), coalesce(:p_show_price, true)
    where :refused is null and :opens is not null
    on conflict do update set access_from = excluded.access_from, presale_enabled = excluded.presale_enabled, presale_price = excluded.presale_price, show_price = excluded.show_price;
select json_object('ok', bool(:refused is null), 'code', :refused, 'moved', json_array_length(coalesce(:waiting, '[]')))
