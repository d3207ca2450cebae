-- returns nothing
-- The fields go into the institution's own copy of the person's data, the consents into the record of all.
select refuse('not_authenticated') where me() is null;
select refuse('consent_required') where not coalesce(:p_data_consent, false) and :p_fields <> '{}';
insert into contacts (organization_id, email, first_name, last_name, status, registered_user_id, registered_at)
    select :p_org, lower(email), first_name, last_name, 'registrado', id, now() from profiles where id = me() and :p_fields <> '{}'
        and not exists (select 1 from contacts where organization_id = :p_org and is_my_contact(registered_user_id, email));
update contacts set phone = coalesce(:p_fields ->> 'phone', phone), whatsapp_phone = coalesce(:p_fields ->> 'whatsapp', whatsapp_phone),
    identification_type = coalesce(:p_fields ->> 'identification_type', identification_type),
    identification_number = coalesce(:p_fields ->> 'identification_number', identification_number),
    address = coalesce(:p_fields ->> 'address', address), city = coalesce(:p_fields ->> 'city', city),
    province = coalesce(:p_fields ->> 'province', province), postal_code = coalesce(:p_fields ->> 'postal_code', postal_code),
    updated_at = now() where :p_fields <> '{}' and organization_id = :p_org and is_my_contact(registered_user_id, email);
insert into legal_acceptances (user_id, organization_id, document_type, version, text, accepted, device, channel)
    select me(), :p_org, 'org_data_processing', 'v1', :p_texts ->> 'data_consent', true, :p_device, 'app'
        where :p_data_consent and not has_answered(:p_org, 'org_data_processing')
    union all select me(), :p_org, 'org_marketing', 'v1', :p_texts ->> 'marketing', :p_marketing_accepted, :p_device, 'app'
        where :p_marketing_accepted is not null
