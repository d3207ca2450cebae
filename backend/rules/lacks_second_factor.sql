-- Whether the caller has a second factor but signed in without it.
select claim('aal') is not 'aal2' and exists (select 1 from auth_factors where user_id = me() and status = 'verified')
