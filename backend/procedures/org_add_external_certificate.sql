-- returns value
select nullif(trim(coalesce(:p_url, '')), '') url;
select case
    when refused_staff(:p_org) is not null then refused_staff(:p_org)
    when not knows_student(:p_org, :p_user) then 'not_linked'
    when trim(coalesce(:p_title, '')) = '' then 'invalid_title'
    when (:p_file_id is null) = (:url is null) then 'file_or_url'
    when :url not like 'https://_%' or instr(:url, ' ') then 'invalid_url'
    when :p_file_id is not null and not exists (select 1 from org_storage_files
        where id = :p_file_id and file_type = 'certificate' and organization_id = :p_org and assignment_key = :p_user and status = 'ready') then 'invalid_file' end refused;
insert into certificates (code, kind, scope, organization_id, user_id, title, student_name, student_email, issuer_name, file_id, external_url, note)
    select certificate_code(), iif(:url is null, 'uploaded', 'external_link'), 'other', :p_org, id, trim(:p_title), full_name, email, nullif(trim(:p_issuer), ''),
        :p_file_id, :url, nullif(trim(:p_note), '') from profiles where :refused is null and id = :p_user;
select json_object('ok', bool(:refused is null), 'code', :refused)
