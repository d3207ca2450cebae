-- returns row
select refuse('not_authorized') where not certifies_product(:p_type, :p_id);
select c.mode is not null as "configured:boolean", c.mode, c.criterion, c.external_url, c.external_instructions,
    (select count(*) from assignments where course_id = :p_id and certificate_required) required_tp_count,
    o.certificate_template_url is not null as "has_template:boolean"
from products p left join product_certificates c on (c.product_type, c.product_id) = (p.kind, p.id)
    left join organizations o on o.id = p.organization_id
where (p.kind, p.id) = (:p_type, :p_id)
