-- returns value
select json_object('available', bool(a.is_offered), 'eligible', bool(code is null or code = 'already_pending'), 'code', code,
    'ends_at', a.ends_at, 'opens_at', a.opens_at, 'closes_at', a.closes_at, 'expired', bool(a.ends_at <= now()),
    'free_mode', a.free_mode, 'free_left', max(a.free_limit - a.free_used, 0),
    'options', json((select json_group_array(json_object('id', id, 'access_value', access_value, 'access_unit', access_unit, 'price', price,
            'currency', a.currency, 'label', duration_text(access_value, access_unit),
            'available', bool(price > 0 or a.free_limit is null or a.free_used < a.free_limit)))
        from (select * from pricing_plan_extensions where plan_id = a.plan_id order by sort_order desc))),
    'pending_request', (select json_object('label', duration_text(access_value, access_unit)) from access_extension_requests
        where user_id = me() and product_id = :p_id and status = 'pending'),
    'live_order', (select json_object('id', id, 'extension_id', extension_id) from orders
        where user_id = me() and status in ('pending', 'payment_reported') and :p_id in (course_id, program_id, bundle_id)))
from extendable_access a, (select extension_refusal(:p_type, :p_id, null) code)
where a.user_id = me() and (a.kind, a.product_id) = (:p_type, :p_id)
