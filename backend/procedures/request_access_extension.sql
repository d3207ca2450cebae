-- returns value
select extension_refusal(:p_type, :p_id, :p_extension_id) refused;
insert into access_extension_requests (user_id, product_type, product_id, extension_id, access_value, access_unit, price, status, ends_at_before, decided_at)
    select me(), kind, product_id, x.id, x.access_value, x.access_unit, x.price, iif(free_mode = 'direct', 'approved', 'pending'), ends_at, iif(free_mode = 'direct', now(), null)
    from extendable_access join pricing_plan_extensions x on x.id = :p_extension_id where :refused is null and user_id = me() and (kind, product_id) = (:p_type, :p_id);
select json_object('ok', bool(:refused is null), 'code', :refused, 'status', iif(r.status = 'approved', 'applied', r.status), 'ends_at', r.ends_at_after)
from (select 1) left join (select * from access_extension_requests where :refused is null and user_id = me() and product_id = :p_id
    order by created_at desc, rowid desc limit 1) r
