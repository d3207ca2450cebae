-- returns value
select case when refused_staff(:p_org) = 'mfa_required' then 'mfa_required' when refused_staff(:p_org) is not null then 'forbidden'
    when not exists (select 1 from payment_gateways where (organization_id, type) = (:p_org, :p_type) and is_active) then 'mp_not_connected' end refused;
update payment_gateways set is_active = false where :refused is null and (organization_id, type) = (:p_org, :p_type);
insert into recorded_actions (action, organization_id, details) select 'gateway_disconnected', :p_org, json_object('type', :p_type) where :refused is null;
select json_object('ok', bool(:refused is null), 'code', :refused)
