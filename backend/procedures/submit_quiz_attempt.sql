-- returns value
select refuse('not_found') where quiz_of(:p_step_id) is null;
select refuse('not_authorized') from steps where id = :p_step_id and not takes_course(course_id);
select refuse('step_not_reached') where not step_is_reached(:p_step_id);
select quiz_of(:p_step_id) as quiz, (select count(*) + 1 from quiz_attempts where step_id = :p_step_id and user_id = me()) as number;
select coalesce(:quiz ->> 'passing_grade', 70) as passing_grade, nullif(:quiz ->> 'max_attempts', 0) as most;
select refuse('No te quedan intentos para este cuestionario.') where :number > :most;
select quiz_marks(:quiz, :p_answers) as marks;
select coalesce(sum(value), 0) as score, count(*) as total from json_each(:marks);
select iif(:total = 0, 100, cast(round(100.0 * :score / :total) as integer)) as percent;
insert into quiz_attempts (step_id, user_id, number, answers, marks, score, total, percent, passed)
    values (:p_step_id, me(), :number, :p_answers, :marks, :score, :total, :percent, :percent >= :passing_grade);
insert into step_progress (user_id, step_id, course_id, status, started_at, completed_at, last_accessed_at)
    select me(), id, course_id, 'completed', now(), now(), now() from steps where id = :p_step_id and :percent >= :passing_grade
    on conflict do update set status = 'completed', completed_at = coalesce(completed_at, now()), last_accessed_at = now();
-- The right answers are no help before the quiz is passed.
select json_patch(json_object('score', :score, 'total', :total, 'percent', :percent, 'passed', bool(:percent >= :passing_grade),
    'passing_grade', :passing_grade, 'attempts_used', :number, 'attempts_left', :most - :number),
    iif(:percent >= :passing_grade, json_object('detail', (select json_group_array(json_object('id', key, 'correct', bool(value))) from json_each(:marks))), '{}'))
