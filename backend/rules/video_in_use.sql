-- Whether a course that people learn with uses the video: a published one, one of a published program or career, or any of an
-- institution. Courses show videos in their steps, in texts and as their trailer; course_videos also has those taken out since.
select exists (select 1 from courses c where (instr(c.chapters || c.presentation, ?1) or exists (select 1 from course_drafts
        where course_id = c.id and status in ('draft', 'pending_review', 'changes_requested') and instr(chapters, ?1)))
    and (c.is_published or c.organization_id is not null or exists (select 1 from program_courses pc join programs p on p.id = pc.program_id
        where pc.course_id = c.id and p.is_active and (p.is_published or exists (select 1 from career_programs cp
            join careers k on k.id = cp.career_id where cp.program_id = p.id and k.is_active and k.is_published)))))
