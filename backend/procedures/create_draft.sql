-- returns value
select refuse('42501', 'Not authorized', 403) where not exists (
    select 1 from courses where id = :p_course_id and me() in (created_by, assigned_instructor_id));
select refuse('Course is not approved') from courses where id = :p_course_id and approval_status <> 'approved';
select refuse('Course already has an active draft') from course_drafts
    where course_id = :p_course_id and status in ('draft', 'pending_review', 'changes_requested');
select new_id() as draft_id;
insert into course_drafts (id, course_id, created_by, author, chapters, course_files, course_links)
    select :draft_id, id, me(), me(), chapters, course_files, course_links from courses where id = :p_course_id;
select :draft_id
