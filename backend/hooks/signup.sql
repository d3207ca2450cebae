insert into profiles (id, email, first_name, last_name, full_name, birth_date, intended_role)
values (:user_id, :email, :data ->> 'first_name', :data ->> 'last_name', :data ->> 'full_name',
    :data ->> 'birth_date', :data ->> 'intended_role');

-- What the form had the person accept needn't be asked again at the first visit.
insert into legal_acceptances (user_id, document_id, document_type, version, text, channel, language)
    select :user_id, id, document_type, version, title, 'signup', language from (
        select *, row_number() over (partition by document_type
            order by language = :data ->> '$.legal_signup.language' desc, language = 'en' desc, created_at desc) choice
        from legal_documents where is_active)
    where choice = 1 and ((document_type = 'platform_terms' and :data ->> '$.legal_signup.terms')
        or (document_type = 'privacy_policy' and :data ->> '$.legal_signup.privacy_read'));
