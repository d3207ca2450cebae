-- Who works for the institute, who used to, and who may soon.
create temp table colleagues as
select 'a0000000-0000-4000-8000-0000000000' || column1 id, column2 || '@demo.test' email, column3 first_name, column4 last_name, column5 phone, column6 role, column7 days
from (values
    ('17', 'lorena.fuentes', 'Lorena', 'Fuentes', '+54 9 11 5550 0155', 'coordinator', 290),
    ('18', 'hugo.salvatierra', 'Hugo', 'Salvatierra', '+54 9 11 5550 0172', 'instructor', 560),
    ('19', 'julian.prado', 'Julián', 'Prado', '+54 9 351 555 0138', 'instructor', 90),
    ('20', 'tamara.quiroz', 'Tamara', 'Quiroz', '+54 9 341 555 0191', 'instructor', 33),
    ('21', 'mariano.beltran', 'Mariano', 'Beltrán', null, 'instructor', 120));
insert into profiles (id, email, first_name, last_name, full_name, phone, default_role, intended_role, onboarding_completed, created_at)
    select create_account(id, email, 'Aprender2027'), email, first_name, last_name, first_name || ' ' || last_name, phone, role, iif(role = 'instructor', role, null), true,
        now('-' || days || ' days') from colleagues;
insert into organization_members (organization_id, user_id, role, is_active, joined_at)
    select 'b0000000-0000-4000-8000-000000000001', id, role, id like '%17', now('-' || (days - 5) || ' days') from colleagues where substr(id, -2) in ('17', '18');
insert into instructor_profiles (user_id, handle, bio, experience, expertise_categories, expertise_subareas, window_title, window_title_status, degree_title, registered_at)
select id, replace(substr(email, 1, instr(email, '@') - 1), '-', '.'), column2, column3, column4, column5, column6, 'pending', column6, now('-' || days || ' days')
from colleagues join (values
    ('19', 'Agrimensor. Mido terrenos y enseño a leerlos.', 'Diez años de mensuras rurales y urbanas en Córdoba, y cuatro de ayudante de cátedra en la facultad de ingeniería.',
        '["Arquitectura, Ingeniería y Construcción (AEC)"]', '["Topografía"]', 'Ingeniero agrimensor'),
    ('20', 'Diseñadora gráfica especializada en señalización.', 'Diseñé los carteles de dos hospitales y de la terminal de ómnibus de Rosario. Doy talleres de señalética para estudios de arquitectura.',
        '["Arte y Diseño"]', '["Señalética"]', 'Diseñadora gráfica')) on column1 = substr(id, -2);

insert into organization_membership_requests (organization_id, user_id, role, initiated_by, status, message, rejection_reason, requested_at, resolved_at, resolved_by)
select 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-0000000000' || column1, column2, column3, column4, column5, column6, now('-' || column7 || ' days'),
    now('-' || column8 || ' days'), 'a0000000-0000-4000-8000-0000000000' || column9
from (values
    ('19', 'instructor', 'institution', 'pending', 'Hola, Julián. Queremos renovar el curso de topografía y nos hablaron muy bien de vos.', null, 3, null, null),
    ('20', 'instructor', 'instructor', 'pending', 'Tengo un taller de señalética listo, con ejercicios corregidos. ¿Les interesa?', null, 5, null, null),
    ('21', 'instructor', 'institution', 'rejected', 'Nos gustaría sumar tu curso de acústica.', 'Este año no tengo lugar. ¡Gracias por pensar en mí!', 26, 24, '21'),
    ('15', 'instructor', 'instructor', 'approved', 'Hola, doy cursos de construcción en madera y me gustaría sumarme.', null, 514, 510, '04'),
    ('16', 'instructor', 'institution', 'approved', 'Buscamos a alguien que enseñe seguridad informática sin asustar.', null, 374, 370, '16'));
drop table colleagues;
