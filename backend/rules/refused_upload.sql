-- Why the caller may not store a file (type, organization, course, key, folder, name, size); null when all is well.
select case
    when me() is null then 'unauthorized'
    when instr(?6, '.') = 0 then 'missing_extension'
    when lower(?6) glob '*.exe' or lower(?6) glob '*.msi' or lower(?6) glob '*.bat' or lower(?6) glob '*.cmd' or lower(?6) glob '*.com'
        or lower(?6) glob '*.scr' or lower(?6) glob '*.ps1' or lower(?6) glob '*.vbs' or lower(?6) glob '*.js' or lower(?6) glob '*.jar'
        then 'executable_blocked'
    when ?1 = 'assignment' and ?7 > 200 * 1048576 then 'file_too_large'
    when nullif(?2, '') is not null and ?2 not in (select organization_id from my_memberships)
        and ?2 not in (select organization_id from enrollments where user_id = me()) then 'forbidden_not_in_org'
    when nullif(?5, '') is not null and ?5 not in (select id from resource_folders
        where instructor_id = me() and coalesce(system_kind, '') not like 'onedrive%') then 'folder_not_owned'
    when ?1 = 'resource' then case
        when not exists (select 1 from instructor_profiles where user_id = me()) then 'forbidden_not_instructor'
        when (select used_bytes + ?7 > quota_bytes from instructor_storage) then 'quota_exceeded' end
    when ?1 = 'assignment_material' then iif(edits_course(?3), null, 'forbidden')
    when ?1 = 'forum_attachment' then iif(?4 in (select id from forum_posts where author_id = me()), null, 'forbidden')
    when ?1 = 'certificate' then iif(is_staff(?2), null, 'forbidden')
    when ?1 = 'assignment' then coalesce(
        (select iif(status = 'draft', null, 'submission_already_sent') from assignment_submissions where id = ?4 and user_id = me()),
        iif(exists (select 1 from assignment_submissions where id = ?4 and user_id = me()), null, 'submission_not_found'))
    when ?1 = 'assignment_correction' then iif(exists (select 1 from assignment_submissions s join assignments a on a.id = s.assignment_id
        where s.id = ?4 and edits_course(a.course_id)), null, 'submission_not_found')
    else 'forbidden' end
