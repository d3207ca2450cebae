-- The platform's other institutions: one in every state that it can be in.
create temp table others as
select column1 n, printf('b0000000-0000-4000-8000-%012d', column1) id, printf('a0000000-0000-4000-8000-%012d', column1 + 25) admin_id, column2 name, column3 slug, column4 description,
    column5 city, column6 phone, column7 plan, column8 days, column9 first_name, column10 last_name, column11 tax_id, column12 status, column13 interval, column14 paid_until
from (values
    (5, 'Academia del Puerto', 'academia-del-puerto', 'Idiomas y turismo para quienes trabajan con visitantes.', 'Mar del Plata', '+54 223 555 0140', 'MW2', 9,
        'Marcela', 'Ibáñez', '27-25333446-6', 'trialing', 'month', '+5 days'),
    (6, 'Instituto Quebracho', 'instituto-quebracho', 'Oficios de la madera y del diseño, con taller propio.', 'Salta', '+54 387 555 0121', 'MW2', 410,
        'Ramón', 'Cardozo', '30-70812345-1', 'active', 'year', '+74 days'),
    (7, 'Centro Patagonia Digital', 'centro-patagonia-digital', 'Programación y redes para el sur.', 'Neuquén', '+54 299 555 0166', 'MW1', 260,
        'Noelia', 'Antilef', '27-31222333-9', 'past_due', 'month', '-3 days'),
    (8, 'Escuela Lápiz y Papel', 'escuela-lapiz-y-papel', 'Ilustración y narración gráfica.', 'La Plata', '+54 221 555 0118', 'MW1', 330,
        'Gustavo', 'Lemos', '20-22111000-6', 'past_due', 'month', '-19 days'),
    (9, 'Formación del Litoral', 'formacion-del-litoral', 'Capacitación para cooperativas.', 'Santa Fe', '+54 342 555 0173', 'MW2', 620,
        'Liliana', 'Bertoni', '30-69555111-4', 'unpaid', 'month', '-104 days'),
    (10, 'Instituto Cruz del Sur', 'instituto-cruz-del-sur', 'Cursos de navegación a distancia.', 'Ushuaia', null, 'MW1', 540,
        'Omar', 'Videla', '20-18444555-8', 'canceled', 'month', '-160 days'),
    (11, 'Fundación Aprender Juntos', 'aprender-juntos', 'Apoyo escolar y talleres para familias.', 'Tucumán', '+54 381 555 0109', null, 2,
        'Cecilia', 'Navas', null, null, null, null),
    (12, 'Universidad Popular del Norte', 'universidad-popular-del-norte', 'Extensión universitaria en once ciudades.', 'Resistencia', '+54 362 555 0150', 'MW4', 480,
        'Alberto', 'Fleitas', '30-54666777-0', 'contract', 'year', '+120 days'),
    (13, 'Taller Ceibo', 'taller-ceibo', 'Cerámica y vidrio para principiantes.', 'Paraná', '+54 343 555 0127', 'MW1', 190,
        'Julieta', 'Sosa', '27-33888222-1', 'active', 'month', '+11 days'));

insert into profiles (id, email, first_name, last_name, full_name, phone, default_role, intended_role, onboarding_completed, created_at)
    select create_account(admin_id, slug || '@demo.test', 'Aprender2027'), slug || '@demo.test', first_name, last_name, first_name || ' ' || last_name, phone,
        'org_admin', 'org_admin', true, now('-' || days || ' days') from others;
insert into organizations (id, public_id, name, slug, description, website, website_url, email, phone, address, plan_code, plan, is_active, store_terms_accepted_at, store_terms_version,
        created_at)
    select id, 'ORG-' || (999 + n), name, slug, description, 'https://' || slug || '.example', 'https://' || slug || '.example', 'hola@' || slug || '.example', phone, city, plan,
        json_object('MW1', 'basic', 'MW2', 'standard', 'MW4', 'enterprise') ->> plan, n not in (10, 13), iif(n in (6, 7, 8), now('-' || (days - 20) || ' days'), null), iif(n in (6, 7, 8), '2.0', null),
        now('-' || days || ' days') from others;
insert into organization_members (organization_id, user_id, role, is_active, joined_at)
    select id, admin_id, 'org_admin', true, now('-' || days || ' days') from others;
insert into organization_legal_data (organization_id, legal_name, tax_id, country, responsible_name)
    select id, name, tax_id, 'Argentina', first_name || ' ' || last_name from others where tax_id is not null;
insert into organization_billing (organization_id, subscription_plan, status, interval, current_period_end, managed_by_contract, paid_through)
    select id, iif(status = 'contract', null, plan), iif(status = 'contract', null, status), interval, iif(status = 'contract', null, now(paid_until)), status = 'contract',
        iif(status = 'contract', date(now(paid_until)), null) from others where status is not null;
insert into recorded_actions (action, organization_id, subject_id, reason, actor_id, created_at) values
    ('institution_close', 'b0000000-0000-4000-8000-000000000010', 'b0000000-0000-4000-8000-000000000010', 'Dejaron de dictar cursos y pidieron el cierre por escrito.',
        'a0000000-0000-4000-8000-000000000005', now('-150 days')),
    ('institution_suspend', 'b0000000-0000-4000-8000-000000000013', 'b0000000-0000-4000-8000-000000000013', 'Varios alumnos pagaron cursos que nunca abrieron. Lo estamos revisando.',
        'a0000000-0000-4000-8000-000000000005', now('-3 days'));

insert into instructor_profiles (user_id, handle, bio, experience, expertise_categories, expertise_subareas, window_title, window_title_status, window_title_review_note, degree_title,
        instructor_title, registered_at) values
    ('a0000000-0000-4000-8000-000000000031', 'ramon.cardozo', 'Carpintero y docente de taller.', 'Treinta años de taller y doce de enseñarlo a grupos chicos, con madera de la zona.',
        '["Arte y Diseño"]', '["Carpintería"]', 'Maestro carpintero', 'rejected', 'El título no coincide con el certificado que nos mandaste.', 'Técnico en carpintería', null, now('-400 days')),
    ('a0000000-0000-4000-8000-000000000032', 'noelia.antilef', 'Programadora y tallerista.', 'Armé redes en escuelas rurales de Neuquén y hoy enseño a mantenerlas.',
        '["Tecnología"]', '["Redes"]', 'Ingeniera en sistemas', 'pending', null, 'Ingeniera en sistemas', 'Instructora de redes', now('-250 days'));

insert into organization_accreditations (organization_id, company, kind, code, verify_url, logo_light_url, review_status, review_note, sort_order) values
    ('b0000000-0000-4000-8000-000000000006', 'Consejo Regional de Capacitación', 'Centro de formación acreditado', 'CRC-0812', 'https://consejo.example/centros/CRC-0812',
        demo_url('consejo.png'), 'pending', null, 1),
    ('b0000000-0000-4000-8000-000000000007', 'Red de Calidad Educativa', 'Miembro adherente', 'RCE-140', 'https://red-calidad.example/miembros/140', demo_url('red.png'), 'rejected',
        'El número figura a nombre de otra institución.', 1);

insert into pricing_plans (id, organization_id, created_by, name, description, modality, price, currency, access_value, access_unit, sort_order) values
    ('d1000000-0000-4000-8000-000000000009', 'b0000000-0000-4000-8000-000000000006', 'a0000000-0000-4000-8000-000000000031', 'Taller a distancia', 'Cuatro meses, con consultas.',
        'elearning', 39000, 'ARS', 4, 'months', 1);
insert into courses (id, organization_id, created_by, assigned_instructor_id, name, description, approval_status, in_catalog, is_published, store_visible, pricing_plan_id, price, currency,
    presentation, invite_token, thumbnail_url, poster_url, icon_url, card_image_url, chapters, created_at)
values ('c0000000-0000-4000-8000-000000000040', 'b0000000-0000-4000-8000-000000000006', 'a0000000-0000-4000-8000-000000000031', 'a0000000-0000-4000-8000-000000000031',
    'Muebles con pocas herramientas', 'Un banco, una repisa y una mesa, con lo que entra en un balcón.', 'approved', true, true, true, 'd1000000-0000-4000-8000-000000000009', 39000, 'ARS',
    '{"category":"Arte y Diseño","tagline":"Serrucho, escuadra y paciencia","level":"inicial","duration_hours":10,"learnings":["Medir y cortar a escuadra","Encolar sin clavos"],"requirements":[]}',
    'c9000000-0000-4000-8000-000000000040', demo_url('curso-21.webp'), demo_url('curso-21-poster.webp'), demo_url('curso-21-icono.webp'), demo_url('curso-21.webp'),
    '[{"title":"El banco","steps":[{"id":"c0400101-0000-4000-8000-000000000000","type":"article","title":"La lista de cortes","status":"published",
        "config":{"duration_minutes":8,"content":"Cinco piezas salen de una sola tabla si las cortás en este orden."}}]}]', now('-300 days'));

-- What was sent of everybody's videos, this month and the one before. Weekends are quiet.
insert into video_deliveries (organization_id, day, bytes)
with days as (select 0 n union all select n + 1 from days where n < 62),
    senders as (select 'b0000000-0000-4000-8000-000000000001' id, 41 gb union all select 'b0000000-0000-4000-8000-000000000002', 5
        union all select 'b0000000-0000-4000-8000-000000000006', 17 union all select 'b0000000-0000-4000-8000-000000000007', 7 union all select null, 1)
select id, date(now(), '-' || n || ' days'), cast(gb * 1e9 * (0.7 + (n * 7 % 11) / 18.0) * iif(strftime('%w', now(), '-' || n || ' days') in ('0', '6'), 0.4, 1) as integer)
from days, senders;
drop table others;
