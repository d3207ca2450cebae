-- returns rows
select c.id contact_id, o.id organization_id, o.name organization_name, coalesce(o.logo_light_url, o.logo_url) logo_url,
    c.invited_at, c.invite_expires_at expires_at
from contacts c join organizations o on o.id = c.organization_id
where c.id in (select id from my_open_contact_invitations) order by c.invited_at desc
