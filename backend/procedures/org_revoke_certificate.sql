-- returns value
select case
    when me() is null then 'not_authenticated'
    when c.id is null then 'not_found'
    when refused_staff(c.organization_id) is not null then refused_staff(c.organization_id)
    when c.revoked_at is not null then 'already_revoked'
    when length(trim(coalesce(:p_reason, ''))) < 10 then 'reason_too_short' end refused
    from (select 1) left join certificates c on c.id = :p_id;
update certificates set revoked_at = now(), revoke_reason = trim(:p_reason) where :refused is null and id = :p_id;
insert into recorded_actions (action, organization_id, subject_id, reason)
    select 'certificate_revoked', organization_id, id, revoke_reason from certificates where :refused is null and id = :p_id;
select json_object('ok', bool(:refused is null), 'code', :refused)
