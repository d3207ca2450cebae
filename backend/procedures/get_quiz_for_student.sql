-- returns value
select refuse('not_found') where quiz_of(:p_step_id) is null;
select refuse('not_authorized') from steps where id = :p_step_id and not takes_course(course_id) and not edits_course(course_id);
select quiz_of(:p_step_id) as quiz;
select json_object('title', (select name from steps where id = :p_step_id), 'passing_grade', coalesce(:quiz ->> 'passing_grade', 70),
    'max_attempts', nullif(:quiz ->> 'max_attempts', 0), 'attempts_used', count(*), 'best_percent', max(percent), 'passed', bool(coalesce(max(passed), false)),
    'questions', (select json_group_array(json_set(json_remove(value, '$.answer'), '$.choices', json(
        (select json_group_array(json_object('id', value ->> 'id', 'text', value ->> 'text')) from json_each(q.value, '$.choices'))))) from json_each(:quiz, '$.questions') q))
from quiz_attempts where step_id = :p_step_id and user_id = me()
