-- Which chapters and steps there are, and in which order.
select json_group_array(json_array(c.key, s.value ->> 'id', s.value ->> 'type'))
from json_each(?1) c left join json_each(c.value, '$.steps') s
