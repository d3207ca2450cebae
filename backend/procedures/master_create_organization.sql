-- returns rows
select refuse('PT403', 'not_authorized', 403) where refused_operator() is not null;
select refuse('PT400', 'invalid_name_or_plan', 400) where trim(coalesce(:p_name, '')) = '' or trim(coalesce(:p_slug, '')) = ''
    or not exists (select 1 from tvlo_plans where code = :p_plan_code and is_active);
select refuse('PT409', 'similar_name_exists', 409) from organizations where lower(name) = lower(trim(:p_name)) or slug = trim(:p_slug);
insert into organizations (public_id, name, slug, plan_code, description, website, website_url, email, phone, address)
    select 'ORG-' || (1 + coalesce(max(cast(substr(public_id, 5) as integer)), 1000)), trim(:p_name), trim(:p_slug), :p_plan_code, :p_description,
        :p_website_url, :p_website_url, :p_email, :p_phone, :p_address from organizations returning id as created;
insert into recorded_actions (action, organization_id) values ('institution_created', :created);
select id, public_id, name from organizations where id = :created
