-- returns value
select refuse('not_authorized') where not (coalesce(is_staff(:p_org), false) or is_operator());
select student_status(:p_org, :p_user)
