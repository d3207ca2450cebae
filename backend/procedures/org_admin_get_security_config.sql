-- returns value
select refuse('PT403', 'not_authorized', 403) where my_only_organization() is null;
select json_object('data_request', json_patch('{"identification":false,"selfie":false,"address":false,"city":false,"province":false,"postal_code":false,"whatsapp":false}',
    coalesce((select wanted from organization_data_requests where organization_id = my_only_organization()), '{}')))
