-- returns row
select id contact, organization_id, email, phone, invite_token, registered_user_id from contacts where id = :body ->> 'contact_id' and is_staff(organization_id);
select refuse('contact_not_found', null, 404) where :contact is null;
select refuse('already_registered', null, 409) where :registered_user_id is not null;
select refuse('invalid_channel') where coalesce(:body ->> 'channel', '') not in ('copy_link', 'whatsapp', 'email');
select refuse('phone_required') where :body ->> 'channel' = 'whatsapp' and coalesce(trim(:phone), '') = '';
select refuse('rate_limited', null, 429) from recorded_actions where action = 'contact_invited' and subject_id = :contact
    and details ->> 'channel' = 'email' and :body ->> 'channel' = 'email' and created_at > now('-1 minutes');
update contacts set status = 'invitado', invite_token = coalesce(invite_token, new_id()), invited_at = now(), invite_expires_at = now('+14 days')
    where id = :contact returning invite_token as token;
insert into recorded_actions (action, organization_id, subject_id, details)
    values ('contact_invited', :organization_id, :contact, json_object('channel', :body ->> 'channel'));
select 'https://www.tavello.example/invite/' || :token link, (select name from organizations where id = :organization_id) institution;
select send_mail(:email, :institution || ' te invitó a Tavello', 'Creá tu cuenta con este link: ' || :link) from (select 1) where :body ->> 'channel' = 'email';
select bool(true) ok, :body ->> 'channel' channel, :link link, bool(:body ->> 'channel' = 'email') sent,
    iif(:body ->> 'channel' = 'whatsapp', 'https://messaging.example/' || replace(replace(replace(:phone, '+', ''), ' ', ''), '-', '')
        || '?text=' || percent_encoded(:institution || ' te invitó a Tavello: ' || :link), null) whatsapp_url
