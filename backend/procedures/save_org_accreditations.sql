-- returns rows
select refuse(code) from (select refused_staff(:p_org) code) where code is not null;
select refuse('invalid_items') where json_type(:p_items) is not 'array' or exists (select 1 from json_each(:p_items)
    where trim(coalesce(value ->> 'company', '')) = '' or coalesce(value ->> 'verify_url', 'https://') not like 'https://%');
-- What is saved as it was keeps its review. The highest number is the first of the list.
select json_group_array(json_object('key', i.key, 'status', a.review_status, 'note', a.review_note)) reviews
    from json_each(:p_items) i join organization_accreditations a on a.organization_id = :p_org
        and (a.company, a.kind, a.code, a.logo_light_url, a.logo_dark_url, a.verify_url) is (i.value ->> 'company', i.value ->> 'kind', i.value ->> 'code',
            i.value ->> 'logo_light_url', i.value ->> 'logo_dark_url', i.value ->> 'verify_url');
delete from organization_accreditations where organization_id = :p_org;
insert into organization_accreditations (organization_id, company, kind, code, logo_light_url, logo_dark_url, verify_url, review_status, review_note, sort_order)
    select :p_org, i.value ->> 'company', i.value ->> 'kind', i.value ->> 'code', i.value ->> 'logo_light_url', i.value ->> 'logo_dark_url', i.value ->> 'verify_url',
        coalesce((select value ->> 'status' from json_each(:reviews) where value ->> 'key' = i.key), 'pending'),
        (select value ->> 'note' from json_each(:reviews) where value ->> 'key' = i.key), json_array_length(:p_items) - i.key
    from json_each(:p_items) i;
select * from organization_accreditations where organization_id = :p_org order by sort_order desc
