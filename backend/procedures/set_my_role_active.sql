-- returns nothing
select refuse('not_found') where not exists (select 1 from organization_members
    where user_id = me() and is_active and (organization_id, role) = (:p_org_id, :p_role));
select refuse('last_role_locked') where not :p_active and not exists (select 1 from organization_members
    where user_id = me() and is_active and is_role_active and (organization_id, role) <> (:p_org_id, :p_role));
update organization_members set is_role_active = :p_active
    where user_id = me() and is_active and (organization_id, role) = (:p_org_id, :p_role);
