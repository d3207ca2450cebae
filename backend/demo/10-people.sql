create temp table people as
    select 'a0000000-0000-4000-8000-0000000000' || column1 id, column2 email, column3 first_name, column4 last_name,
        column5 phone, column6 birth_date, column7 default_role, column8 days
    from (values
        ('01', 'estudiante@demo.test', 'Lucía', 'Fernández', '+54 9 11 5550 0141', '1998-04-17', 'student', 210),
        ('02', 'instructor@demo.test', 'Martín', 'Acosta', '+54 9 11 5550 0128', '1984-09-02', 'instructor', 640),
        ('03', 'coordinacion@demo.test', 'Carolina', 'Benítez', '+54 9 11 5550 0163', '1989-01-25', 'coordinator', 610),
        ('04', 'administracion@demo.test', 'Gabriela', 'Ríos', '+54 9 11 5550 0107', '1978-11-08', 'org_admin', 655),
        ('05', 'operador@demo.test', 'Nicolás', 'Herrera', '+54 9 11 5550 0190', '1986-06-30', 'master', 900),
        ('06', 'paula.gimenez@demo.test', 'Paula', 'Giménez', '+54 9 351 555 0112', '1990-03-12', 'instructor', 480),
        ('07', 'joaquin.medina@demo.test', 'Joaquín', 'Medina', '+54 9 341 555 0175', '2001-08-21', 'student', 150),
        ('08', 'valentina.sosa@demo.test', 'Valentina', 'Sosa', '+598 99 555 013', '1996-12-05', 'student', 132),
        ('09', 'tomas.aguirre@demo.test', 'Tomás', 'Aguirre', null, '1993-05-14', 'student', 96),
        ('10', 'camila.ortiz@demo.test', 'Camila', 'Ortiz', '+56 9 5555 0134', '1999-10-27', 'student', 61),
        ('11', 'federico.luna@demo.test', 'Federico', 'Luna', null, '1987-02-19', 'student', 24),
        ('12', 'renata.vidal@demo.test', 'Renata', 'Vidal', '+54 9 261 555 0186', '1982-07-07', 'org_admin', 300),
        ('13', 'bruno.castro@demo.test', 'Bruno', 'Castro', '+54 9 223 555 0159', '1991-04-03', 'instructor', 45),
        ('14', 'invitada@demo.test', 'Elena', 'Duarte', null, '1995-11-19', null, 5));

select create_account(id, email, 'Aprender2027') from people;

insert into profiles (id, email, first_name, last_name, phone, birth_date, default_role, intended_role,
        onboarding_completed, is_master, created_at)
    select id, email, first_name, last_name, phone, birth_date, default_role,
        iif(default_role in ('student', 'instructor', 'org_admin'), default_role, null), true, default_role is 'master',
        now('-' || days || ' days') from people;

drop table people;

insert into instructor_profiles (user_id, handle, bio, experience, expertise_categories, expertise_subareas, window_title,
        window_title_verified, window_title_status, degree_title, instructor_title, instructor_license, social_links, registered_at)
values
    ('a0000000-0000-4000-8000-000000000002', 'martin.acosta',
        'Arquitecto y docente. Hace doce años que acompaño a estudios de arquitectura a pasar del dibujo en dos dimensiones al modelo de información.',
        'Coordiné el modelado de hospitales, escuelas y viviendas colectivas en Buenos Aires y Montevideo. Doy clases desde 2015 en cursos de grado y de posgrado, y formé a más de ochocientas personas en coordinación de proyectos, documentación de obra y cómputo de materiales.',
        '["Arquitectura, Ingeniería y Construcción (AEC)","Educación"]', '["Modelado de información","Documentación de obra","Coordinación de proyectos"]',
        'Arquitecto, especialista en modelado', true, 'verified', 'Arquitecto', 'Instructor certificado en modelado de información', 'MI-20418',
        '{"linkedin":"https://social.example/martin-acosta","website":"https://martinacosta.example"}', now('-630 days')),
    ('a0000000-0000-4000-8000-000000000006', 'paula.gimenez',
        'Licenciada en Administración. Enseño a ordenar números, planificar proyectos y contar con claridad lo que dicen los datos.',
        'Trabajé diez años en planificación y control de gestión en empresas industriales de Córdoba. Desde 2019 dicto cursos de planillas, análisis de datos y gestión de proyectos para equipos que necesitan resultados desde la primera semana.',
        '["Negocios y Finanzas","Tecnología"]', '["Gestión de proyectos","Análisis de datos"]',
        'Licenciada en Administración', false, 'pending', 'Licenciada en Administración', null, null, '{}', now('-470 days')),
    ('a0000000-0000-4000-8000-000000000013', 'bruno.castro',
        'Fotógrafo de arquitectura y de producto. Me gusta enseñar con la cámara en la mano y poca teoría de más.',
        'Publico en revistas de diseño desde 2014 y tengo un estudio propio en Mar del Plata. Dicté talleres presenciales de iluminación y edición para estudiantes de arquitectura, diseño industrial y comunicación visual en tres universidades.',
        '["Arte y Diseño"]', '["Fotografía de arquitectura"]', null, false, 'pending', null, null, null, '{}', now('-44 days'));
