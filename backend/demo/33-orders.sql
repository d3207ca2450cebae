-- How the students' purchases were paid, and others that never came to be.
insert into orders (id, user_id, organization_id, course_id, program_id, bundle_id, amount, currency, status, payment_method, payment_reference, payment_destination_id,
    gateway_status, confirmed_at, created_at)
select purchase_id, id, 'b0000000-0000-4000-8000-000000000001', iif(kind = 'course', product_id, null), iif(kind = 'program', product_id, null), iif(kind = 'bundle', product_id, null),
    case when method = 'courtesy' then 0 when product_id like 'c%26' then 31500 else price end, currency, iif(status = 'cancelled', 'refunded', 'paid'), method,
    case method when 'bank_transfer' then 'TR-' || (60000 + k * 13 + turn) when 'mercadopago' then 'MP-' || (710000 + k * 29 + turn) end,
    iif(method = 'bank_transfer', iif(currency = 'ARS', 'd6000000-0000-4000-8000-000000000001', 'd6000000-0000-4000-8000-000000000002'), null),
    iif(method = 'mercadopago', 'approved', null), paid_at, iif(method = 'bank_transfer', timestamp(paid_at, '-1 days'), paid_at)
from (select *, case when k % 31 = 0 then 'courtesy' when k % 11 = 0 then 'manual' when k % 7 = 0 then 'in_person' when k % 3 = 0 then 'mercadopago' else 'bank_transfer' end method from bought);

insert into orders (user_id, organization_id, course_id, amount, currency, status, payment_method, payment_reference, payment_destination_id, gateway_status, gateway_issue, expires_at, created_at)
select s.id, c.organization_id, c.id, c.price, c.currency, state, method, iif(state = 'payment_reported', 'TR-' || (61900 + s.k * 7), null),
    iif(method = 'bank_transfer', iif(c.currency = 'ARS', 'd6000000-0000-4000-8000-000000000001', 'd6000000-0000-4000-8000-000000000002'), null),
    iif(method = 'mercadopago', 'rejected', null), iif(method = 'mercadopago', 'cc_rejected_insufficient_amount', null),
    now((7 - ago) || ' days'), now('-' || ago || ' days', '-' || (s.k % 11) || ' hours')
from (select *, case when k > 248 then 'payment_reported' when k > 236 then 'pending' when k % 2 then 'expired' else 'cancelled' end state,
        case when k > 248 or k % 3 then 'bank_transfer' when k > 236 then 'in_person' else 'mercadopago' end method,
        iif(k > 236, k % 5, 9 + k % 17 * 19) ago from students where k > 236 or k % 19 = 3) s
    join courses c on c.id = iif(s.k % 3, 'c0000000-0000-4000-8000-000000000030', 'c0000000-0000-4000-8000-000000000031')
where (s.id, c.id) not in (select id, product_id from bought);

insert into withdrawal_requests (code, order_id, organization_id, user_id, user_email, channel, reason, status, access_revoked, resolution_note, requested_at, resolved_at)
select printf('ARR-%04d', 100 + rowid), purchase_id, 'b0000000-0000-4000-8000-000000000001', id, email, iif(k % 2, 'app', 'web'), reason, answer, answer = 'accepted', note,
    now('-' || asked || ' days'), iif(answer = 'received', null, now('-' || (asked - 1) || ' days'))
from (
    select rowid, *, 'accepted' answer, json_array('Me equivoqué de curso.', 'Cambié de trabajo y no voy a tener tiempo.', 'Esperaba clases en vivo.') ->> (k % 3) reason,
        'Te devolvimos el pago por el mismo medio.' note, started / 2 + 1 asked from bought where status = 'cancelled'
    union all
    select rowid, *, 'rejected', 'Ya vi todo el curso y no lo necesito más.', 'El pedido llegó después de los diez días y con el curso completo.', started - 14
        from bought where status = 'approved' and started between 30 and 60 and k % 9 = 0
    union all
    select rowid, *, 'received', 'Pensé que incluía el certificado de otra institución.', null, 1 from bought where status = 'approved' and started between 3 and 9 and k % 8 = 1);

-- More time with a course: bought, asked for, refused.
insert into orders (user_id, organization_id, course_id, extension_id, amount, currency, status, payment_method, payment_reference, payment_destination_id, confirmed_at, expires_at, created_at)
select b.id, 'b0000000-0000-4000-8000-000000000001', product_id, x.id, x.price, b.currency, iif(n > 3, 'paid', 'payment_reported'), 'bank_transfer', 'TR-' || (58000 + k),
    iif(b.currency = 'ARS', 'd6000000-0000-4000-8000-000000000001', 'd6000000-0000-4000-8000-000000000002'),
    iif(n > 3, now('-' || n || ' days'), null), now((6 - n) || ' days'), now('-' || (n + 1) || ' days')
from (select *, row_number() over (order by k) n from bought where kind = 'course' and lasts - started between -60 and 25 and k % 2 limit 14) b
    join pricing_plan_extensions x on x.id = iif(b.currency = 'ARS', 'd2000000-0000-4000-8000-000000000006', 'd2000000-0000-4000-8000-000000000002')
where b.pricing_plan_id = x.plan_id;
insert into access_extension_requests (user_id, product_type, product_id, extension_id, access_value, access_unit, price, status, ends_at_before, decision_note, created_at, decided_at)
select b.id, kind, product_id, x.id, x.access_value, x.access_unit, x.price, iif(n > 4, 'rejected', 'pending'), ends_at,
    iif(n > 4, 'Ya tuviste dos semanas más. Podés comprar una extensión.', null), now('-' || n || ' days'), iif(n > 4, now('-' || (n - 1) || ' days'), null)
from (select *, row_number() over (order by k desc) n from bought where kind = 'course' and status = 'approved' and lasts - started between 1 and 29 and k % 2 = 0
    and pricing_plan_id like '%06' limit 6) b
    join pricing_plan_extensions x on x.id = iif(b.currency = 'ARS', 'd2000000-0000-4000-8000-000000000005', 'd2000000-0000-4000-8000-000000000001');

insert into legal_acceptances (organization_id, user_id, document_type, version, accepted, accepted_at, channel)
select 'b0000000-0000-4000-8000-000000000001', id, column1, 'v1', column1 = 'org_data_processing' or k % 3 > 0, since, 'app'
from students, (values ('org_data_processing'), ('org_marketing')) where k <= 248 and k % 8;

drop table named;
drop table students;
drop table bought;
