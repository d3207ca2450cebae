-- returns value
select instructor_profile(:p_user)
