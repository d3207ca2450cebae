-- returns value
select json_object('exempt', bool(coalesce(is_staff(o.id), false)), 'data_consent', bool(b.data_consent_at is not null),
    'marketing_decided', bool(b.marketing_decided_at is not null),
    'missing', json((select json_group_array(key) from json_each(coalesce(w.wanted, '{}')) where value and key <> 'selfie'
        and coalesce(b.fields ->> iif(key = 'identification', 'identification_number', key), '') = '')))
from organizations o left join organization_data_requests w on w.organization_id = o.id
    left join buyer_data b on (b.organization_id, b.user_id) = (o.id, me())
where o.id = :p_org and me() is not null
