-- returns value
select refuse(code) from (select refused_contact(:p_org, null, :p_email, :p_first, :p_last) code) where code is not null;
insert into contacts (organization_id, email, first_name, last_name, phone)
    values (:p_org, lower(trim(:p_email)), trim(:p_first), trim(:p_last), nullif(trim(coalesce(:p_phone, '')), '')) returning id
