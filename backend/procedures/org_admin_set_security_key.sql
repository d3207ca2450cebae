-- returns nothing
select refuse('PT403', 'not_authorized', 403) where my_only_organization() is null or lacks_second_factor();
select refuse('PT400', 'Key not allowed', 400) where :p_key is not 'data_request';
insert into organization_data_requests (organization_id, wanted) values (my_only_organization(), :p_value)
    on conflict do update set wanted = excluded.wanted;
insert into recorded_actions (action, organization_id, details) values ('data_request_changed', my_only_organization(), :p_value)
