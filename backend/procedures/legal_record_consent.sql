-- returns nothing
select refuse('not_authenticated') where me() is null;
insert into legal_acceptances (user_id, organization_id, document_type, version, text, accepted, device, channel, language, context)
    values (me(), :p_org, :p_type, coalesce(:p_version, 'v1'), :p_text, coalesce(:p_accepted, true), :p_device,
        'app', :p_language, :p_context);
