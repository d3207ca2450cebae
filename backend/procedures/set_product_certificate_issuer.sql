-- returns value
select case
    when not certifies_product(:p_type, :p_id) then 'not_authorized'
    when lacks_second_factor() then 'mfa_required'
    when not exists (select 1 from product_certificates where (product_type, product_id, mode) = (:p_type, :p_id, 'external')) then 'needs_external'
    when :p_company is not null and not exists (select 1 from organization_accreditations a join products s using (organization_id)
        where (s.kind, s.id) = (:p_type, :p_id) and (a.company, a.kind) is (:p_company, :p_kind)) then 'invalid_issuer'
    when length(:p_text) > 200 then 'issuer_text_too_long' end refused;
update product_certificates set issuer_company = :p_company, issuer_kind = :p_kind, issuer_text = nullif(trim(:p_text), '')
    where :refused is null and (product_type, product_id) = (:p_type, :p_id);
select json_object('ok', bool(:refused is null), 'code', :refused)
