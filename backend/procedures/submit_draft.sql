-- returns nothing
select refuse('Draft not found') where not exists (select 1 from course_drafts where id = :p_draft_id);
select refuse('42501', 'Not authorized', 403) from course_drafts d join courses c on c.id = d.course_id
    where d.id = :p_draft_id and me() is not c.created_by and me() is not c.assigned_instructor_id;
select refuse('Draft is not in editable state') from course_drafts
    where id = :p_draft_id and status not in ('draft', 'changes_requested');
select refuse('Fixed course with students: no structural changes') where refused_structure(:p_draft_id);
update course_drafts set status = 'pending_review', submitted_at = now() where id = :p_draft_id
