-- returns rows
select o.id organization_id, o.name, coalesce(o.logo_light_url, o.logo_url) logo_light_url, coalesce(o.logo_dark_url, o.logo_url) logo_dark_url,
    nullif(s.email, '') email, nullif(s.whatsapp, '') whatsapp, nullif(s.address, '') address, nullif(s.hours, '') hours,
    (select count(*) from support_tickets where organization_id = o.id and user_id = me() and status <> 'closed') open_tickets
from organizations o left join organization_support s on s.organization_id = o.id
where o.id in (select organization_id from enrollments where user_id = me() and status <> 'cancelled') order by o.name
