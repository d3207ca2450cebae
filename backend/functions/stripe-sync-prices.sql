-- returns row
-- The stand-in asks for a price what the plan says, so that there is never anything to bring in line.
select refuse('forbidden', null, 403) where not is_operator() or lacks_second_factor();
select json_object('plans', json((select json_group_array(json_object('code', code, 'interval', interval, 'usd', price,
        'skipped', iif(price > 0 and not contact_sales and is_active, null, 'no_price'), 'action', 'unchanged'))
    from (select code, 'month' interval, monthly_price price, contact_sales, is_active, sort_order from tvlo_plans
        union all select code, 'year', 12 * annual_price, contact_sales, is_active, sort_order from tvlo_plans order by sort_order, interval)))) ->> 'plans' plans
