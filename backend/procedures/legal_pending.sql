-- returns rows
-- Accepting a version in one language covers the others.
select id, document_type, version, title, content, language from (
    select *, row_number() over (partition by document_type
        order by language = coalesce(:p_language, 'es') desc, language = 'en' desc, created_at desc) choice
    from legal_documents where is_active) d
where choice = 1 and not exists (select 1 from legal_acceptances a where a.user_id = me() and a.accepted
    and (a.document_type, a.version) = (d.document_type, d.version))
order by sort_order, document_type
