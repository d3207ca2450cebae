-- returns value
select case when :p_settings is null or json_type(:p_settings, '$.options') is not 'array' then '[]' else :p_settings -> '$.options' end options,
    (select organization_id from pricing_plans where id = :p_plan_id) org;
select case
    when not coalesce(keeps_products(:org), false) then 'not_authorized'
    when lacks_second_factor() then 'mfa_required'
    when :p_settings ->> 'enabled' and json_array_length(:options) = 0 then 'no_options'
    when json_array_length(:options) > 8 then 'too_many_options'
    when exists (select 1 from json_each(:options) where coalesce(json_type(value, '$.access_value') <> 'integer' or value ->> 'access_value' not between 1 and 1200
        or value ->> 'access_unit' not in ('days', 'weeks', 'months', 'years') or json_type(value, '$.price') not in ('integer', 'real')
        or value ->> 'price' < 0 or round(value ->> 'price', 2) <> value ->> 'price', true)) then 'invalid_option'
    when not coalesce(:p_settings ->> 'days_before' between 0 and 180 and :p_settings ->> 'days_after' between 0 and 180, false) then 'invalid_window'
    when :p_settings ->> 'free_limit' not between 1 and 50 then 'invalid_free_limit' end refused;
update pricing_plans set extension_enabled = :p_settings ->> 'enabled', extension_free_mode = coalesce(:p_settings ->> 'free_mode', 'approval'),
    extension_days_before = :p_settings ->> 'days_before', extension_days_after = :p_settings ->> 'days_after', extension_free_limit = :p_settings ->> 'free_limit'
    where :refused is null and id = :p_plan_id;
delete from pricing_plan_extensions where :refused is null and plan_id = :p_plan_id and id not in (select value ->> 'id' from json_each(:options) where value ->> 'id' is not null);
-- The highest number is the first of the list.
insert into pricing_plan_extensions (id, plan_id, access_value, access_unit, price, sort_order)
    select coalesce((select id from pricing_plan_extensions where id = value ->> 'id' and plan_id = :p_plan_id), new_id()), :p_plan_id,
        value ->> 'access_value', value ->> 'access_unit', value ->> 'price', json_array_length(:options) - key
    from json_each(:options) where :refused is null
    on conflict (id) do update set access_value = excluded.access_value, access_unit = excluded.access_unit, price = excluded.price, sort_order = excluded.sort_order;
select json_object('ok', bool(:refused is null), 'code', :refused)
