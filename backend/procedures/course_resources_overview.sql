-- returns rows
-- A file is used when the course names it, or a folder that it lies in; it waits when it lies in the course's own folder.
select refuse('not_authorized') where not coalesce((select is_staff(organization_id) from courses where id = :p_course), false);
with recursive named (id) as (
    select f.id from resource_folders f join course_materials m on m.course_id = :p_course and instr(m.named, f.id)
    union select f.id from resource_folders f join named on f.parent_id = named.id
), own (id) as (
    select id from resource_folders where course_id = :p_course union select f.id from resource_folders f join own on f.parent_id = own.id
), used as (
    select f.id from org_storage_files f join course_materials m on m.course_id = :p_course
    where f.file_type in ('resource', 'assignment_material') and (instr(m.named, f.id) or f.folder_id in (select id from named))
)
select 'resource' kind, f.id file_id, f.original_name name, f.size_bytes, f.created_at, coalesce(d.name, '') place, p.full_name author,
    bool(f.id in (select id from used)) in_use
from org_storage_files f left join resource_folders d on d.id = f.folder_id left join profiles p on p.id = f.instructor_id
where f.status = 'ready' and (f.id in (select id from used) or (f.file_type = 'resource' and f.folder_id in (select id from own)))
union all
select 'forum', f.id, f.original_name, f.size_bytes, f.created_at, t.title, a.full_name, bool(false)
from org_storage_files f join forum_posts p on p.id = f.assignment_key join forum_topics t on t.id = p.topic_id
    join forum_categories c on c.id = t.category_id join forums o on o.id = c.forum_id join profiles a on a.id = p.author_id
where f.file_type = 'forum_attachment' and f.status = 'ready' and o.course_id = :p_course and not p.is_deleted
order by name
