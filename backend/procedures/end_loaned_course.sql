-- returns nothing
select refuse('42501', 'Not authorized', 403) where not coalesce((select keeps_products(organization_id) from courses where id = :p_course_id), false);
select refuse('course_not_loaned') from courses where id = :p_course_id and origin <> 'personal_draft_loaned';
select refuse('has_active_students', course_students(:p_course_id) || '') where course_students(:p_course_id) > 0;
insert into recorded_actions (action, organization_id, subject_id) select 'loan_ended', organization_id, id from courses where id = :p_course_id;
delete from program_courses where course_id = :p_course_id;
delete from bundle_items where course_id = :p_course_id;
update course_agreements set status = 'ended', ended_at = now() where course_id = :p_course_id and status = 'active';
update forums set organization_id = null where course_id = :p_course_id;
-- It is its author's draft again, as before the loan.
update courses set organization_id = null, origin = 'personal_draft', approval_status = 'draft', approval_feedback = null, assigned_instructor_id = null,
    in_catalog = false, is_published = false, store_visible = false, pricing_plan_id = null, invite_token = null where id = :p_course_id
