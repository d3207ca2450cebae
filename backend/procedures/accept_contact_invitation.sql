-- returns nothing
select refuse('not_authenticated') where me() is null;
select refuse('email_not_confirmed') from auth_users where id = me() and email_confirmed_at is null;
select refuse('invitation_not_found') where :p_contact_id not in (select id from my_open_contact_invitations);
select refuse('PT402', json_object('message', 'plan_limit', 'details', 'max_students')) from contacts
    where id = :p_contact_id and limit_reached(organization_id, 'max_students');
update contacts set status = 'registrado', registered_user_id = me(), registered_at = now(), invite_token = null
    where id = :p_contact_id;
insert into organization_members (organization_id, user_id, role) select organization_id, me(), 'student' from contacts where id = :p_contact_id
    on conflict (organization_id, user_id, role) do update set is_active = true;
