-- returns nothing
-- p_device and p_texts go into the record of consents.
select refuse('not_authenticated') where me() is null;
select refuse('consent_required') where not coalesce(:p_data_consent, false) and :p_fields <> '{}';
insert into buyer_data (organization_id, user_id, fields, data_consent_at, marketing_accepted, marketing_decided_at)
    values (:p_org, me(), :p_fields, iif(:p_data_consent, now(), null), :p_marketing_accepted, iif(:p_marketing_accepted is null, null, now()))
    on conflict do update set fields = json_patch(fields, excluded.fields), data_consent_at = coalesce(data_consent_at, excluded.data_consent_at),
        marketing_accepted = coalesce(excluded.marketing_accepted, marketing_accepted),
        marketing_decided_at = coalesce(excluded.marketing_decided_at, marketing_decided_at);
insert into legal_acceptances (user_id, organization_id, document_type, version, text, accepted, device, channel)
    select me(), :p_org, 'buyer_' || key, 'v1', value, iif(key = 'marketing', :p_marketing_accepted, true), :p_device, 'app'
    from json_each(coalesce(:p_texts, '{}'))
