-- returns value
select refuse('not_authorized') where not coalesce(is_staff(:p_org_id), false);
select count(*) expired from orders where organization_id = :p_org_id and status = 'pending' and expires_at <= now() and not is_being_paid(id);
update orders set status = 'expired' where organization_id = :p_org_id and status = 'pending' and expires_at <= now() and not is_being_paid(id);
select json_object('expired_count', :expired)
