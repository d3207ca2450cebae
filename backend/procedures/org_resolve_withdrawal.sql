-- returns value
select w.order_id, w.organization_id, w.user_id, w.status was, coalesce(o.course_id, o.program_id, o.bundle_id) product_id, o.extension_id
    from withdrawal_requests w join orders o on o.id = w.order_id where w.id = :p_request_id and refused_staff(w.organization_id) is null;
select refuse('not_authorized') where :order_id is null;
select refuse('already_resolved') where :was <> 'received';
select refuse('note_required') where not :p_accept and trim(coalesce(:p_note, '')) = '';
select :p_accept and :p_revoke_access and (:extension_id is not null or exists (select 1 from orders where user_id = :user_id and id <> :order_id
    and status = 'paid' and :product_id in (course_id, program_id, bundle_id))) shared;
update orders set status = 'refunded' where :p_accept and id = :order_id;
select :p_accept and :p_revoke_access and not :shared revokes;
update course_enrollments set status = 'cancelled', cancelled_at = now(), cancelled_reason = 'withdrawal'
    where :revokes and (user_id, course_id) = (:user_id, :product_id) and status in ('approved', 'suspended');
update program_enrollments set status = 'cancelled', cancelled_at = now(), cancelled_reason = 'withdrawal'
    where :revokes and (user_id, program_id) = (:user_id, :product_id) and status in ('approved', 'suspended');
update bundle_enrollments set status = 'cancelled', cancelled_at = now(), cancelled_reason = 'withdrawal'
    where :revokes and (user_id, bundle_id) = (:user_id, :product_id) and status in ('approved', 'suspended');
update withdrawal_requests set status = iif(:p_accept, 'accepted', 'rejected'), resolution_note = nullif(trim(:p_note), ''), resolved_at = now(), access_revoked = :revokes
    where id = :p_request_id;
insert into recorded_actions (action, organization_id, subject_id, reason, details)
    values ('withdrawal_' || iif(:p_accept, 'accepted', 'rejected'), :organization_id, :user_id, nullif(trim(:p_note), ''), json_object('order_id', :order_id));
select json_object('access_shared', bool(:shared))
