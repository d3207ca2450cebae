-- returns nothing
select refuse(code) from (select refused_operator() code) where code is not null;
select refuse('organization_not_found') where not exists (select 1 from organizations where id = :p_organization_id);
select refuse('reason_too_short') where :p_disabled and length(trim(coalesce(:p_reason, ''))) < 10;
select store_disabled_by_master before from organizations where id = :p_organization_id;
update organizations set store_disabled_by_master = :p_disabled, store_disabled_reason = iif(:p_disabled, trim(:p_reason), null) where id = :p_organization_id;
insert into recorded_actions (action, organization_id, subject_id, reason)
    values (iif(:p_disabled, 'store_disabled', 'store_enabled'), :p_organization_id, :p_organization_id, trim(:p_reason));
insert into notifications (user_id, type, title, body, payload)
    select distinct e.user_id, iif(:p_disabled, 'access_expired', 'access_restored'), iif(:p_disabled, 'Perdiste tu acceso', 'Recuperaste tu acceso'),
        iif(:p_disabled, 'Tavello retiró los cursos de ' || o.name || '.', 'Los cursos de ' || o.name || ' están disponibles de nuevo.'),
        json_object('organization_id', o.id, 'organization_name', o.name)
    from active_enrollments e join product_ways w using (kind, product_id) join courses c on c.id = w.course_id join organizations o on o.id = c.organization_id
    where o.id = :p_organization_id and :p_disabled <> :before;
insert into notifications (user_id, type, title, body, payload)
    select distinct m.user_id, iif(:p_disabled, 'store_disabled', 'store_enabled'),
        iif(:p_disabled, 'Tavello retiró a tu institución del Store', 'Tu institución volvió al Store'),
        o.name || '.' || iif(:p_disabled, ' Sus alumnos perdieron el acceso.', ''), json_object('organization_id', o.id)
    from organizations o join organization_members m on m.organization_id = o.id
    where o.id = :p_organization_id and m.is_active and m.role in ('org_admin', 'coordinator') and :p_disabled <> :before
