select me() is not null and (f.instructor_id = me() or is_staff(f.organization_id) or coalesce(edits_course(f.course_id), false)
    or (f.file_type = 'assignment_material' and takes_course(f.course_id))
    or (f.file_type = 'forum_attachment' and coalesce(reads_post(f.assignment_key), false))
    or (f.file_type = 'assignment_correction' and f.assignment_key in (select id from assignment_submissions where user_id = me()))
    or (f.file_type = 'certificate' and f.assignment_key = me())
    or exists (select 1 from course_materials m
        where (instr(m.named, f.id) or exists (
            with recursive above(id) as (
                select f.folder_id union select r.parent_id from resource_folders r join above on r.id = above.id)
            select 1 from above where instr(m.named, id)))
            and (f.instructor_id in (m.created_by, m.assigned_instructor_id) or f.organization_id = m.organization_id)
            and (takes_course(m.course_id) or edits_course(m.course_id))))
from org_storage_files f where f.id = ?1
