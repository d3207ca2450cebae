-- returns row
select :body ->> 'organization_id' org, '{"AR":"ARS","BR":"BRL","CL":"CLP","CO":"COP","MX":"MXN","PE":"PEN","UY":"UYU"}' ->> (:body ->> 'country') currency;
select refuse(iif(code = 'mfa_required', code, 'forbidden'), null, 403) from (select refused_staff(:org) code) where code is not null;
select refuse('mp_country_not_supported') where :currency is null;
select provider_page('account', json_object('user', me(), 'organization', :org, 'currency', :currency)) url
