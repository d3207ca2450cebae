-- returns nothing
select refuse('Draft not found') where not exists (select 1 from course_drafts where id = :p_draft_id);
select refuse('42501', 'Not authorized', 403) from course_drafts d join courses c on c.id = d.course_id
    where d.id = :p_draft_id and not coalesce(is_staff(c.organization_id), false);
select refuse('Draft is not pending review') from course_drafts where id = :p_draft_id and status <> 'pending_review';
select refuse('Feedback must be at least 10 characters') where length(trim(coalesce(:p_feedback, ''))) < 10;
update course_drafts set status = 'changes_requested', feedback = trim(:p_feedback) where id = :p_draft_id
