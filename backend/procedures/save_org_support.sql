-- returns value
select trim(coalesce(:p_data ->> 'email', '')) email, trim(coalesce(:p_data ->> 'whatsapp', '')) whatsapp,
    trim(coalesce(:p_data ->> 'address', '')) address, trim(coalesce(:p_data ->> 'hours', '')) hours;
select replace(replace(replace(replace(replace(:whatsapp, ' ', ''), '-', ''), '+', ''), '(', ''), ')', '') digits;
select case
    when refused_staff(:p_org) is not null then refused_staff(:p_org)
    when :email <> '' and not is_email(:email) then 'invalid_email'
    when :digits <> '' and (length(:digits) not between 8 and 15 or :digits glob '*[^0-9]*') then 'invalid_whatsapp'
    when length(:address) > 200 or length(:hours) > 120 then 'too_long' end refused;
insert into organization_support (organization_id, email, whatsapp, address, hours) select :p_org, :email, :whatsapp, :address, :hours where :refused is null
    on conflict do update set email = excluded.email, whatsapp = excluded.whatsapp, address = excluded.address, hours = excluded.hours;
select json_object('ok', bool(:refused is null), 'code', :refused)
