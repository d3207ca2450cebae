-- returns value
select case
    when refused_staff(:p_org) is not null then refused_staff(:p_org)
    when coalesce(:p_scope, '') not in ('course', 'program', 'bundle', 'career') then 'invalid_scope'
    when not exists (select 1 from enrollments where (organization_id, user_id, kind, product_id) = (:p_org, :p_user, :p_scope, :p_target)
        and status in ('approved', 'suspended', 'expired')) then 'not_enrolled' end refused;
insert into certificates (code, kind, scope, product_id, organization_id, user_id, title, student_name, student_email, issuer_name, template_url, note, issue_reason)
    select certificate_code(), 'issued', s.kind, s.id, o.id, p.id, s.name, p.full_name, p.email, o.name, o.certificate_template_url, nullif(trim(:p_note), ''), 'manual'
    from products s, organizations o, profiles p where :refused is null and (s.kind, s.id) = (:p_scope, :p_target) and o.id = :p_org and p.id = :p_user;
select json_object('ok', bool(:refused is null), 'code', :refused)
