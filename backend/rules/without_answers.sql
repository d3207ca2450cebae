-- A course's chapters without what is right in its quizzes.
select json_group_array(json(iif(json_type(c.value, '$.steps') is not 'array', c.value, json_set(c.value, '$.steps', json((
    select json_group_array(json(iif(s.value ->> 'type' is not 'quiz' or json_type(s.value, '$.config.questions') is not 'array', s.value,
        json_set(s.value, '$.config.questions', json((
            select json_group_array(json(iif(json_type(q.value, '$.choices') is not 'array', json_remove(q.value, '$.answer'),
                json_set(json_remove(q.value, '$.answer'), '$.choices', json((
                    select json_group_array(json(json_remove(value, '$.correct'))) from json_each(q.value, '$.choices')))))))
            from json_each(s.value, '$.config.questions') q))))))
    from json_each(c.value, '$.steps') s))))))
from json_each(?1) c
