-- returns row
select :body ->> 'organizationId' org, lower(trim(:body ->> 'email')) email, substr(replace(new_id(), '-', ''), 1, 12) password;
select refuse(code, null, iif(code = 'Unauthorized', 401, iif(code = 'Forbidden', 403, 400))) from (select refused_account(:body) code) where code is not null;
select id known from auth_users where email = :email;
select 1 linked from contacts where organization_id = :org and registered_user_id = :known and :known is not null;
select refuse('quota_exceeded', json_object('limitKey', 'max_students'), 403) where :known is null and limit_reached(:org, 'max_students');

select create_account(null, :email, :password) created where :known is null;
update auth_users set email_confirmed_at = null, app_metadata = '{"created_by_admin":true}' where id = :created;
insert into profiles (id, email, first_name, last_name, phone, default_role, password_change_required)
    select :created, :email, trim(:body ->> 'firstName'), trim(:body ->> 'lastName'), trim(:body ->> 'phone'), 'student', true where :created is not null;
select send_code(:email, 'signup') code_sent where :created is not null;

-- Who has an account already joins by accepting. What was typed holds, also of somebody in the list before.
insert into contacts (organization_id, email) select :org, :email where :linked is null on conflict do nothing;
update contacts set first_name = trim(:body ->> 'firstName'), last_name = trim(:body ->> 'lastName'), phone = coalesce(nullif(trim(:body ->> 'phone'), ''), phone),
    address = coalesce(:body ->> 'address', address),
    identification_type = iif(:body ->> 'identificationNumber' is null, identification_type, :body ->> 'identificationType'),
    identification_number = coalesce(:body ->> 'identificationNumber', identification_number)
    where organization_id = :org and (registered_user_id = :known or lower(email) = :email);
update contacts set status = 'registrado', registered_user_id = :created, registered_at = now(), invite_token = null
    where :created is not null and organization_id = :org and lower(email) = :email;
insert into organization_members (organization_id, user_id, role) select :org, :created, 'student' where :created is not null;
update contacts set status = 'invitado', invite_token = coalesce(invite_token, new_id()), invited_at = now(), invite_expires_at = now('+14 days')
    where :known is not null and :linked is null and organization_id = :org and lower(email) = :email;
select send_mail(:email, name || ' te invitó a Tavello', 'Entrá a Tavello y aceptá la invitación.') from organizations
    where id = :org and :known is not null and :linked is null;
insert into recorded_actions (action, organization_id, subject_id) select 'account_created', :org, :created where :created is not null;
select :email email, coalesce(:created, iif(:linked, :known, null)) "userId", iif(:created is null, null, :password) password,
    bool(:known is not null and :linked is null) invited, bool(:linked is null) "emailSent", null "emailReason", bool(coalesce(:linked, 0)) linked
