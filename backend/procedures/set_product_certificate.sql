-- returns value
select coalesce(:p_mode, 'none') mode, nullif(trim(coalesce(:p_url, '')), '') url, nullif(trim(coalesce(:p_instructions, '')), '') instructions,
    iif(:p_type = 'course', coalesce(:p_criterion, 'completion'), null) criterion;
select case
    when not certifies_product(:p_type, :p_id) then 'not_authorized'
    when lacks_second_factor() then 'mfa_required'
    when :mode = 'external' and :url is null and :instructions is null then 'external_needs_data'
    when :mode = 'external' and (:url not like 'https://_%' or instr(:url, ' ')) then 'invalid_url'
    when :mode = 'external' and length(:instructions) > 500 then 'instructions_too_long' end refused;
delete from product_certificates where :refused is null and :mode = 'none' and (product_type, product_id) = (:p_type, :p_id);
insert into product_certificates (product_type, product_id, mode, criterion, external_url, external_instructions)
    select :p_type, :p_id, :mode, :criterion, iif(:mode = 'external', :url, null), iif(:mode = 'external', :instructions, null)
    where :refused is null and :mode <> 'none'
    on conflict do update set mode = excluded.mode, criterion = excluded.criterion, external_url = excluded.external_url,
        external_instructions = excluded.external_instructions;
-- Also for those who have finished already.
insert into course_advances select distinct d.user_id, d.course_id from step_progress d join product_courses p on p.course_id = d.course_id
    where :refused is null and :mode <> 'none' and (p.kind, p.product_id) = (:p_type, :p_id) and d.status = 'completed';
select json_object('ok', bool(:refused is null), 'code', :refused, 'warnings', json((select json_group_array(warning) from (
    select 'no_required_tps' warning where :mode <> 'none' and :criterion = 'tps' and not exists (select 1 from assignments where course_id = :p_id and certificate_required)
    union all select 'no_template' where :mode = 'platform' and not exists (select 1 from products join organizations o on o.id = organization_id
        where (kind, products.id) = (:p_type, :p_id) and o.certificate_template_url is not null)))))
