-- returns value
select json_group_array(json(store_card('course', id))) from (
    select c.id from courses c join products p on (p.kind, p.id) = ('course', c.id) join organization_standing o using (organization_id)
    where p.for_sale and c.store_visible and c.pricing_plan_id is not null and me() is not null
        and o.is_in_store
    order by c.updated_at desc)
