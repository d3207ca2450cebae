-- returns rows
select c.email, o.name org_name, c.first_name, c.last_name from contacts c join organizations o on o.id = c.organization_id
where c.invite_token = :p_token and c.status = 'invitado' and (c.invite_expires_at is null or c.invite_expires_at > now())
