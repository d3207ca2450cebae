-- returns value
select refuse('contact_not_found') where not exists (select 1 from contacts where id = :p_contact_id and is_staff(organization_id));
select refuse(code) from (select refused_contact(organization_id, id, :p_email, :p_first, :p_last) code from contacts where id = :p_contact_id) where code is not null;
select refuse('contact_registered') from contacts where id = :p_contact_id and registered_user_id is not null;
select lower(email) is not lower(trim(:p_email)) email_changed from contacts where id = :p_contact_id;
update contacts set email = lower(trim(:p_email)), first_name = trim(:p_first), last_name = trim(:p_last), phone = nullif(trim(coalesce(:p_phone, '')), ''),
    -- Whoever got the invitation was somebody else.
    (status, invite_token, invite_expires_at) = (select iif(:email_changed, null, status), iif(:email_changed, null, invite_token), iif(:email_changed, null, invite_expires_at))
    where id = :p_contact_id;
select json_object('email_changed', bool(:email_changed))
