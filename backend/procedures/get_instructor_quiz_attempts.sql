-- returns value
select refuse('not_found') where quiz_of(:p_step) is null;
select refuse('not_authorized') from steps where id = :p_step and not sees_attempts(course_id);
select quiz_of(:p_step) as quiz, edits_course(course_id) as edits from steps where id = :p_step;
select json_object('title', (select name from steps where id = :p_step), 'passing_grade', coalesce(:quiz ->> 'passing_grade', 70),
    'max_attempts', nullif(:quiz ->> 'max_attempts', 0), 'shows_keys', bool(:edits),
    'questions', (select json_group_array(json_object('id', value ->> 'id', 'text', value ->> 'text',
            'graded', bool(value ->> 'id' in (select key from json_each(quiz_marks(:quiz, '{}')))),
            'choices', (select json_group_array(json_object('id', value ->> 'id', 'text', value ->> 'text')) from json_each(q.value, '$.choices')),
            'correct', (select json_group_array(value ->> 'id') from json_each(q.value, '$.choices') where :edits and value ->> 'correct')))
        from json_each(:quiz, '$.questions') q),
    'attempts', (select json_group_array(json_object('number', number, 'at', created_at, 'score', score, 'total', total, 'percent', percent,
            'passed', bool(passed), 'ok', json(marks), 'answers', json(answers)))
        from (select * from quiz_attempts where step_id = :p_step and user_id = :p_user order by number)))
