-- Why the caller may not act for an institution; null when all is well.
select case when me() is null then 'not_authenticated' when not coalesce(is_staff(?1), false) then 'not_authorized'
    when lacks_second_factor() then 'mfa_required' end
