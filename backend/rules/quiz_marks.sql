-- Which of a quiz's questions (?1) some answers (?2) get right, by id. What has no right answer isn't graded.
select json_group_object(id, json(iif(case type
        when 'numeric' then coalesce(abs(replace(trim(given), ',', '.') - answer) < 0.0001 and trim(given) <> '', false)
        else (select group_concat(value) from (select value from json_each(iif(json_valid(given), given, '[]')) order by value)) is expected end,
        'true', 'false')))
from (select value ->> 'id' id, value ->> 'type' type, replace(value ->> 'answer', ',', '.') answer,
        (select group_concat(id) from (select value ->> 'id' id from json_each(q.value, '$.choices') where value ->> 'correct' order by 1)) expected,
        (select value from json_each(?2) where key = q.value ->> 'id') given
    from json_each(?1, '$.questions') q where coalesce(value ->> 'scored', true))
where iif(type = 'numeric', answer is not null, type in ('single', 'multiple') and expected is not null)
