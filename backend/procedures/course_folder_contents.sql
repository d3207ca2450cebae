-- returns rows
select refuse('not_authorized') where not coalesce(edits_course(:p_course), false);
select 'forum' kind, f.id file_id, f.original_name name, f.size_bytes, f.created_at, t.title place, a.full_name author, bool(false) in_use
from org_storage_files f join forum_posts p on p.id = f.assignment_key join forum_topics t on t.id = p.topic_id
    join forum_categories c on c.id = t.category_id join forums o on o.id = c.forum_id join profiles a on a.id = p.author_id
where f.file_type = 'forum_attachment' and f.status = 'ready' and o.course_id = :p_course and not p.is_deleted
order by f.created_at desc
