-- What an institution sells, from a course that nobody has put in the catalogue yet to one that was retired.
insert into profiles (id, email, first_name, last_name, full_name, phone, birth_date, default_role, intended_role, onboarding_completed, created_at)
select create_account('a0000000-0000-4000-8000-0000000000' || column1, column2 || '@demo.test', 'Aprender2027'), column2 || '@demo.test', column3, column4,
    column3 || ' ' || column4, column5, column6, 'instructor', 'instructor', true, now('-' || column7 || ' days')
from (values
    ('15', 'silvia.montero', 'Silvia', 'Montero', '+54 9 11 5550 0112', '1979-05-23', 520),
    ('16', 'diego.arrieta', 'Diego', 'Arrieta', '+54 9 261 555 0134', '1988-10-11', 380));
insert into organization_members (organization_id, user_id, role, joined_at)
    select 'b0000000-0000-4000-8000-000000000001', id, 'instructor', timestamp(created_at, '+10 days') from profiles where substr(id, -2) in ('15', '16');
insert into instructor_profiles (user_id, handle, bio, experience, expertise_categories, expertise_subareas, window_title, window_title_status,
        window_title_verified, degree_title, instructor_license, social_links, registered_at) values
    ('a0000000-0000-4000-8000-000000000015', 'silvia.montero',
        'Ingeniera civil. Me ocupo de que las obras gasten menos energía, menos material y menos paciencia.',
        'Dirigí obras de madera y de construcción en seco en la Patagonia durante quince años. Hoy asesoro a municipios en eficiencia energética y doy clases a equipos técnicos que quieren cambiar su manera de construir sin frenar la obra.',
        '["Arquitectura, Ingeniería y Construcción (AEC)"]', '["Construcción sustentable","Estructuras de madera"]', 'Ingeniera civil, especialista en eficiencia energética',
        'verified', true, 'Ingeniera civil', 'IC-11873', '{"linkedin":"https://social.example/silvia-montero"}', now('-510 days')),
    ('a0000000-0000-4000-8000-000000000016', 'diego.arrieta',
        'Analista de sistemas. Enseño a que las computadoras hagan las tareas repetidas y las personas piensen en lo demás.',
        'Trabajé en soporte y en seguridad informática para cooperativas y estudios profesionales de Cuyo. Desde 2021 acompaño a equipos chicos que nunca tuvieron un área de sistemas y necesitan ordenar sus archivos, sus claves y sus copias.',
        '["Tecnología","Negocios y Finanzas"]', '["Seguridad informática","Automatización"]', 'Especialista en seguridad informática', 'pending', false,
        'Analista de sistemas', null, '{}', now('-370 days'));

insert into pricing_plans (id, organization_id, created_by, name, description, modality, price, currency, access_value, access_unit,
    extension_enabled, extension_free_mode, is_active, sort_order, created_at)
select printf('d1000000-0000-4000-8000-%012d', column1), 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000004',
    column2, column3, column4, column5, column6, column7, column8, column9, 'approval', column10, column1, now('-' || column11 || ' days')
from (values
    (6, 'Curso en pesos', 'Seis meses de acceso. Se paga en pesos, por transferencia o en la sede.', 'elearning', 42000, 'ARS', 6, 'months', true, true, 400),
    (7, 'Promoción de apertura', 'Tres meses a precio de lanzamiento, hasta completar el primer grupo.', 'elearning', 30, 'USD', 3, 'months', false, false, 400),
    (8, 'Taller en la sede', 'Cuatro encuentros presenciales y los materiales en línea.', 'presencial', 68000, 'ARS', 3, 'months', false, true, 150));
insert into pricing_plan_extensions (id, plan_id, access_value, access_unit, price, sort_order) values
    ('d2000000-0000-4000-8000-000000000005', 'd1000000-0000-4000-8000-000000000006', 2, 'weeks', 0, 2),
    ('d2000000-0000-4000-8000-000000000006', 'd1000000-0000-4000-8000-000000000006', 2, 'months', 15000, 1);

create temp table offered as
select column1 n, printf('c0000000-0000-4000-8000-%012d', column1) id, 'a0000000-0000-4000-8000-0000000000' || column2 teacher, column3 origin,
    column4 state, column5 plan, column6 days, column7 category, column8 level, column9 hours, column10 name, column11 tagline, column12 description,
    column13 learnings, column14 outline
from (values
    (20, '15', 'institution', 'approved', null, 20, 'Arquitectura, Ingeniería y Construcción (AEC)', 'inicial', 4, 'Electricidad segura en obra', 'Antes de enchufar, mirá',
        'Tableros provisorios, prolongadores y lluvia: cómo evitar los accidentes más comunes de una obra.',
        '["Revisar un tablero provisorio","Reconocer una instalación peligrosa"]',
        '{"El tablero provisorio":{"Qué tiene que tener":"Un disyuntor, una térmica por circuito y una puesta a tierra que alguien midió este mes. Si falta una de las tres, la obra no arranca.","Tres pruebas de un minuto":"Apretá el botón del disyuntor, mirá si la tapa cierra y seguí el cable verde y amarillo hasta el final."},"Todos los días":{"Cuando llueve":"Se corta la corriente exterior y se anota quién la vuelve a dar."}}'),
    (21, '15', 'personal_draft_ceded', 'approved', null, 70, 'Arquitectura, Ingeniería y Construcción (AEC)', 'intermedio', 11, 'Estructuras de madera', 'Liviana, seca y bien calculada',
        'Del árbol a la cabriada: especies, uniones y detalles que hacen durar una estructura de madera.',
        '["Elegir la madera para cada uso","Resolver uniones que se puedan construir","Proteger sin esconder"]',
        '{"El material":{"Humedad: el dato que falta":"La misma tabla mide distinto en abril y en enero. Antes de cortar, hay que saber cuánta agua tiene.","Leer la veta":"Un nudo en el medio de una viga no es un defecto de color."},"Uniones":{"Clavo, tornillo o bulón":"Cada uno falla de una manera distinta, y conviene elegir cuál."}}'),
    (22, '16', 'personal_draft_loaned', 'approved', null, 45, 'Tecnología', 'inicial', 6, 'Automatizar tareas repetidas', 'Lo hacés dos veces; la tercera, no',
        'Renombrar cien archivos, armar el mismo informe cada lunes, avisar a diez personas: dejá que lo haga la computadora.',
        '["Reconocer qué conviene automatizar","Encadenar pasos sin programar"]',
        '{"Encontrar qué se repite":{"Una semana con lápiz y papel":"Anotá cada tarea que hagas dos veces. El viernes vas a tener la lista de este curso."},"Encadenar pasos":{"Si pasa esto, hacé aquello":"Toda automatización cabe en esa frase. Si la tuya no cabe, son dos."}}'),
    (23, '15', 'institution', 'catalogue', null, 35, 'Arte y Diseño', 'intermedio', 8, 'Imágenes para presentar un proyecto', 'Que se entienda en diez segundos',
        'Elegí el punto de vista, la luz y las personas de una imagen para que el cliente hable del proyecto y no del programa.',
        '["Elegir un encuadre","Iluminar una escena","Ordenar una lámina"]',
        '{"Antes de la imagen":{"¿Qué tiene que decidir quien la mira?":"Una imagen sin pregunta es un adorno. Escribí la pregunta antes de ubicar la cámara."},"La luz":{"Tres horas del día":"La misma fachada a las nueve, a las doce y a las seis: elegí una y justificala."}}'),
    (24, '15', 'institution', 'catalogue', 1, 60, 'Arquitectura, Ingeniería y Construcción (AEC)', 'intermedio', 9, 'Instalaciones sanitarias', 'El agua siempre encuentra el camino',
        'Pendientes, ventilaciones y cámaras: una instalación que no hace ruido, no huele y se puede destapar.',
        '["Trazar desagües con la pendiente justa","Ubicar cámaras donde hacen falta"]',
        '{"Desagües":{"Ni mucha ni poca pendiente":"Con poca, se estanca; con mucha, el agua se va y deja lo demás.","Ventilar":"El sifón que se vacía es el que después huele."},"Agua fría y caliente":{"El recorrido más corto":"Cada metro de más es agua fría que se pierde todas las mañanas."}}'),
    (25, '16', 'institution', 'private', 1, 380, 'Tecnología', 'inicial', 5, 'Seguridad informática para equipos chicos', 'Claves, copias y sentido común',
        'Lo que un equipo sin área de sistemas puede hacer en una semana para no perder su trabajo.',
        '["Guardar claves sin anotarlas en un papel","Hacer copias que se puedan recuperar","Reconocer un correo falso"]',
        '{"Claves":{"Una sola clave para recordar":"Un gestor de claves guarda las demás. La única que aprendés de memoria es una frase larga."},"Copias":{"Tres copias, dos lugares, una lejos":"Una copia que nunca se recuperó es una esperanza, no una copia."},"Correos falsos":{"El apuro es la señal":"Si el mensaje te pide hacer algo ya, hacelo más tarde."}}'),
    (26, '15', 'institution', 'store', 6, 40, 'Arquitectura, Ingeniería y Construcción (AEC)', 'inicial', 7, 'Techos verdes', 'Un jardín arriba de casa',
        'Capas, pesos y plantas para transformar una losa en un jardín que no gotea.',
        '["Calcular cuánto pesa un jardín mojado","Elegir plantas que resisten el verano"]',
        '{"Las capas":{"De la losa a la planta":"Cada capa tiene un solo trabajo. Cuando una hace dos, el techo gotea."},"Las plantas":{"Poca tierra, mucho sol":"Las que mejor resisten son las que menos prometen en el vivero."}}'),
    (27, '15', 'institution', 'private', 7, 390, 'Arquitectura, Ingeniería y Construcción (AEC)', 'inicial', 6, 'Topografía básica', 'El terreno tiene razón',
        'Nivel, cinta y libreta: medí un terreno con dos personas y sin sorpresas.',
        '["Levantar un terreno chico","Dibujar curvas de nivel"]',
        '{"Medir":{"Empezar por un punto que no se mueva":"El cordón de la vereda sirve; la estaca del vecino, no."},"Dibujar":{"Curvas que se entienden":"Dos curvas nunca se cruzan. Si en tu plano se cruzan, volvé al terreno."}}'),
    (28, '15', 'institution', 'archived', 1, 500, 'Arte y Diseño', 'inicial', 5, 'Croquis a mano alzada', 'Pensar con un lápiz',
        'Diez ejercicios para perderle el miedo a la hoja en blanco.', '["Dibujar proporciones a ojo","Mostrar una idea en un minuto"]',
        '{"Soltar la mano":{"Líneas de un solo trazo":"Mirá el punto de llegada, no la punta del lápiz."}}'),
    (29, '16', 'institution', 'trashed', null, 210, 'Tecnología', 'inicial', 3, 'Domótica para empezar', 'La casa que se apaga sola',
        'Luces, cortinas y sensores, con lo que se consigue en el barrio.', '["Elegir un sistema que se pueda ampliar"]',
        '{"Antes de comprar":{"Qué querés que pase":"Escribí cinco frases que empiecen con \"cuando llego a casa\"."}}'),
    (30, '15', 'institution', 'store', 6, 390, 'Arquitectura, Ingeniería y Construcción (AEC)', 'inicial', 8, 'Diseño accesible', 'Si sirve para todos, sirve mejor',
        'Rampas, puertas, baños y carteles que cualquiera puede usar sin pedir ayuda.',
        '["Proyectar recorridos sin escalones","Resolver un baño accesible en poco espacio","Escribir carteles que se lean de lejos"]',
        '{"Llegar y entrar":{"Una rampa que se pueda subir":"Ocho por ciento es el máximo, no la medida. Siempre que puedas, hacela más suave.","La puerta justa":"Ochenta centímetros libres, con la hoja abierta y el picaporte puesto."},"Usar":{"El baño, paso a paso":"Dibujá primero el círculo de giro y recién después los artefactos."}}'),
    (31, '16', 'institution', 'store', 1, 385, 'Negocios y Finanzas', 'intermedio', 6, 'Honorarios y precios para estudios', 'Cobrar bien es parte del proyecto',
        'Cuánto cuesta tu hora, qué incluye un honorario y cómo explicarlo sin pedir disculpas.',
        '["Calcular el costo de una hora","Armar una propuesta clara","Actualizar precios sin perder clientes"]',
        '{"Tu hora":{"Lo que cuesta aunque no trabajes":"Alquiler, luz, programas y vacaciones: todo eso se reparte entre las horas que de verdad podés cobrar."},"La propuesta":{"Tres opciones, una recomendación":"Quien elige entre tres opciones discute el alcance; quien recibe una sola, discute el precio."}}'));

insert into courses (id, organization_id, created_by, assigned_instructor_id, name, description, origin, approval_status, lifecycle_state, is_archived,
    in_catalog, is_published, store_visible, pricing_plan_id, price, currency, content_model, presentation, invite_token, thumbnail_url, poster_url, icon_url,
    card_image_url, chapters, created_at)
select o.id, 'b0000000-0000-4000-8000-000000000001', teacher, teacher, o.name, o.description,
    origin, 'approved', iif(state in ('archived', 'trashed'), state, 'active'), state = 'archived', state in ('catalogue', 'private', 'store'),
    state in ('private', 'store'), state = 'store', p.id, p.price, p.currency, iif(n in (25, 31), 'evolving', 'fixed'),
    json_object('category', category, 'tagline', tagline, 'level', level, 'duration_hours', hours, 'learnings', json(learnings), 'requirements', json('[]')),
    iif(state in ('private', 'store'), printf('c9000000-0000-4000-8000-%012d', n), null),
    demo_url('curso-' || n || '.webp'), demo_url('curso-' || n || '-poster.webp'), demo_url('curso-' || n || '-icono.webp'), demo_url('curso-' || n || '.webp'),
    (select json_group_array(json_object('title', c.key, 'image_url', null, 'steps', (
        select json_group_array(json_object('id', printf('c%03d%02d%02d-0000-4000-8000-000000000000', n, c.id, s.id), 'type', 'article', 'title', s.key,
            'status', 'published', 'config', json_object('content', s.value, 'duration_minutes', 4 + length(s.value) % 7))) from json_each(c.value) s)))
        from json_each(outline) c),
    now('-' || days || ' days')
from offered o left join pricing_plans p on p.id = 'd1000000-0000-4000-8000-00000000000' || plan;

insert into course_approval_history (course_id, action, feedback, performed_by, created_at)
    select o.id, column1, column2, 'a0000000-0000-4000-8000-000000000003', now('-' || (days - column3) || ' days')
    from offered o, (values ('changes_requested', 'Muy bueno. Sumá un ejemplo con fotos en el primer capítulo.', 4), ('approved', null, 9), ('published', null, 12))
    where column1 = 'approved' or (column1 = 'published' and state in ('private', 'store', 'archived')) or (column1 = 'changes_requested' and n % 3 = 0);
insert into course_agreements (course_id, organization_id, instructor_id, initiated_by, agreement_type, status, max_students, notes, initiated_at, responded_at, activated_at, expires_at)
    select id, 'b0000000-0000-4000-8000-000000000001', teacher, teacher, iif(n = 21, 'cession', 'loan'), 'active', iif(n = 22, 60, null),
        iif(n = 22, 'Reviso las entregas los martes y los jueves.', null), now('-' || (days + 6) || ' days'), now('-' || (days + 3) || ' days'),
        now('-' || (days + 3) || ' days'), iif(n = 22, now('+200 days'), null) from offered where origin <> 'institution';

insert into product_releases (product_type, product_id, access_from, presale_enabled, presale_price, show_price) values
    ('course', 'c0000000-0000-4000-8000-000000000026', timestamp(date(now('+18 days')), '+3 hours'), true, 31500, true);

insert into programs (id, organization_id, created_by, name, description, duration_value, duration_unit, content_model, instructor_ids, presentation,
    pricing_plan_id, is_published, invite_token, thumbnail_url, poster_url, icon_url, created_at)
select printf('d3000000-0000-4000-8000-%012d', column1), 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000003', column2, column3, column4,
    'months', column5, column6, json_object('category', column7, 'tagline', column8, 'level', 'intermedio', 'duration_hours', column9, 'learnings', json('[]'), 'requirements', json('[]')),
    'd1000000-0000-4000-8000-00000000000' || column10, column11, iif(column11, printf('d3900000-0000-4000-8000-%012d', column1), null),
    demo_url('curso-' || column12 || '.webp'), demo_url('curso-' || column12 || '-poster.webp'), demo_url('curso-' || column12 || '-icono.webp'), now('-' || column13 || ' days')
from (values
    (4, 'Construir mejor', 'Accesible, seco y con menos energía: tres maneras de mejorar una obra sin cambiar de sistema.', 6, 'fixed',
        '["a0000000-0000-4000-8000-000000000015"]', 'Arquitectura, Ingeniería y Construcción (AEC)', 'Menos residuos, menos reclamos', 24, null, false, 30, 18),
    (5, 'Tu estudio, en orden', 'Honorarios que se pagan y archivos que no se pierden, para un estudio que empieza a crecer.', 4, 'evolving',
        '["a0000000-0000-4000-8000-000000000016"]', 'Negocios y Finanzas', 'Para dejar de apagar incendios', 11, 4, true, 31, 375),
    (6, 'Representación del proyecto', 'Croquis, modelo e imagen: mostrar una idea en cada etapa.', 5, 'fixed',
        '["a0000000-0000-4000-8000-000000000015"]', 'Arte y Diseño', 'De la servilleta a la lámina', 26, 1, false, 23, 450),
    (7, 'Instalaciones de una vivienda', 'Agua y electricidad, del plano a la pared.', 3, 'fixed',
        '["a0000000-0000-4000-8000-000000000015"]', 'Arquitectura, Ingeniería y Construcción (AEC)', 'Lo que no se ve y todos usan', 13, 6, false, 24, 30));
insert into program_courses (program_id, course_id, prerequisite_course_id, sort_order)
select printf('d3000000-0000-4000-8000-%012d', column1), printf('c0000000-0000-4000-8000-%012d', column2), iif(column3, printf('c0000000-0000-4000-8000-%012d', column3), null), column4
from (values (4, 30, null, 0), (4, 24, 30, 1), (4, 26, 30, 2), (5, 31, null, 0), (5, 25, 31, 1), (6, 23, null, 0), (6, 1, null, 1), (7, 24, null, 0));

insert into careers (id, organization_id, created_by, name, description, academic_level, career_type, duration_value, duration_unit, pricing_plan_id,
    is_published, invite_token, thumbnail_url, poster_url, icon_url, created_at)
select printf('d4000000-0000-4000-8000-%012d', column1), 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000004', column2, column3, column4, column5,
    column6, 'semesters', 'd1000000-0000-4000-8000-00000000000' || column7, column8, iif(column8, printf('d4900000-0000-4000-8000-%012d', column1), null),
    demo_url('curso-' || column9 || '.webp'), demo_url('curso-' || column9 || '-poster.webp'), demo_url('curso-' || column9 || '-icono.webp'), now('-' || column10 || ' days')
from (values
    (2, 'Tecnicatura en Construcción Sustentable', 'Dos años para dirigir obras que gastan menos.', 'grado', 'tecnicatura', 4, null, false, 26, 25),
    (3, 'Certificación en Gestión de Estudios', 'Para quienes ya proyectan y ahora tienen que dirigir.', 'certificacion', 'certificacion_profesional', 1, 4, true, 31, 365),
    (4, 'Diplomatura en Representación', 'Se dictó durante tres cohortes.', 'formacion_continua', 'diplomatura', 2, 4, false, 23, 560));
insert into career_programs (career_id, program_id, sort_order)
select 'd4000000-0000-4000-8000-00000000000' || column1, 'd3000000-0000-4000-8000-00000000000' || column2, column3
from (values (2, 4, 0), (2, 7, 1), (2, 1, 2), (3, 5, 0), (3, 2, 1), (4, 6, 0));

insert into bundles (id, organization_id, created_by, name, description, content_model, presentation, pricing_plan_id, is_published, thumbnail_url, poster_url, icon_url, created_at)
select printf('d5000000-0000-4000-8000-%012d', column1), 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000003', column2, column3, column4,
    json_object('category', 'Negocios y Finanzas', 'tagline', column3, 'level', 'inicial', 'duration_hours', column5), 'd1000000-0000-4000-8000-00000000000' || column6, column7,
    demo_url('curso-' || column8 || '.webp'), demo_url('curso-' || column8 || '-poster.webp'), demo_url('curso-' || column8 || '-icono.webp'), now('-' || column9 || ' days')
from (values
    (2, 'Abrí tu estudio', 'Un programa entero y el curso de diseño accesible, a un solo precio.', 'fixed', 19, 4, true, 30, 370),
    (3, 'Primeros pasos en obra', 'Electricidad, instalaciones y medidas para quien recién empieza.', 'evolving', 15, null, false, 24, 9),
    (4, 'Verano creativo', 'Dos talleres cortos para enero y febrero.', 'fixed', 9, 1, false, 23, 410));
insert into bundle_items (bundle_id, course_id, program_id, sort_order)
select 'd5000000-0000-4000-8000-00000000000' || column1, iif(column2, printf('c0000000-0000-4000-8000-%012d', column2), null), 'd3000000-0000-4000-8000-00000000000' || column3, column4
from (values (2, null, 5, 0), (2, 30, null, 1), (3, 24, null, 0), (3, 27, null, 1), (4, 23, null, 0));

update programs set is_active = false where id = 'd3000000-0000-4000-8000-000000000006';
update careers set is_active = false where id = 'd4000000-0000-4000-8000-000000000004';
update bundles set is_active = false where id = 'd5000000-0000-4000-8000-000000000004';
drop table offered;
