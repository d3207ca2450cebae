-- returns value
select refuse(text) from (select refused_restriction(:p_org, :p_user) text) where text is not null;
select refuse('Contá el motivo, en 10 a 500 letras.') where length(trim(coalesce(:p_reason, ''))) not between 10 and 500;
select refuse('Elegí si se bloquea o se quita.') where coalesce(:p_kind, '') not in ('blocked', 'removed');
insert or replace into student_restrictions (organization_id, user_id, kind, reason) values (:p_org, :p_user, :p_kind, trim(:p_reason));
insert into recorded_actions (action, organization_id, subject_id, reason) values ('student_' || :p_kind, :p_org, :p_user, trim(:p_reason));
insert into notifications (user_id, type, title, body, payload)
    select :p_user, 'access_expired', 'Perdiste tu acceso', name || ' te quitó el acceso a su formación.', json_object('organization_id', id, 'organization_name', name)
    from organizations where id = :p_org;
select student_status(:p_org, :p_user)
