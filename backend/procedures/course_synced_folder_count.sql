-- returns value
select refuse('not_authorized') from courses where id = :p_course and not edits_course(id)
    and not exists (select 1 from course_agreements where course_id = :p_course and status = 'pending' and is_staff(organization_id));
select count(*) from resource_folders f join course_materials m on instr(m.named, f.id)
where m.course_id = :p_course and f.system_kind like 'onedrive%'
