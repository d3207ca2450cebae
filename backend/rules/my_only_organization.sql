-- The institution that the caller works for as its staff, when it is one alone.
select iif(count(*) = 1, max(organization_id), null) from (select distinct organization_id from my_memberships where is_staff(organization_id))
