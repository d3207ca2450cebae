select json_object('course_id', c.id, 'forum_id', f.id, 'name', c.name, 'forum_active', bool(f.is_active), 'questions', count(q.id),
    'unanswered', count(q.id) filter (where q.awaits_answer))
from forums f join courses c on c.id = f.course_id left join forum_questions q on q.forum_id = f.id and not q.is_deleted where f.id = ?1
