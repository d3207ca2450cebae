-- The institution that a call means which names none: the one that the caller looks at, else the first that they work for.
select organization_id from my_memberships where is_staff(organization_id)
order by organization_id = (select organization_id from viewed_organizations where user_id = me() and role = 'teacher') desc, organization_id limit 1
