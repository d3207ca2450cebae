-- returns rows
select id, code, kind, scope, title, student_name, student_email, issuer_name, file_id, external_url, note, issued_at, revoked_at, revoke_reason, template_url
from certificates where user_id = me() order by issued_at desc
