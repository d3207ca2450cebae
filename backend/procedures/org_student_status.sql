-- returns value
-- Students learn that they are blocked, not what the staff wrote about it.
select refuse('not_authorized') where not (coalesce(is_staff(:p_org), false) or is_operator() or coalesce(:p_user = me(), false));
select iif(coalesce(is_staff(:p_org), false) or is_operator(), student_status(:p_org, :p_user), json_object('restriction',
    (select json_object('kind', kind) from student_restrictions where (organization_id, user_id) = (:p_org, :p_user)), 'can_act', json('false')))
