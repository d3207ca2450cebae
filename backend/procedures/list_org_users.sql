-- returns rows
select refuse('not_authorized') where not (is_staff(:p_org) or is_operator());
with held as (
    select e.*, p.name, r.kind is null and e.status = 'approved' and (e.ends_at is null or e.ends_at > now()) vigente
    from enrollments e join products p on (p.kind, p.id) = (e.kind, e.product_id)
        left join student_restrictions r on (r.organization_id, r.user_id) = (e.organization_id, e.user_id)
    where e.organization_id = :p_org and e.status <> 'cancelled'
), people as (
    select user_id from held
    union select registered_user_id from contacts where organization_id = :p_org and registered_user_id is not null
    union select user_id from orders where organization_id = :p_org
), roster as (
    select p.id user_id, c.id contact_id, coalesce(p.email, c.email) email, p.full_name, coalesce(p.phone, c.phone) phone,
        true registered, 'registrado' contact_status, c.first_name, c.last_name, coalesce(c.created_at, p.created_at) first_seen_at
    from people join profiles p on p.id = people.user_id
        left join contacts c on c.organization_id = :p_org and c.registered_user_id = p.id
    union all
    select null, id, email, trim(coalesce(first_name, '') || ' ' || coalesce(last_name, '')), phone, false,
        iif(status = 'invitado' and invite_expires_at < now(), 'expirado', status), first_name, last_name, created_at
    from contacts where organization_id = :p_org and registered_user_id is null
)
select r.user_id, r.contact_id, r.email, r.full_name, r.phone, bool(r.registered) is_registered, r.contact_status,
    case when sum(h.vigente) > 0 then 'active' when count(h.id) > 0 then 'inactive' end status,
    coalesce(sum(h.vigente), 0) active_count, count(h.id) - coalesce(sum(h.vigente), 0) expired_count, count(h.id) total_enrollments,
    r.first_seen_at, min(iif(h.vigente, h.ends_at, null)) next_expiry_at,
    r.first_name contact_first_name, r.last_name contact_last_name, bool(not r.registered and is_staff(:p_org)) can_manage,
    json_group_array(json_object('id', h.product_id, 'kind', h.kind, 'name', h.name, 'vigente', bool(h.vigente)))
        filter (where h.id is not null) products
from roster r left join held h on h.user_id = r.user_id
    left join student_restrictions x on (x.organization_id, x.user_id) = (:p_org, r.user_id)
where x.kind is not 'removed' group by r.user_id, r.contact_id order by r.full_name collate nocase
