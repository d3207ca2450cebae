-- returns row
select refuse('unauthorized', 'Iniciá sesión de nuevo.', 401) where me() is null;
select send_mail((select email from auth_users where id = me()), title || ' (v' || version || ')', content)
    from legal_documents where is_active and id in (select value from json_each(:body, '$.document_ids'));
select bool(true) ok
