-- Whether anybody still gets into an institution.
select ?1 is null or (select is_entered from organization_standing where organization_id = ?1)
