-- Whether the operator took all courses of an institution out of the store.
select exists (select 1 from organizations where id = ?1 and store_disabled_by_master)
