insert into programs (id, organization_id, created_by, name, description, duration_value, duration_unit, instructor_ids, presentation,
    pricing_plan_id, is_published, store_visible, created_at) values
    ('d3000000-0000-4000-8000-000000000003', 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000003',
        'Conducción de equipos', 'Para quienes pasan de hacer a coordinar: proyectos, conversaciones difíciles y acuerdos que se cumplen.', 4, 'months',
        '["a0000000-0000-4000-8000-000000000006"]',
        '{"category":"Negocios y Finanzas","tagline":"Del oficio a la coordinación","level":"inicial","duration_hours":12,"learnings":["Planificar con otros","Pedir y acordar","Dar devoluciones"],"requirements":[]}',
        'd1000000-0000-4000-8000-000000000004', true, true, now('-3 days'));
insert into program_courses (program_id, course_id, sort_order) values
    ('d3000000-0000-4000-8000-000000000003', 'c0000000-0000-4000-8000-000000000003', 0),
    ('d3000000-0000-4000-8000-000000000003', 'c0000000-0000-4000-8000-000000000006', 1);

-- One course that can be reserved, and a program that is only announced.
insert into product_releases (product_type, product_id, access_from, presale_enabled, presale_price, show_price) values
    ('course', 'c0000000-0000-4000-8000-000000000005', timestamp(date(now('+24 days')), '+3 hours'), true, 36, true),
    ('program', 'd3000000-0000-4000-8000-000000000003', timestamp(date(now('+45 days')), '+3 hours'), false, null, false);

insert into organization_data_requests (organization_id, wanted) values
    ('b0000000-0000-4000-8000-000000000001', '{"identification":true,"selfie":false,"address":false,"city":true,"province":false,"postal_code":false,"whatsapp":false}');

update contacts set identification_type = 'DNI', identification_number = '30111222', city = 'Buenos Aires'
    where identification_number is null and (organization_id, registered_user_id) in (select organization_id, user_id from orders where status = 'paid');
insert into legal_acceptances (organization_id, user_id, document_type, version, accepted, accepted_at, channel)
    select organization_id, user_id, column1, 'v1', column1 = 'org_data_processing', min(created_at), 'app'
    from orders, (values ('org_data_processing'), ('org_marketing'))
    where status = 'paid' and user_id not in (select user_id from legal_acceptances where organization_id is not null) group by 1, 2, 3;
