-- returns nothing
select refuse(code) from (select refused_operator() code) where code is not null;
select refuse('course_not_found') where not exists (select 1 from courses where id = :p_course_id);
select refuse('reason_too_short') where :p_disabled and length(trim(coalesce(:p_reason, ''))) < 10;
select master_disabled before from courses where id = :p_course_id;
update courses set master_disabled = :p_disabled, master_disabled_reason = iif(:p_disabled, trim(:p_reason), null) where id = :p_course_id;
insert into recorded_actions (action, organization_id, subject_id, reason)
    select iif(:p_disabled, 'course_disabled', 'course_enabled'), organization_id, id, trim(:p_reason) from courses where id = :p_course_id;
insert into notifications (user_id, type, title, body, payload)
    select distinct e.user_id, iif(:p_disabled, 'access_expired', 'access_restored'), iif(:p_disabled, 'Perdiste tu acceso', 'Recuperaste tu acceso'),
        iif(:p_disabled, 'Tavello retiró el curso ' || c.name || '.', 'El curso ' || c.name || ' está disponible de nuevo.'), json_object('course_id', c.id)
    from active_enrollments e join product_ways w using (kind, product_id) join courses c on c.id = w.course_id
    where c.id = :p_course_id and :p_disabled <> :before;
insert into notifications (user_id, type, title, body, payload)
    select distinct m.user_id, iif(:p_disabled, 'course_disabled', 'course_enabled'), iif(:p_disabled, 'Tavello retiró un curso del Store', 'Un curso volvió al Store'),
        c.name || '.' || iif(:p_disabled, ' Sus alumnos perdieron el acceso.', ''), json_object('course_id', c.id)
    from courses c join organization_members m using (organization_id)
    where c.id = :p_course_id and m.is_active and m.role in ('org_admin', 'coordinator') and :p_disabled <> :before
