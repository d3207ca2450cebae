-- returns row
select o.name, l.legal_name, l.tax_id, l.country, o.address, o.email, o.phone
from organizations o left join organization_legal_data l on l.organization_id = o.id where o.id = :p_org and me() is not null
