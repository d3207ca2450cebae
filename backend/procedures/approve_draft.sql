-- returns nothing
select refuse('Draft not found') where not exists (select 1 from course_drafts where id = :p_draft_id);
select refuse('42501', 'Not authorized', 403) from course_drafts d join courses c on c.id = d.course_id
    where d.id = :p_draft_id and not coalesce(is_staff(c.organization_id), false);
select refuse('Draft is not pending review') from course_drafts where id = :p_draft_id and status <> 'pending_review';
select refuse('Fixed course with students: no structural changes') where refused_structure(:p_draft_id);
update courses set chapters = d.chapters, course_files = d.course_files, course_links = d.course_links,
    name = coalesce(d.name, courses.name),
    description = iif(d.name is null, courses.description, d.description),
    modality = coalesce(d.modality, courses.modality)
from course_drafts d where d.id = :p_draft_id and courses.id = d.course_id;
update course_drafts set status = 'approved' where id = :p_draft_id
