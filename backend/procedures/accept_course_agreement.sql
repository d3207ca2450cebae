-- returns nothing
select refuse('42501', 'Not authorized', 403) where not exists (select 1 from course_agreements
    where id = :p_agreement_id and is_staff(organization_id));
select refuse('agreement_not_pending') from course_agreements where id = :p_agreement_id and status <> 'pending';
select refuse('agreement_course_not_eligible') from course_agreements a join courses c on c.id = a.course_id
    where a.id = :p_agreement_id and (c.origin <> 'personal_draft' or c.created_by is not a.instructor_id);
-- The institution reviews it before it is published, and its author goes on teaching it.
update courses set organization_id = a.organization_id, approval_status = 'pending_review',
    origin = iif(a.agreement_type = 'loan', 'personal_draft_loaned', 'personal_draft_ceded'),
    assigned_instructor_id = coalesce(assigned_instructor_id, created_by)
from course_agreements a where a.id = :p_agreement_id and courses.id = a.course_id;
update course_agreements set status = 'active', responded_at = now(), activated_at = now() where id = :p_agreement_id
