-- returns row
select refuse('not_authorized') where not certifies_product(:p_type, :p_id);
select c.issuer_company company, c.issuer_kind kind, c.issuer_text as "text", o.name org_name,
    (select json_group_array(json_object('company', company, 'kind', kind, 'logo_light_url', logo_light_url,
            'logo_dark_url', logo_dark_url, 'review_status', review_status))
        from (select * from organization_accreditations
            where organization_id = p.organization_id order by sort_order desc)) options
from products p left join product_certificates c on (c.product_type, c.product_id) = (p.kind, p.id)
    left join organizations o on o.id = p.organization_id
where (p.kind, p.id) = (:p_type, :p_id)
