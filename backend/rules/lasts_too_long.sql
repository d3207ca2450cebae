-- Whether a product (id) lasts longer than an institution that pays by the month may offer.
select coalesce(max(case unit when 'days' then value > 92 when 'weeks' then value > 13 when 'months' then value > 3
    when 'quarters' then value > 1 else unit is not null end), false)
from (select access_value value, access_unit unit from pricing_plans where id = (select pricing_plan_id from products where id = ?1)
    union all select duration_value, duration_unit from careers where id = ?1)
