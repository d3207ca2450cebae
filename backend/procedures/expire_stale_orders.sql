-- returns value
select refuse('not_authorized') where not coalesce(is_staff(:p_org_id), false);
select count(*) expired from orders where organization_id = :p_org_id and status = 'pending' and expires_at <= now();
update orders set status = 'expired' where organization_id = :p_org_id and status = 'pending' and expires_at <= now();
select json_object('expired_count', :expired)
