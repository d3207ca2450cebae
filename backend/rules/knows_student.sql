-- Whether a person (user) is among those of an institution.
select exists (select 1 from enrollments where (organization_id, user_id) = (?1, ?2))
    or exists (select 1 from contacts where (organization_id, registered_user_id) = (?1, ?2))
    or exists (select 1 from orders where (organization_id, user_id) = (?1, ?2))
    or exists (select 1 from organization_members where (organization_id, user_id) = (?1, ?2) and is_active)
