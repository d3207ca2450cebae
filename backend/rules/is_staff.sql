select exists (select 1 from organization_members m join organization_standing s using (organization_id)
    where m.organization_id = ?1 and m.user_id = me() and m.is_active and m.role in ('org_admin', 'coordinator') and s.is_entered)
