-- The institution that the caller administers, when it is one alone.
select iif(count(*) = 1, max(organization_id), null) from my_administered_organizations where is_staff(organization_id)
