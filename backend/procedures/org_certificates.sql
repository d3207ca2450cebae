-- returns rows
select refuse('not_authorized') where not coalesce(is_staff(:p_org), false);
select c.id, c.code, c.kind, c.scope, c.title, c.student_name, c.student_email, c.issuer_name, c.template_url, c.file_id, f.original_name file_name, c.external_url,
    c.note, c.issued_at, c.issue_reason, c.revoked_at, c.revoke_reason, c.user_id, c.organization_id
from certificates c left join org_storage_files f on f.id = c.file_id
where c.organization_id = :p_org and (:p_user is null or c.user_id = :p_user) order by c.issued_at desc
