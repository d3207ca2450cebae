insert into organizations (id, public_id, name, slug, description, website, website_url, email, phone, address, plan_code, plan,
        accepts_in_person_payment, logo_url, logo_light_url, logo_dark_url, store_terms_accepted_at, store_terms_version, created_at)
values
    ('b0000000-0000-4000-8000-000000000001', 'ORG-1001', 'Instituto Lapacho', 'instituto-lapacho',
        'Formación práctica en arquitectura, gestión y tecnología, con docentes en actividad.',
        'https://institutolapacho.example', 'https://institutolapacho.example', 'hola@institutolapacho.example', '+54 11 5550 0100',
        'Av. de los Incas 3140, Buenos Aires', 'MW3', 'premium', true,
        demo_url('lapacho.png'), demo_url('lapacho.png'), demo_url('lapacho-dark.png'), now('-600 days'), '2.0', now('-655 days')),
    ('b0000000-0000-4000-8000-000000000002', 'ORG-1002', 'Centro Aconcagua', 'centro-aconcagua',
        'Talleres de oficios digitales en Mendoza.', 'https://centroaconcagua.example', 'https://centroaconcagua.example',
        'info@centroaconcagua.example', '+54 261 555 0180', 'San Martín 845, Mendoza', 'MW1', 'basic', false,
        null, null, null, now('-280 days'), '2.0', now('-300 days')),
    ('b0000000-0000-4000-8000-000000000004', 'ORG-1003', 'Escuela Costanera', 'escuela-costanera',
        'Talleres de imagen y sonido frente al río.', null, null, 'hola@escuelacostanera.example', null, 'Costanera 210, Rosario', 'MW1', 'basic', false,
        null, null, null, null, null, now('-150 days')),
    ('b0000000-0000-4000-8000-000000000003', 'ORG-1000', 'Tavello', 'tavello',
        'La institución que opera la plataforma.', null, null, 'soporte@tavello.example', null, null, 'MW_OP', 'operator', false,
        null, null, null, null, null, now('-900 days'));

insert into organization_legal_data (organization_id, legal_name, tax_id, country, responsible_name, responsible_id) values
    ('b0000000-0000-4000-8000-000000000001', 'Instituto Lapacho S.R.L.', '30-71420315-7', 'Argentina', 'Gabriela Ríos', '26417902'),
    ('b0000000-0000-4000-8000-000000000002', 'Renata Vidal', '27-29418233-6', 'Argentina', 'Renata Vidal', '29418233'),
    ('b0000000-0000-4000-8000-000000000004', 'Renata Vidal', '27-29418233-6', 'Argentina', 'Renata Vidal', '29418233');

insert into organization_billing (organization_id, subscription_plan, status, interval, current_period_end) values
    ('b0000000-0000-4000-8000-000000000001', 'MW3', 'active', 'year', now('+190 days')),
    ('b0000000-0000-4000-8000-000000000002', 'MW1', 'active', 'month', now('+12 days')),
    ('b0000000-0000-4000-8000-000000000004', 'MW1', 'active', 'month', now('+8 days'));

insert into organization_members (organization_id, user_id, role, joined_at)
select 'b0000000-0000-4000-8000-00000000000' || column1, 'a0000000-0000-4000-8000-0000000000' || column2, column3, now('-' || column4 || ' days')
from (values
    (1, '04', 'org_admin', 655), (1, '03', 'coordinator', 610), (1, '02', 'instructor', 600), (1, '06', 'instructor', 465),
    (1, '01', 'student', 205), (1, '07', 'student', 148), (1, '08', 'student', 130), (1, '09', 'student', 95),
    (1, '10', 'student', 60), (1, '11', 'student', 23), (2, '12', 'org_admin', 300), (3, '05', 'org_admin', 900),
    (4, '12', 'org_admin', 150), (4, '13', 'instructor', 36));

insert into organization_membership_requests (id, organization_id, user_id, initiated_by, message, requested_at) values
    ('b3000000-0000-4000-8000-000000000002', 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000013', 'instructor',
        'Hola, doy un taller de fotografía de arquitectura y me gustaría sumarlo a su propuesta.', now('-2 days')),
    ('b3000000-0000-4000-8000-000000000001', 'b0000000-0000-4000-8000-000000000002', 'a0000000-0000-4000-8000-000000000002', 'institution',
        'Nos encantaría que dictes con nosotros el taller de modelado de este año.', now('-1 days')),
    ('b3000000-0000-4000-8000-000000000003', 'b0000000-0000-4000-8000-000000000002', 'a0000000-0000-4000-8000-000000000013', 'institution',
        'Ya das un curso con nosotros. ¿Te sumás al equipo?', now('-4 days')),
    ('b3000000-0000-4000-8000-000000000004', 'b0000000-0000-4000-8000-000000000002', 'a0000000-0000-4000-8000-000000000014', 'institution',
        'Vimos tus talleres de cerámica. Nos gustaría ofrecerlos en línea.', now('-2 days'));

insert into organization_membership_requests (organization_id, user_id, message, status, rejection_reason, requested_at, resolved_at, resolved_by)
select 'b0000000-0000-4000-8000-00000000000' || column1, 'a0000000-0000-4000-8000-000000000013', column2, column3, column4,
    now('-' || column5 || ' days'), now('-' || column6 || ' days'), column7
from (values
    (1, null, 'rejected', 'Este semestre no abrimos cursos de fotografía. Escribinos en marzo.', 43, 41, 'a0000000-0000-4000-8000-000000000004'),
    (2, 'Hola, ¿buscan docentes de fotografía?', 'cancelled', null, 42, 40, null),
    (4, 'Hola, soy fotógrafo y me encantaría dar clases en la escuela.', 'approved', null, 38, 36, 'a0000000-0000-4000-8000-000000000012'));

insert into organization_accreditations (organization_id, company, kind, code, verify_url, logo_light_url, logo_dark_url, review_status, review_note, sort_order) values
    ('b0000000-0000-4000-8000-000000000001', 'Consejo Regional de Capacitación', 'Centro de formación acreditado', 'CRC-0457',
        'https://consejo.example/centros/CRC-0457', demo_url('consejo.png'), demo_url('consejo-dark.png'), 'verified', null, 2),
    ('b0000000-0000-4000-8000-000000000001', 'Red de Calidad Educativa', 'Miembro pleno', 'RCE-112',
        'https://red-calidad.example/miembros/112', demo_url('red.png'), null, 'pending', null, 1);

insert into contacts (organization_id, email, first_name, last_name, phone, status, registered_user_id, registered_at, created_at)
select 'b0000000-0000-4000-8000-000000000001', email, first_name, last_name, phone, 'registrado', id, created_at, created_at
from profiles where default_role = 'student';

insert into contacts (id, organization_id, email, first_name, last_name, phone, status, invite_token, invited_at, invite_expires_at) values
    ('b2000000-0000-4000-8000-000000000002', 'b0000000-0000-4000-8000-000000000001', 'sofia.romero@demo.test', 'Sofía', 'Romero', '+54 9 11 5550 0177', 'invitado',
        'b1000000-0000-4000-8000-000000000001', now('-3 days'), now('+11 days')),
    ('b2000000-0000-4000-8000-000000000003', 'b0000000-0000-4000-8000-000000000001', 'ignacio.paz@demo.test', 'Ignacio', 'Paz', null, 'expirado',
        'b1000000-0000-4000-8000-000000000002', now('-40 days'), now('-26 days')),
    ('b2000000-0000-4000-8000-000000000001', 'b0000000-0000-4000-8000-000000000002', 'estudiante@demo.test', 'Lucía', 'Fernández', null, 'invitado',
        'b1000000-0000-4000-8000-000000000003', now('-1 days'), now('+13 days')),
    ('b2000000-0000-4000-8000-000000000004', 'b0000000-0000-4000-8000-000000000004', 'invitada@demo.test', 'Elena', 'Duarte', null, 'invitado',
        'b1000000-0000-4000-8000-000000000004', now('-3 days'), now('+11 days'));
