-- returns rows
-- A document that isn't in the language asked for comes in English, else in whatever there is.
select id, document_type, version, title, content, language from (
    select *, row_number() over (partition by document_type
        order by language = coalesce(:p_language, 'es') desc, language = 'en' desc, created_at desc) choice
    from legal_documents where is_active)
where choice = 1 order by sort_order, document_type
