-- returns nothing
select refuse(code) from (select refused_staff(:p_org_id) code) where code is not null;
select refuse('terms_not_active') where not exists (select 1 from store_terms where is_active and version = :p_version);
insert into legal_acceptances (user_id, organization_id, document_type, version, text, channel)
    select me(), :p_org_id, 'store_terms', version, content, 'store' from store_terms where version = :p_version;
update organizations set store_terms_accepted_at = now(), store_terms_version = :p_version where id = :p_org_id
