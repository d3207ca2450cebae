-- returns value
select case when refused_staff(:p_org) is not null then refused_staff(:p_org) when :p_url is not null and :p_url not in (select url from organization_images where organization_id = :p_org) then 'invalid_url' end refused;
update organizations set certificate_template_url = :p_url where :refused is null and id = :p_org;
select json_object('ok', bool(:refused is null), 'code', :refused)
