-- returns nothing
select refuse('not_authenticated') where me() is null;
select refuse('document_not_found') where exists (select 1 from json_each(:p_document_ids)
    where value not in (select id from legal_documents where is_active));
insert into legal_acceptances (user_id, document_id, document_type, version, text, device, channel, language, context)
    select me(), id, document_type, version, title, :p_device, :p_channel, language, :p_context
    from legal_documents where id in (select value from json_each(:p_document_ids));
