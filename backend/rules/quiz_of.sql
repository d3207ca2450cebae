-- What a quiz step asks, with the right answers.
select step_config(id) from steps where id = ?1 and type = 'quiz'
