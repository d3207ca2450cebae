-- returns row
-- Whoever sets a password can sign in with it: never into an administrator's account, nor into what is another institution's too.
select :body ->> 'organizationId' org, :body ->> 'userId' person, substr(replace(new_id(), '-', ''), 1, 12) password;
select refuse('No tenés permiso sobre esta institución.', null, 403) where not coalesce(is_staff(:org), false) or lacks_second_factor();
select refuse('Esta persona no es de tu equipo.', null, 403) where :person = me() or not exists (
    select 1 from organization_members where (organization_id, user_id) = (:org, :person) and is_active and role in ('instructor', 'coordinator'));
select refuse('Solo un administrador puede cambiar la contraseña de un coordinador.', null, 403) from organization_members
    where (organization_id, user_id, role) = (:org, :person, 'coordinator') and is_active and :org not in (select organization_id from my_administered_organizations);
select refuse('La contraseña de un administrador la cambia su dueño.', null, 403)
    where exists (select 1 from organization_members where user_id = :person and role = 'org_admin' and is_active)
        or exists (select 1 from profiles where id = :person and is_master);
select refuse('Esta persona también es de otra institución: solo ella puede cambiar su contraseña.', null, 403)
    where exists (select 1 from organization_members where user_id = :person and is_active and organization_id <> :org)
        or exists (select 1 from enrollments where user_id = :person and organization_id <> :org)
        or exists (select 1 from contacts where registered_user_id = :person and organization_id <> :org);
select set_password(:person, :password);
update auth_users set app_metadata = json_set(app_metadata, '$.created_by_admin', json('true')) where id = :person;
update profiles set password_change_required = true where id = :person;
insert into recorded_actions (action, organization_id, subject_id) values ('password_changed', :org, :person);
select :password password
