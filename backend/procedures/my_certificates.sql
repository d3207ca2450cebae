-- returns rows
select id, code, kind, scope, title, student_name, student_email, issuer_name, file_id, external_url, note, issued_at, revoked_at, revoke_reason,
    coalesce(template_url, (select certificate_template_url from organizations where id = organization_id)) template_url
from certificates where user_id = me() order by issued_at desc
