-- What the course says about a step.
select s.value -> '$.config' from steps t join courses c on c.id = t.course_id, json_each(c.chapters) h, json_each(h.value, '$.steps') s
    where t.id = ?1 and s.value ->> 'id' = t.external_id
