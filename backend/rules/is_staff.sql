select exists (select 1 from organization_members
    where organization_id = ?1 and user_id = me() and is_active and role in ('org_admin', 'coordinator'))
