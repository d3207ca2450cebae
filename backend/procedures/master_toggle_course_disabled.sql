-- returns nothing
select refuse(code) from (select refused_operator() code) where code is not null;
select refuse('course_not_found') where not exists (select 1 from courses where id = :p_course_id);
select refuse('reason_too_short') where :p_disabled and length(trim(coalesce(:p_reason, ''))) < 10;
update courses set master_disabled = :p_disabled, master_disabled_reason = iif(:p_disabled, trim(:p_reason), null) where id = :p_course_id;
insert into recorded_actions (action, organization_id, subject_id, reason)
    select iif(:p_disabled, 'course_disabled', 'course_enabled'), organization_id, id, trim(:p_reason) from courses where id = :p_course_id
