-- returns value
select json_group_array(json(store_card('course', id))) from (
    select c.id from courses c join products p on (p.kind, p.id) = ('course', c.id) join organizations o on o.id = c.organization_id
    where p.for_sale and c.store_visible and c.pricing_plan_id is not null and me() is not null
        and o.is_active and o.store_terms_accepted_at is not null and not o.store_disabled_by_master
    order by c.updated_at desc)
