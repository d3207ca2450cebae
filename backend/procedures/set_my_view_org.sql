-- returns nothing
select refuse('not_authorized') where :p_org is not null
    and :p_org not in (select organization_id from enrollments where user_id = me())
    and :p_org not in (select organization_id from my_memberships);
insert into viewed_organizations (user_id, role, organization_id) values (me(), :p_role, :p_org)
    on conflict (user_id, role) do update set organization_id = excluded.organization_id;
