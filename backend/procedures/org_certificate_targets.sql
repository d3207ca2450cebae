-- returns rows
select refuse('not_authorized') where not coalesce(is_staff(:p_org), false);
select distinct e.kind scope, s.id, s.name, certificate_earned(:p_user, s.kind, s.id) as "requirements_met:boolean",
    exists (select 1 from certificates where (user_id, scope, product_id) = (:p_user, s.kind, s.id) and revoked_at is null) as "has_certificate:boolean"
from enrollments e join products s on (s.kind, s.id) = (e.kind, e.product_id)
where e.organization_id = :p_org and e.user_id = :p_user and e.status in ('approved', 'suspended', 'expired') order by s.name
