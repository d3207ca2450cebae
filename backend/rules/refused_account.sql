-- Why the caller may not make an account (its form) for somebody; null when all is well.
select case
    when me() is null then 'Unauthorized'
    when not coalesce(is_staff(?1 ->> 'organizationId'), false) then 'Forbidden'
    when lacks_second_factor() then 'mfa_required'
    when not is_email(?1 ->> 'email') or trim(coalesce(?1 ->> 'firstName', '')) = '' or trim(coalesce(?1 ->> 'lastName', '')) = ''
        or ?1 ->> 'phone' is null then 'Missing required fields'
    when trim(?1 ->> 'phone') <> '' and (length(replace(replace(replace(?1 ->> 'phone', ' ', ''), '-', ''), '+', '')) not between 8 and 15
        or replace(replace(replace(?1 ->> 'phone', ' ', ''), '-', ''), '+', '') glob '*[^0-9]*') then 'Invalid phone'
    when (select count(*) from recorded_actions where actor_id = me() and action = 'account_created' and created_at > now('-10 minutes')) >= 100 then 'rate_limited' end
