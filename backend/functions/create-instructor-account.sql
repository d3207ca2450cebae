-- returns row
select :body ->> 'organizationId' org, lower(trim(:body ->> 'email')) email, iif(:body ->> 'role' = 'coordinator', 'coordinator', 'instructor') role,
    substr(replace(new_id(), '-', ''), 1, 12) password;
select refuse(code, null, iif(code = 'Unauthorized', 401, iif(code = 'Forbidden', 403, 400))) from (select refused_account(:body) code) where code is not null;
select id known from auth_users where email = :email;
select 1 is_member from organization_members where (organization_id, user_id, role) = (:org, :known, :role) and is_active;
select 1 has_asked from organization_membership_requests
    where (organization_id, user_id, initiated_by, status) = (:org, :known, 'instructor', 'pending') and :is_member is null;
select refuse('quota_exceeded', json_object('limitKey', 'max_' || :role || 's'), 403)
    where :is_member is null and :has_asked is null and limit_reached(:org, 'max_' || :role || 's');

select create_account(null, :email, :password) created where :known is null;
update auth_users set email_confirmed_at = null, app_metadata = '{"created_by_admin":true}' where id = :created;
insert into profiles (id, email, first_name, last_name, phone, default_role, password_change_required)
    select :created, :email, trim(:body ->> 'firstName'), trim(:body ->> 'lastName'), trim(:body ->> 'phone'), :role, true where :created is not null;
insert into instructor_profiles (user_id) select :created where :created is not null and :role = 'instructor';
insert into organization_members (organization_id, user_id, role) select :org, :created, :role where :created is not null;
select send_code(:email, 'signup') code_sent where :created is not null;

select 1 invites where :known is not null and :is_member is null and :has_asked is null;
insert into organization_membership_requests (organization_id, user_id, role, initiated_by) select :org, :known, :role, 'institution'
    where :invites and not exists (select 1 from organization_membership_requests where (organization_id, user_id, role, status) = (:org, :known, :role, 'pending'));
select send_mail(:email, name || ' te invitó a su equipo', 'Entrá a Tavello y aceptá la invitación.') from organizations where id = :org and :invites;
insert into recorded_actions (action, organization_id, subject_id) select 'account_created', :org, :created where :created is not null;
select :email email, bool(coalesce(:is_member, 0)) "alreadyMember", bool(coalesce(:has_asked, 0)) "requestPending", bool(coalesce(:invites, 0)) invited,
    bool(coalesce(:invites, :created is not null)) "emailSent", iif(:created is null, null, :password) password
