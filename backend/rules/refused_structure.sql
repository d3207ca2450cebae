-- Whether a draft changes what a fixed course's students were promised.
select c.content_model = 'fixed' and course_structure(c.chapters) <> course_structure(d.chapters)
    and exists (select 1 from course_enrollments where course_id = c.id and status in ('awaiting_proof', 'in_review', 'approved'))
from course_drafts d join courses c on c.id = d.course_id where d.id = ?1
