-- Why the caller may not write a contact (institution, contact or null, email, first and last name); null when all is well.
select case
    when not coalesce(is_staff(?1), false) then 'not_authorized'
    when lacks_second_factor() then 'mfa_required'
    when not is_email(?3) then 'invalid_email'
    when trim(coalesce(?4, '')) = '' or trim(coalesce(?5, '')) = '' then 'invalid_name'
    when exists (select 1 from contacts where organization_id = ?1 and lower(email) = lower(trim(?3)) and id is not ?2)
        or exists (select 1 from student_restrictions r join profiles p on p.id = r.user_id
            where (r.organization_id, r.kind) = (?1, 'removed') and lower(p.email) = lower(trim(?3))) then 'contact_exists' end
