-- Only the institution's staff decides what students get for a product (kind, id), not who teaches it.
select coalesce((select is_staff(organization_id) from products where (kind, id) = (?1, ?2)), false)
