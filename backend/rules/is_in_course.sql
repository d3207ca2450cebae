-- Whether a course, or a change to one that isn't approved yet, names a stored file or folder.
select exists (
    select 1 from course_materials where instr(named, ?1)
    union all select 1 from course_drafts where status in ('draft', 'pending_review', 'changes_requested')
        and instr(chapters || course_files, ?1))
