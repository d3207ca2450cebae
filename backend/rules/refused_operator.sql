-- Why the caller may not act as the platform's operator; null when all is well.
select case when not coalesce(is_operator(), false) then 'not_authorized' when lacks_second_factor() then 'mfa_required' end
