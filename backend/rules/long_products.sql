-- What an institution has published that lasts longer than it may when it pays by the month.
select json_group_array(json_object('kind', kind, 'name', name)) from products where organization_id = ?1 and for_sale and lasts_too_long(id)
