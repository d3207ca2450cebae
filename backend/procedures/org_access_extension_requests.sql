-- returns rows
select refuse('not_authorized') where not coalesce(is_staff(:p_org), false);
select r.id, r.status, r.product_type, s.name product_name, p.full_name student_name, p.email student_email, duration_text(r.access_value, r.access_unit) label,
    r.ends_at_before, r.ends_at_after, r.created_at, r.decision_note
from access_extension_requests r join products s on (s.kind, s.id) = (r.product_type, r.product_id) join profiles p on p.id = r.user_id
where s.organization_id = :p_org and r.price = 0 and (r.status = 'pending' or not coalesce(:p_only_pending, false)) order by r.created_at desc
