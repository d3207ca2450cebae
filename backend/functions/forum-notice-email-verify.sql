-- returns row
select refuse('unauthorized', 'Iniciá sesión de nuevo.', 401) where me() is null;
select printf('%06d', abs(random() % 1000000)) as code, lower(trim(:body ->> 'email')) as email, case
    when coalesce(trim(:body ->> 'email'), '') not like '%_@_%.__%' then 'invalid_email'
    when exists (select 1 from forum_notice_codes where user_id = me() and sent_at > now('-30 seconds')) then 'rate_limited' end as reason;
insert or replace into forum_notice_codes (user_id, email, code) select me(), :email, :code where :reason is null;
select send_mail(:email, 'Tu código para los avisos del foro', 'Tu código es ' || :code || '. Vence en 10 minutos.', :code) where :reason is null;
select bool(:reason is null) ok, :reason reason
