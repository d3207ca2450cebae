-- Whether those who work for an institution get to its courses; what belongs to none is its author's own.
select ?1 is null or (select is_working from organization_standing where organization_id = ?1)
