-- returns value
select refuse('not_authorized') where not coalesce(is_staff(:p_org), false);
select json_object('email', coalesce(s.email, ''), 'whatsapp', coalesce(s.whatsapp, ''), 'address', coalesce(s.address, ''), 'hours', coalesce(s.hours, ''))
from (select 1) left join organization_support s on s.organization_id = :p_org
