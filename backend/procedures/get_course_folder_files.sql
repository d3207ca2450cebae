-- returns rows
select refuse('not_authorized') from courses where id = :p_course and not takes_course(id) and not edits_course(id);
with recursive inside (id, path) as (
    select :p_folder, ''
    union all
    select f.id, trim(path || '/' || f.name, '/') from resource_folders f join inside on f.parent_id = inside.id
)
select f.id, f.original_name name, f.size_bytes, i.path rel_path, (select name from resource_folders where id = :p_folder) root_name
from org_storage_files f join inside i on i.id = f.folder_id
where f.status = 'ready' and (exists (select 1 from course_materials where course_id = :p_course and instr(named, :p_folder))
    or (edits_course(:p_course) and exists (select 1 from course_drafts where course_id = :p_course
        and status in ('draft', 'pending_review', 'changes_requested') and instr(chapters, :p_folder))))
order by i.path, f.original_name
