-- returns rows
select c.product_type type, c.product_id id, c.issuer_text text, a.logo_light_url, a.logo_dark_url
from json_each(:p_items) i join product_certificates c on (c.product_type, c.product_id) = (i.value ->> 'type', i.value ->> 'id')
    join products p on (p.kind, p.id) = (c.product_type, c.product_id)
    left join organization_accreditations a on a.organization_id = p.organization_id and a.company = c.issuer_company and a.review_status = 'verified'
where me() is not null and c.mode = 'external'
