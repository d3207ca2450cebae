-- returns rows
select refuse('PT403', 'not_authorized', 403) where not exists (select 1 from my_memberships where role in ('org_admin', 'coordinator') and is_staff(organization_id));
select id, email, full_name, default_role from profiles where lower(email) = lower(trim(:p_email)) and knows(id)
