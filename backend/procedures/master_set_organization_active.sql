-- returns nothing
select refuse(code) from (select refused_operator() code) where code is not null;
select o.id found, o.is_active, o.plan_code, (select action from recorded_actions where organization_id = o.id and action in ('institution_suspend', 'institution_close', 'institution_resume')
    order by created_at desc limit 1) last from organizations o where o.id = :p_org;
select refuse('organization_not_found') where :found is null;
select refuse('invalid_intent') where coalesce(:p_intent, '') not in ('suspend', 'resume', 'close') or :p_active <> (:p_intent = 'resume');
select refuse('cannot_close_operator') where :plan_code = 'MW_OP' and not :p_active;
select refuse('already_open') where :p_active and :is_active;
-- A suspended institution may still leave for good.
select refuse('already_closed') where not :p_active and not :is_active and not (:p_intent = 'close' and :last is 'institution_suspend');
update organizations set is_active = :p_active where id = :p_org;
insert into recorded_actions (action, organization_id, subject_id, reason) values ('institution_' || :p_intent, :p_org, :p_org, nullif(trim(:p_reason), ''));
-- Where the service isn't paid, its students don't get back in with the institution.
insert into notifications (user_id, type, title, body, payload)
    select user_id, iif(:p_active, 'access_restored', 'access_expired'), iif(:p_active, 'Recuperaste tu acceso', 'Perdiste tu acceso'),
        iif(:p_active, name || iif(is_working, ' vuelve a funcionar.', ' está abierta de nuevo, con el servicio suspendido por falta de pago.'),
            name || ' tiene el servicio suspendido y por ahora no podés entrar. No se borró nada.'),
        json_object('organization_id', id, 'organization_name', name)
    from organizations join organization_standing on organization_id = id, (
        select user_id, role <> 'student' is_staff from organization_members where organization_id = :p_org and is_active
        union select user_id, false from active_enrollments where organization_id = :p_org) where id = :p_org and (is_staff or not :p_active or is_teaching) group by user_id
