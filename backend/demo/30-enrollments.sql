create temp table taken (kind, product, student, started, days, status);
insert into taken values
    ('course', 'c0000000-0000-4000-8000-000000000001', '01', 48, 365, 'approved'),
    ('course', 'c0000000-0000-4000-8000-000000000003', '01', 171, 180, 'approved'),
    ('course', 'c0000000-0000-4000-8000-000000000007', '01', 12, 365, 'approved'),
    ('course', 'c0000000-0000-4000-8000-000000000001', '07', 96, 365, 'approved'),
    ('course', 'c0000000-0000-4000-8000-000000000001', '08', 120, 365, 'approved'),
    ('course', 'c0000000-0000-4000-8000-000000000003', '08', 61, 180, 'approved'),
    ('course', 'c0000000-0000-4000-8000-000000000002', '09', 88, 180, 'approved'),
    ('course', 'c0000000-0000-4000-8000-000000000004', '09', 190, 180, 'expired'),
    ('course', 'c0000000-0000-4000-8000-000000000007', '10', 30, 365, 'approved'),
    ('course', 'c0000000-0000-4000-8000-000000000006', '10', 58, 90, 'approved'),
    ('course', 'c0000000-0000-4000-8000-000000000002', '10', 40, 180, 'suspended'),
    ('course', 'c0000000-0000-4000-8000-000000000006', '11', 21, 90, 'approved'),
    ('program', 'd3000000-0000-4000-8000-000000000002', '01', 34, 365, 'approved'),
    ('program', 'd3000000-0000-4000-8000-000000000001', '07', 145, 365, 'approved'),
    ('career', 'd4000000-0000-4000-8000-000000000001', '01', 34, 365, 'approved'),
    ('career', 'd4000000-0000-4000-8000-000000000001', '08', 120, 365, 'approved'),
    ('bundle', 'd5000000-0000-4000-8000-000000000001', '01', 70, 365, 'approved'),
    ('bundle', 'd5000000-0000-4000-8000-000000000001', '09', 66, 365, 'approved');

create temp table enrolled as
    select new_id() id, t.kind, t.product, 'a0000000-0000-4000-8000-0000000000' || t.student user_id, p.organization_id, p.pricing_plan_id, t.status,
        now('-' || started || ' days') starts_at, now((days - started) || ' days') ends_at
    from taken t join products p on (p.kind, p.id) = (t.kind, t.product);

insert into course_enrollments (id, user_id, course_id, organization_id, pricing_plan_id, status, enrolled_at, starts_at, ends_at, approved_at)
    select id, user_id, product, organization_id, pricing_plan_id, status, starts_at, starts_at, ends_at, starts_at from enrolled where kind = 'course';
insert into program_enrollments (id, user_id, program_id, organization_id, pricing_plan_id, status, enrolled_at, starts_at, ends_at, approved_at)
    select id, user_id, product, organization_id, pricing_plan_id, status, starts_at, starts_at, ends_at, starts_at from enrolled where kind = 'program';
insert into career_enrollments (id, user_id, career_id, organization_id, pricing_plan_id, status, enrolled_at, starts_at, ends_at, approved_at)
    select id, user_id, product, organization_id, pricing_plan_id, status, starts_at, starts_at, ends_at, starts_at from enrolled where kind = 'career';
insert into bundle_enrollments (id, user_id, bundle_id, organization_id, pricing_plan_id, status, enrolled_at, starts_at, ends_at, approved_at)
    select id, user_id, product, organization_id, pricing_plan_id, status, starts_at, starts_at, ends_at, starts_at from enrolled where kind = 'bundle';

insert into payment_destinations (id, organization_id, type, country_code, currency, account_holder, holder_tax_id, details, notes, is_primary, sort_order) values
    ('d6000000-0000-4000-8000-000000000001', 'b0000000-0000-4000-8000-000000000001', 'bank_local', 'AR', 'ARS', 'Instituto Lapacho S.R.L.', '30-71420315-7',
        '{"bank_name":"Banco del Litoral","account_type":"Cuenta Corriente","account_number":"9990017940000314055208","alias":"LAPACHO.CURSOS"}',
        'Poné tu nombre en el concepto de la transferencia.', true, 1),
    ('d6000000-0000-4000-8000-000000000002', 'b0000000-0000-4000-8000-000000000001', 'bank_intl', 'INTL', 'USD', 'Instituto Lapacho S.R.L.', null,
        '{"bank_name":"Banco Atlántico","iban":"ES1199990418450200051332","bic":"ATLAESXX"}', null, false, 2),
    ('d6000000-0000-4000-8000-000000000003', 'b0000000-0000-4000-8000-000000000002', 'bank_local', 'AR', 'ARS', 'Centro Aconcagua', '30-72054413-6',
        '{"bank_name":"Banco de los Andes","account_type":"Caja de Ahorro","account_number":"9990021670000288133013","alias":"ACONCAGUA.CURSOS"}', null, true, 1);

insert into payment_gateways (organization_id, type, display_name, external_account_id, currency, connected_at) values
    ('b0000000-0000-4000-8000-000000000001', 'mercadopago', 'Instituto Lapacho', 'demo-1001', 'USD', now('-200 days'));

-- What was bought became an enrolment; the rest is still on its way or went another one.
insert into orders (user_id, organization_id, course_id, program_id, bundle_id, amount, currency, status, payment_method, payment_reference, confirmed_at, created_at)
    select e.user_id, e.organization_id, iif(e.kind = 'course', e.product, null), iif(e.kind = 'program', e.product, null),
        iif(e.kind = 'bundle', e.product, null), p.price, p.currency, 'paid', iif(e.user_id like '%8', 'in_person', 'bank_transfer'),
        'TR-' || (40210 + e.rowid * 37), e.starts_at, timestamp(e.starts_at, '-1 days')
    from enrolled e join pricing_plans p on p.id = e.pricing_plan_id where e.kind <> 'career' and p.price > 0;

insert into orders (id, user_id, organization_id, course_id, program_id, bundle_id, amount, status, payment_method, payment_reference, expires_at, created_at)
select 'd7000000-0000-4000-8000-00000000000' || column1, 'a0000000-0000-4000-8000-0000000000' || column2, 'b0000000-0000-4000-8000-000000000001',
    iif(column3 like 'c%', column3, null), iif(column3 like 'd3%', column3, null), iif(column3 like 'd5%', column3, null), column4, column5,
    column6, column7, now(column8), now(column9)
from (values
    (1, '01', 'c0000000-0000-4000-8000-000000000031', 48, 'pending', 'bank_transfer', null, '+5 days', '-2 days'),
    (2, '11', 'c0000000-0000-4000-8000-000000000001', 95, 'payment_reported', 'bank_transfer', 'TR-55180', '+6 days', '-1 days'),
    (3, '10', 'd3000000-0000-4000-8000-000000000002', 180, 'pending', 'in_person', null, '+4 days', '-3 days'),
    (4, '09', 'c0000000-0000-4000-8000-000000000007', 95, 'payment_reported', 'bank_transfer', 'TR-55093', '+3 days', '-4 days'),
    (5, '01', 'c0000000-0000-4000-8000-000000000002', 48, 'cancelled', 'bank_transfer', null, '-50 days', '-57 days'),
    (6, '07', 'd5000000-0000-4000-8000-000000000001', 95, 'expired', 'bank_transfer', null, '-12 days', '-19 days'),
    (7, '11', 'c0000000-0000-4000-8000-000000000003', 48, 'refunded', 'mercadopago', 'MP-99012', '-8 days', '-15 days'));

insert into withdrawal_requests (code, order_id, organization_id, user_id, user_email, reason, status, access_revoked, resolution_note, requested_at, resolved_at)
select 'ARR-000' || column1, 'd7000000-0000-4000-8000-000000000007', 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000011',
    'federico.luna@demo.test', 'Lo compré dos veces sin querer.', 'accepted', true, 'Te devolvimos el pago por el mismo medio.', now('-14 days'), now('-13 days')
from (values (1));
insert into withdrawal_requests (code, order_id, organization_id, user_id, user_email, reason, requested_at)
select 'ARR-0002', o.id, o.organization_id, o.user_id, p.email, 'Pensé que el curso incluía el programa de modelado.', now('-1 days')
from orders o join profiles p on p.id = o.user_id where o.status = 'paid' and o.user_id like '%10' order by o.created_at desc limit 1;

drop table taken;
drop table enrolled;
