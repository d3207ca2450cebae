-- returns value
select refuse(text) from (select refused_restriction(:p_org, :p_user) text) where text is not null;
select refuse('Contá el motivo, en 10 a 500 letras.') where length(trim(coalesce(:p_reason, ''))) not between 10 and 500;
select refuse('Esta persona ya tiene su acceso.') where not exists (select 1 from student_restrictions where (organization_id, user_id) = (:p_org, :p_user));
delete from student_restrictions where (organization_id, user_id) = (:p_org, :p_user);
insert into recorded_actions (action, organization_id, subject_id, reason) values ('student_restored', :p_org, :p_user, trim(:p_reason));
insert into notifications (user_id, type, title, body, payload)
    select :p_user, 'access_restored', 'Recuperaste tu acceso', name, json_object('organization_id', id, 'organization_name', name)
    from organizations where id = :p_org;
select student_status(:p_org, :p_user)
