-- returns rows
select f.id file_id, c.id course_id, c.name course_name, bool(false) pending_draft
from org_storage_files f join course_materials m on instr(m.named, f.id) join courses c on c.id = m.course_id
where f.instructor_id = me() and f.file_type = 'resource'
union all
select f.id, c.id, c.name, bool(true)
from org_storage_files f join course_drafts d on instr(d.chapters || d.course_files, f.id) join courses c on c.id = d.course_id
where f.instructor_id = me() and f.file_type = 'resource' and d.status in ('draft', 'pending_review', 'changes_requested')
