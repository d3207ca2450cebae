-- returns value
select case when not coalesce(is_staff(p.organization_id), false) then 'not_authorized' when r.status <> 'pending' then 'already_decided'
        when :p_approve and not exists (select 1 from extendable_access e where (e.user_id, e.product_id) = (r.user_id, r.product_id)) then 'not_enrolled' end refused, r.id
    from access_extension_requests r join products p on (p.kind, p.id) = (r.product_type, r.product_id) where r.id = :p_request_id;
update access_extension_requests set status = iif(:p_approve, 'approved', 'rejected'), decided_at = now(), decision_note = :p_note
    where id = :id and :refused is null;
select json_object('ok', bool(:id is not null and :refused is null), 'code', iif(:id is null, 'option_not_found', :refused),
    'status', (select status from access_extension_requests where id = :id), 'ends_at', (select ends_at_after from access_extension_requests where id = :id))
