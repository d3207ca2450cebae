-- returns value
select refuse('not_authenticated') where me() is null;
select refuse('Ingresá el nombre comercial.') where trim(coalesce(:p_name, '')) = '';
select refuse('Ya administrás una institución con ese nombre.') from organizations
    where lower(name) = lower(trim(:p_name)) and id in (select organization_id from my_administered_organizations);
insert into organizations (public_id, name, slug, website, website_url, email, phone, address)
    select 'ORG-' || (1 + max(cast(substr(public_id, 5) as integer))), trim(:p_name), 'org-' || substr(new_id(), 1, 8),
        :p_website_url, :p_website_url, :p_email, :p_phone, :p_address
    from organizations returning id as created;
insert into organization_legal_data (organization_id, legal_name, tax_id, country, responsible_name, responsible_id)
    values (:created, :p_legal_name, :p_tax_id, :p_country, :p_responsible_name, :p_responsible_id);
insert into organization_members (organization_id, user_id, role) values (:created, me(), 'org_admin');
update profiles set default_role = coalesce(default_role, 'org_admin') where id = me();
select :created
