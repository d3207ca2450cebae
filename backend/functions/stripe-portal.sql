-- returns row
select :body ->> 'organization_id' org;
select refuse('forbidden', null, 403) where :org not in (select organization_id from my_administered_organizations) or not is_staff(:org) or lacks_second_factor();
select refuse('no_customer', null, 409) where not exists (select 1 from organization_billing where organization_id = :org and status is not null);
select provider_page('billing', json_object('user', me(), 'organization', :org)) url
