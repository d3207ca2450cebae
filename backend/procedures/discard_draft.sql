-- returns nothing
select refuse('Draft not found') where not exists (select 1 from course_drafts where id = :p_draft_id);
select refuse('42501', 'Not authorized', 403) from course_drafts d join courses c on c.id = d.course_id
    where d.id = :p_draft_id and me() is not c.created_by and me() is not c.assigned_instructor_id;
select refuse('Cannot discard this draft') from course_drafts where id = :p_draft_id and status not in ('draft', 'changes_requested');
update course_drafts set status = 'discarded' where id = :p_draft_id
