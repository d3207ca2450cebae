-- returns value
select e.user_id, e.organization_id, e.product_id, case
    when e.id is null or not is_staff(e.organization_id) then 'not_found'
    when lacks_second_factor() then 'mfa_required'
    when e.user_id = me() then 'own_enrollment'
    when :p_action = 'resume' and e.status = 'approved' then 'already_active'
    when e.status <> iif(:p_action = 'resume', 'suspended', 'approved') and not (:p_action = 'remove' and e.status = 'suspended') then 'invalid_status'
    when coalesce(:p_action, '') not in ('remove', 'suspend', 'resume') then 'invalid_status' end refused
    from (select 1) left join enrollments e on (e.kind, e.id) = (:p_type, :p_enrollment);
select case :p_action when 'remove' then 'cancelled' when 'suspend' then 'suspended' else 'approved' end status;
update course_enrollments set status = :status, cancelled_at = iif(:status = 'cancelled', now(), null), cancelled_reason = nullif(trim(:p_reason), '')
    where :refused is null and :p_type = 'course' and id = :p_enrollment;
update program_enrollments set status = :status, cancelled_at = iif(:status = 'cancelled', now(), null), cancelled_reason = nullif(trim(:p_reason), '')
    where :refused is null and :p_type = 'program' and id = :p_enrollment;
update career_enrollments set status = :status, cancelled_at = iif(:status = 'cancelled', now(), null), cancelled_reason = nullif(trim(:p_reason), '')
    where :refused is null and :p_type = 'career' and id = :p_enrollment;
update bundle_enrollments set status = :status, cancelled_at = iif(:status = 'cancelled', now(), null), cancelled_reason = nullif(trim(:p_reason), '')
    where :refused is null and :p_type = 'bundle' and id = :p_enrollment;
insert into recorded_actions (action, organization_id, subject_id, reason, details)
    select 'access_' || :p_action, :organization_id, :user_id, nullif(trim(:p_reason), ''), json_object('type', :p_type, 'product_id', :product_id)
    where :refused is null;
insert into notifications (user_id, type, title, body, payload)
    select :user_id, iif(:p_action = 'resume', 'access_restored', 'access_expired'), iif(:p_action = 'resume', 'Recuperaste tu acceso', 'Perdiste tu acceso'),
        name, json_object('organization_id', organization_id, 'product_name', name) from products
    where id = :product_id and :refused is null and (:p_action = 'resume' or access_until(:user_id, :product_id) is null);
select json_object('ok', bool(:refused is null), 'code', :refused)
