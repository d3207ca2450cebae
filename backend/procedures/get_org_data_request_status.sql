-- returns value
select json_object('exempt', bool(coalesce(is_staff(o.id), false)), 'data_consent', bool(has_answered(o.id, 'org_data_processing')),
    'marketing_decided', bool(has_answered(o.id, 'org_marketing')),
    'missing', json((select json_group_array(key) from json_each(json_patch('{"phone":true}', coalesce(w.wanted, '{}')))
        where value and key <> 'selfie' and coalesce(json_object('phone', coalesce(c.phone, p.phone), 'whatsapp', c.whatsapp_phone, 'address', c.address,
            'identification', c.identification_number, 'city', c.city, 'province', c.province, 'postal_code', c.postal_code) ->> key, '') = '')))
from organizations o join profiles p on p.id = me() left join organization_data_requests w on w.organization_id = o.id
    left join contacts c on c.organization_id = o.id and is_my_contact(c.registered_user_id, c.email)
where o.id = :p_org
