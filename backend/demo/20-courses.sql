insert into pricing_plans (id, organization_id, created_by, name, description, modality, price, currency, access_value, access_unit,
    extension_enabled, sort_order) values
    ('d1000000-0000-4000-8000-000000000001', 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000004',
        'Curso a tu ritmo', 'Seis meses de acceso, con trabajos corregidos por el docente.', 'elearning', 48, 'USD', 6, 'months', true, 1),
    ('d1000000-0000-4000-8000-000000000002', 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000004',
        'Curso con clases en vivo', 'Un año de acceso y un encuentro en vivo cada semana.', 'hybrid', 95, 'USD', 1, 'years', true, 2),
    ('d1000000-0000-4000-8000-000000000003', 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000004',
        'Gratis', 'Para conocer el instituto.', 'elearning', 0, 'USD', 3, 'months', false, 3),
    ('d1000000-0000-4000-8000-000000000004', 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000004',
        'Programa completo', 'Todos los cursos del programa durante un año.', 'elearning', 180, 'USD', 1, 'years', false, 4),
    ('d1000000-0000-4000-8000-000000000005', 'b0000000-0000-4000-8000-000000000002', 'a0000000-0000-4000-8000-000000000012',
        'Taller', 'Tres meses de acceso.', 'elearning', 35000, 'ARS', 3, 'months', false, 1);

insert into pricing_plan_extensions (id, plan_id, access_value, access_unit, price, sort_order) values
    ('d2000000-0000-4000-8000-000000000001', 'd1000000-0000-4000-8000-000000000001', 2, 'weeks', 0, 3),
    ('d2000000-0000-4000-8000-000000000002', 'd1000000-0000-4000-8000-000000000001', 1, 'months', 12, 2),
    ('d2000000-0000-4000-8000-000000000003', 'd1000000-0000-4000-8000-000000000001', 3, 'months', 29, 1),
    ('d2000000-0000-4000-8000-000000000004', 'd1000000-0000-4000-8000-000000000002', 3, 'months', 35, 1);

-- One row a step; what it says is light markup: "# " a heading, "- " a list item, one paragraph a line.
create temp table lessons (course, chapter, type, title, minutes, body, config);

insert into lessons values
(1, 'Antes de empezar', 'video', 'Qué vas a construir en este curso', 4, 'Un recorrido por la casa patio que vamos a modelar, de la primera línea al juego de planos.', '{}'),
(1, 'Antes de empezar', 'article', 'Cómo ordenar tu carpeta de trabajo', 6, '
    Un modelo que dura empieza por una carpeta que se entiende. Antes de abrir el programa, armá esta estructura y respetala durante todo el curso.
    # Tres carpetas alcanzan
    - Modelo: un solo archivo por proyecto y una copia por semana.
    - Referencias: relevamientos, fotos y planos recibidos, sin modificar.
    - Entregas: lo que sale hacia otras personas, con la fecha en el nombre.
    # Por qué la fecha va primero
    Si el nombre empieza con año, mes y día, la lista queda ordenada sola y nadie tiene que adivinar cuál es la última versión.
    Evitá palabras como "final" o "definitivo": casi nunca lo son.', '{}'),
(1, 'Antes de empezar', 'download', 'Planos de la casa patio', 2, 'El relevamiento y las medidas que usamos en todas las clases. Imprimilos o tenelos abiertos al lado del modelo.',
    '{"files":[{"file_id":"f1000000-0000-4000-8000-000000000001","name":"Planos de la casa patio.pdf","size":2400}]}'),
(1, 'Muros, losas y niveles', 'video', 'Niveles: la estructura invisible del modelo', 11, 'Definimos los niveles de la casa y vemos por qué conviene hacerlo antes del primer muro.', '{}'),
(1, 'Muros, losas y niveles', 'video', 'Muros por capas', 14, 'Creamos un muro exterior con sus capas reales y lo reutilizamos en todo el proyecto.', '{}'),
(1, 'Muros, losas y niveles', 'article', 'Encuentros que no dan problemas', 7, '
    La mitad de los errores de un modelo aparece donde un muro toca a otro. Con tres reglas simples se evitan casi todos.
    - Dibujá siempre por la misma cara: la exterior.
    - Primero el muro que pasa, después el que llega.
    - No corrijas en la vista 3D lo que está mal en la planta.
    # Cómo revisarlo
    Hacé un corte a un metro del piso y recorré el perímetro. Si ves una línea que cruza una capa, el encuentro está mal resuelto.', '{}'),
(1, 'Muros, losas y niveles', 'quiz', 'Repaso: niveles y muros', 8, null, '{"passing_grade":70,"max_attempts":3,"questions":[
    {"id":"q1","type":"single","text":"¿Qué conviene definir antes de dibujar el primer muro?","scored":true,"choices":[{"id":"a","text":"Los colores de las vistas"},{"id":"b","text":"Los niveles","correct":true},{"id":"c","text":"El mobiliario"}]},
    {"id":"q2","type":"multiple","text":"¿Qué prácticas evitan encuentros mal resueltos?","scored":true,"choices":[{"id":"a","text":"Dibujar por la misma cara","correct":true},{"id":"b","text":"Corregir solo en la vista 3D"},{"id":"c","text":"Dibujar primero el muro que pasa","correct":true}]},
    {"id":"q3","type":"numeric","text":"Un muro tiene capas de 2, 12 y 2 centímetros. ¿Cuántos centímetros mide en total?","scored":true,"answer":16}]}'),
(1, 'Muros, losas y niveles', 'assignment', 'Trabajo práctico 1: planta de la casa patio', 90, '
    Modelá la planta baja de la casa patio con los planos de la primera clase.
    # Qué entregar
    - El archivo del modelo.
    - Una planta acotada en PDF, en escala 1:100.
    # Qué vamos a mirar
    Que los niveles existan, que los muros tengan sus capas y que las cotas cierren. No hace falta mobiliario.',
    '{"assignment_title":"Planta de la casa patio","due_mode":"access_time","due_days_after_access":45,"allow_defer":true,"certificate_required":true}'),
(1, 'Del modelo al plano', 'video', 'Vistas, escalas y láminas', 13, 'Preparamos las vistas y armamos la primera lámina.', '{}'),
(1, 'Del modelo al plano', 'live_class', 'Consultas sobre láminas', 60, 'Traé tu lámina y la revisamos entre todos. La clase queda grabada.',
    json_object('title', 'Consultas sobre láminas', 'scheduled_at', timestamp(date(now('+5 days')), '+21 hours'), 'duration_minutes', 60, 'recording_allowed', json('true'))),
(1, 'Del modelo al plano', 'assignment', 'Trabajo práctico 2: juego de planos', 120, '
    Armá el juego de planos de la casa patio: planta, dos cortes y dos vistas.
    - Usá el rótulo que está en los materiales.
    - Exportá todo en un solo PDF.
    - Revisá que cada corte esté señalado en la planta.',
    '{"assignment_title":"Juego de planos","due_mode":"none","allow_defer":false,"certificate_required":true,"files":[{"file_id":"f1000000-0000-4000-8000-000000000002","name":"Rótulo del instituto.pdf","size":1900}]}'),

(2, 'Ordenar la información', 'video', 'Un plano es una respuesta', 9, 'Antes de dibujar: quién va a leer este plano y qué necesita decidir con él.', '{}'),
(2, 'Ordenar la información', 'article', 'El índice de láminas', 8, '
    El índice es lo primero que abre la persona que va a construir. Si está bien hecho, el resto de la documentación se lee sola.
    # Numeración
    Usá una letra por especialidad y tres cifras por lámina. Dejá lugar entre números: siempre aparece un plano más.
    # Revisiones
    - Cada cambio lleva una letra y una fecha.
    - El cambio se marca en la lámina, no en un mensaje.', '{}'),
(2, 'Ordenar la información', 'pdf', 'Ejemplo de índice', 3, null, '{"fileName":"Ejemplo de índice.pdf"}'),
(2, 'Detalles constructivos', 'video', 'Elegir qué detallar', 12, 'No todo merece un detalle. Aprendé a elegir los que evitan llamados desde la obra.', '{}'),
(2, 'Detalles constructivos', 'assignment', 'Trabajo práctico: tres detalles', 90, '
    Elegí tres encuentros de tu proyecto y resolvelos en escala 1:10.
    - Nombrá cada material una sola vez.
    - Acotá solo lo que la obra necesita medir.',
    '{"assignment_title":"Tres detalles constructivos","due_mode":"access_time","due_days_after_access":32,"allow_defer":true,"certificate_required":true}'),
(2, 'Detalles constructivos', 'resource', 'Biblioteca de detalles', 2, 'Detalles de muros, cubiertas y carpinterías para adaptar a tu proyecto.', '{"files":[{"file_id":"f1000000-0000-4000-8000-000000000002","name":"Rótulo del instituto.pdf","size":1900}]}'),

(3, 'Empezar bien', 'video', 'Qué es un proyecto y qué no', 7, 'Diferencias entre un proyecto, una tarea y un deseo.', '{}'),
(3, 'Empezar bien', 'article', 'El acta en una página', 9, '
    Un equipo chico no necesita treinta páginas para ponerse de acuerdo. Necesita una, escrita antes de empezar.
    # Lo que no puede faltar
    - Para qué hacemos esto.
    - Qué queda afuera.
    - Quién decide cuando no hay acuerdo.
    - Cuándo vamos a revisar si vale la pena seguir.
    # Un consejo
    Leela en voz alta con el equipo. Las frases que dan lugar a una discusión son justamente las que había que escribir.', '{}'),
(3, 'Empezar bien', 'quiz', 'Repaso: el acta', 5, null, '{"passing_grade":60,"questions":[
    {"id":"q1","type":"single","text":"¿Cuándo se escribe el acta?","scored":true,"choices":[{"id":"a","text":"Antes de empezar","correct":true},{"id":"b","text":"Cuando aparece el primer problema"},{"id":"c","text":"Al cierre"}]},
    {"id":"q2","type":"text","text":"Contanos en una línea un proyecto en el que haya faltado un acta.","scored":false}]}'),
(3, 'Planificar sin adivinar', 'video', 'Estimar con rangos', 10, 'Cómo dar una fecha honesta cuando todavía sabés poco.', '{}'),
(3, 'Planificar sin adivinar', 'download', 'Plantilla de cronograma', 2, 'Una planilla simple con tareas, responsables y semanas.',
    '{"files":[{"file_id":"f1000000-0000-4000-8000-000000000003","name":"Plantilla de cronograma.csv","size":700}]}'),
(3, 'Planificar sin adivinar', 'live_class', 'Taller: tu cronograma en una hora', 60, 'Armamos en vivo el cronograma de un proyecto real.',
    json_object('title', 'Taller: tu cronograma en una hora', 'scheduled_at', timestamp(date(now('-30 days')), '+22 hours'), 'duration_minutes', 60, 'recording_allowed', json('false'))),
(3, 'Reuniones que sirven', 'article', 'La reunión de quince minutos', 6, '
    Tres preguntas, siempre las mismas y siempre en el mismo orden: qué terminamos, qué sigue y qué nos frena.
    Lo que necesita más de dos minutos se anota y se conversa después, solo entre quienes hacen falta.', '{}'),
(3, 'Reuniones que sirven', 'assignment', 'Trabajo práctico: plan de tu proyecto', 120, '
    Entregá el acta de una página y el cronograma de un proyecto tuyo, real o inventado.
    - Marcá dos riesgos y qué harías con cada uno.
    - Indicá la primera fecha en la que revisarías el plan.',
    '{"assignment_title":"Plan de tu proyecto","due_mode":"access_time","due_days_after_access":60,"allow_defer":true,"certificate_required":true}'),
(3, 'Reuniones que sirven', 'quiz', 'Para pensar: reuniones', 5, null, '{"is_required":false,"passing_grade":80,"max_attempts":2,"questions":[
    {"id":"q1","type":"multiple","text":"¿Qué preguntas se hacen siempre en la reunión de quince minutos?","scored":true,"choices":[{"id":"a","text":"Qué terminamos","correct":true},{"id":"b","text":"Quién tuvo la culpa"},{"id":"c","text":"Qué nos frena","correct":true},{"id":"d","text":"Qué sigue","correct":true}]},
    {"id":"q2","type":"numeric","text":"Una reunión de quince minutos con ocho personas, ¿cuántas horas de trabajo cuesta?","scored":true,"answer":2}]}'),
(3, 'Reuniones que sirven', 'quiz', 'Para pensar: tu próximo proyecto', 5, null, '{"is_required":false,"passing_grade":50,"max_attempts":0,"questions":[
    {"id":"q1","type":"single","text":"¿Quién decide cuando no hay acuerdo?","scored":true,"choices":[{"id":"a","text":"Quien figure en el acta","correct":true},{"id":"b","text":"Quien hable más fuerte"},{"id":"c","text":"El tiempo"}]}]}'),

(4, 'Datos prolijos', 'video', 'Una fila, un hecho', 8, 'La regla que hace posible todo lo demás.', '{}'),
(4, 'Datos prolijos', 'article', 'Siete errores de carga', 7, '
    Ninguna fórmula arregla una tabla mal cargada. Estos son los errores que más tiempo hacen perder.
    - Dos datos en una misma celda.
    - Fechas escritas como texto.
    - Celdas combinadas.
    - Títulos repetidos.
    - Unidades mezcladas en una columna.
    - Totales en el medio de la tabla.
    - Colores que significan algo que nadie anotó.', '{}'),
(4, 'Tablas dinámicas', 'video', 'Tu primera tabla dinámica', 12, 'De mil filas a una respuesta en cuatro pasos.', '{}'),
(4, 'Tablas dinámicas', 'quiz', 'Repaso: tablas dinámicas', 6, null, '{"passing_grade":70,"max_attempts":0,"questions":[
    {"id":"q1","type":"single","text":"¿Qué representa cada fila de una tabla bien armada?","scored":true,"choices":[{"id":"a","text":"Un hecho","correct":true},{"id":"b","text":"Un mes"},{"id":"c","text":"Una persona del equipo"}]}]}'),
(4, 'Tablas dinámicas', 'assignment', 'Trabajo práctico: una pregunta, una tabla', 60, '
    Elegí una pregunta de tu trabajo y contestala con una tabla dinámica.
    - Entregá la planilla con los datos y la tabla.
    - Escribí la respuesta en una línea, arriba de todo.',
    json_object('assignment_title', 'Una pregunta, una tabla', 'due_mode', 'date', 'due_date', timestamp(date(now('+9 days')), '+23 hours'),
        'allow_defer', json('true'), 'certificate_required', json('false'))),

(5, 'Medir', 'video', 'Del modelo al cómputo', 10, 'Obtené cantidades confiables a partir de un modelo ordenado.', '{}'),
(5, 'Medir', 'article', 'Desperdicios y redondeos', 6, '
    El cómputo dice cuánto lleva la obra; la compra dice cuánto se pide. Entre uno y otro están el desperdicio y el tamaño del envase.
    # Valores de partida
    - Ladrillo común: 5 %.
    - Cerámico a 45 grados: 15 %.
    - Pintura: redondeá al balde completo.', '{}'),
(5, 'Presupuestar', 'video', 'Precio, costo y margen', 11, 'Tres palabras que se confunden y cuestan caro.', '{}'),
(5, 'Presupuestar', 'assignment', 'Trabajo práctico: presupuesto de un baño', 90, 'Presupuestá la reforma completa de un baño de cuatro metros cuadrados. Separá materiales y mano de obra.',
    json_object('assignment_title', 'Presupuesto de un baño', 'due_mode', 'date', 'due_date', timestamp(date(now('+2 days')), '+23 hours'),
        'allow_defer', json('true'), 'certificate_required', json('true'))),

(6, 'Escribir para que te lean', 'video', 'Empezá por el pedido', 5, 'Si lo importante está al final, nadie llega.', '{}'),
(6, 'Escribir para que te lean', 'article', 'Un correo que se contesta', 5, '
    Poné en la primera línea qué necesitás y para cuándo. El contexto viene después, y solo el que hace falta para responder.
    Antes de enviarlo, borrá una frase. Casi siempre sobra una.', '{}'),
(6, 'Escribir para que te lean', 'quiz', 'Repaso: correos', 3, null, '{"passing_grade":50,"questions":[
    {"id":"q1","type":"single","text":"¿Dónde va el pedido?","scored":true,"choices":[{"id":"a","text":"En la primera línea","correct":true},{"id":"b","text":"Después del saludo final"}]}]}'),

(7, 'Mirar antes de calcular', 'video', 'Preguntas que los datos pueden contestar', 9, 'Cómo pasar de una duda vaga a una pregunta que se puede medir.', '{}'),
(7, 'Mirar antes de calcular', 'article', 'Promedio, mediana y el sueldo del gerente', 7, '
    En un equipo de nueve personas que ganan parecido, el sueldo de la décima puede duplicar el promedio. La mediana ni se entera.
    # Cuál usar
    - Si hay pocos valores muy distintos del resto, la mediana.
    - Si te interesa el total, el promedio.', '{}'),
(7, 'Contar lo que encontraste', 'video', 'Un gráfico, una idea', 8, 'Elegí el gráfico por la frase que querés que la gente repita.', '{}'),
(7, 'Contar lo que encontraste', 'live', 'Presentaciones de cierre', 90, 'Cada grupo presenta su informe en cinco minutos.',
    json_object('meeting_url', 'https://reuniones.example/datos-cierre', 'provider', 'otro', 'provider_label', 'Sala del instituto', 'meeting_id', '845 220 113',
        'start_datetime', timestamp(date(now('+16 days')), '+22 hours'), 'duration_minutes', 90, 'pre_class_notes', 'Traé tu gráfico ya exportado.')),
(7, 'Leer gráficos ajenos', 'article', 'Dos gráficos que engañan a la vista', 9, null, '{}'),
(7, 'Leer gráficos ajenos', 'download', 'Planillas para practicar', 2, 'Los datos de los dos gráficos, para que los vuelvas a dibujar a tu manera.',
    '{"files":[{"file_id":"f1000000-0000-4000-8000-000000000003"}],"folders":[{"folder_id":"f3000000-0000-4000-8000-000000000004","mode":"sync"}]}'),
(7, 'Leer gráficos ajenos', 'quiz', 'Repaso: leer gráficos', 5, null, '{"passing_grade":70,"max_attempts":2,"questions":[
    {"id":"q1","type":"single","scored":true,"text":"¿Qué muestra la línea de puntos?","text_delta":"[{\"insert\":\"¿Qué muestra la línea de puntos?\\n\"},{\"insert\":{\"tvlo_image\":{\"file_id\":\"f1000000-0000-4000-8000-000000000011\",\"name\":\"Horas y notas\",\"width\":60}}}]","choices":[{"id":"a","text":"La tendencia del grupo","correct":true},{"id":"b","text":"La nota que va a tener cada estudiante"},{"id":"c","text":"El máximo posible"}]},
    {"id":"q2","type":"numeric","text":"¿Cuántos puntos subió la aprobación entre 2023 y 2025?","scored":true,"answer":5}]}'),
(7, 'Leer gráficos ajenos', 'live_class', 'Gráficos de la semana', 45, 'Miramos entre todos cinco gráficos que salieron en los diarios.',
    json_object('title', 'Gráficos de la semana', 'scheduled_at', timestamp(date(now('-3 days')), '+22 hours'), 'duration_minutes', 45, 'recording_allowed', json('true'))),

(8, 'El sol y el viento', 'video', 'Orientar antes de aislar', 10, 'Las decisiones gratuitas se toman en la primera semana.', '{}'),
(8, 'El sol y el viento', 'article', 'Sombra en verano, sol en invierno', 8, '
    Un alero bien medido trabaja todos los días del año, sin consumo y sin mantenimiento.
    - Al norte, un alero horizontal.
    - Al oeste, un parasol vertical o un árbol de hoja caduca.', '{}'),
(8, 'La envolvente', 'video', 'Puentes térmicos', 9, 'Dónde se pierde el calor y cómo se ve en un plano.', '{}'),

(9, 'De la pantalla a la mesa', 'video', 'Elegir la escala de una maqueta', 6, 'Qué se ve y qué se pierde en cada escala.', '{}'),
(9, 'De la pantalla a la mesa', 'article', 'Materiales y cortes', 5, 'Cartón gris para el terreno, cartón blanco para lo construido y acetato solo donde haga falta.', '{}'),

(10, 'La luz manda', 'video', 'Una hora antes de que se vaya el sol', 7, 'Planificar una sesión de fotos de fachada.', '{}'),

(11, 'Diagnóstico', 'video', 'Escuchar la computadora', 6, 'Pitidos, luces y ventiladores: lo que dicen antes de arrancar.', '{}'),
(11, 'Diagnóstico', 'article', 'La caja de herramientas', 5, 'Un destornillador imantado, una pulsera antiestática y paciencia.', '{}');

-- Each line becomes a text and the line break that carries its format.
create temp table documents as
with recursive lines (lesson, n, line, rest) as (
    select rowid, 0, '', trim(body, char(10) || ' ') || char(10) from lessons where body is not null
    union all
    select lesson, n + 1, trim(substr(rest, 1, instr(rest, char(10)) - 1)), substr(rest, instr(rest, char(10)) + 1) from lines where rest <> ''
), formatted as (
    select lesson, n, iif(substr(line, 1, 2) in ('# ', '- '), substr(line, 3), line) text,
        case substr(line, 1, 2) when '# ' then '{"header":2}' when '- ' then '{"list":"bullet"}' else '{}' end format
    from lines where n > 0
), operations as (
    select lesson, n, 1 part, json_object('insert', text) operation from formatted
    union all
    select lesson, n, 2, iif(format = '{}', json_object('insert', char(10)), json_object('insert', char(10), 'attributes', json(format))) from formatted
)
select lesson, json_group_array(json(operation)) delta,
    (select group_concat(text, char(10)) from (select text from formatted f where f.lesson = o.lesson order by n)) plain
from (select * from operations order by lesson, n, part) o group by lesson;

create temp table placed as
    select l.rowid lesson, l.*, d.delta, d.plain,
        dense_rank() over (partition by course order by first) place,
        row_number() over (partition by course, chapter order by l.rowid) position
    from lessons l left join documents d on d.lesson = l.rowid
        join (select course c, chapter h, min(rowid) first from lessons group by 1, 2) on (c, h) = (course, chapter);

-- A lesson's step and its video have the same number.
create temp table built as
    select *, printf('c%03d%02d%02d-0000-4000-8000-000000000000', course, place, position) step_id,
        printf('e%03d%02d%02d-0000-4000-8000-000000000000', course, place, position) video_id
    from placed;

insert into courses (id, organization_id, created_by, assigned_instructor_id, name, description, origin, approval_status, is_published,
    in_catalog, store_visible, pricing_plan_id, price, currency, modality, content_model, progression_mode, video_seek_locked, presentation,
    invite_token, thumbnail_url, poster_url, icon_url, card_image_url, chapters, created_at)
select printf('c0000000-0000-4000-8000-%012d', n), 'b0000000-0000-4000-8000-00000000000' || org,
    'a0000000-0000-4000-8000-0000000000' || teacher, 'a0000000-0000-4000-8000-0000000000' || teacher, c.name, c.description,
    iif(org is null, 'personal_draft', 'institution'), state, state = 'approved', state = 'approved', state = 'approved',
    p.id, p.price, p.currency, iif(plan = 2, 'hibrido', 'asincronico'), iif(n in (4, 7), 'evolving', 'fixed'), iif(n in (1, 6), 'linear', 'free'), n = 1,
    json_object('category', category, 'tagline', tagline, 'level', level, 'duration_hours', hours, 'learnings', json(learnings),
        'requirements', json(requirements), 'copyright_reg', null, 'trailer_video_id', iif(state = 'approved', printf('e%03d0101-0000-4000-8000-000000000000', n), null), 'store_title', null,
        'poster_line_1', null, 'poster_line_2', null, 'poster_title', null),
    iif(state = 'approved', printf('c9000000-0000-4000-8000-%012d', n), null),
    demo_url('curso-' || n || '.webp'), demo_url('curso-' || n || '-poster.webp'), demo_url('curso-' || n || '-icono.webp'), demo_url('curso-' || n || '.webp'),
    (select json_group_array(json_object('title', chapter, 'image_url', null, 'steps', json(steps))) from (
        select chapter, json_group_array(json_object('id', step_id, 'type', type, 'title', title, 'status', 'published',
            'config', json(json_patch(json_patch(config, json_object('duration_minutes', minutes)), case type
                when 'video' then json_object('video_id', video_id, 'server_status', 'ready', 'duration_seconds', minutes * 60,
                    'original_filename', title || '.mp4', 'description', plain, 'description_delta', delta)
                when 'article' then json_object('content', plain, 'content_delta', delta)
                when 'assignment' then json_object('content', plain, 'content_delta', delta)
                else json_object('description', plain, 'description_delta', delta) end)))) steps
        from (select * from built where course = n order by place, position) group by place order by place)),
    now('-' || days || ' days')
from (
    select column1 n, column2 org, column3 teacher, column4 plan, column5 state, column6 days, column7 level, column8 hours, column9 category,
        column10 name, column11 tagline, column12 description, column13 learnings, column14 requirements from (values
    (1, '1', '02', 2, 'approved', 420, 'inicial', 18, 'Arquitectura, Ingeniería y Construcción (AEC)', 'Modelado de edificios desde cero',
        'De la primera línea al juego de planos',
        'Modelá una casa completa mientras aprendés a pensar en tres dimensiones. Cada clase suma una parte del proyecto y termina en un trabajo que corregimos con vos.',
        '["Ordenar un proyecto en niveles y vistas","Modelar muros, losas y cubiertas con sus capas","Armar un juego de planos listo para entregar"]',
        '["Computadora con 8 GB de memoria","Nociones de dibujo técnico"]'),
    (2, '1', '02', 1, 'approved', 300, 'intermedio', 12, 'Arquitectura, Ingeniería y Construcción (AEC)', 'Documentación de obra',
        'Planos que la obra entiende',
        'Aprendé a decidir qué dibujar, cómo numerarlo y qué detallar para que la obra avance sin llamados de último momento.',
        '["Armar un índice de láminas","Elegir y resolver detalles constructivos","Registrar revisiones sin perder nada"]', '["Haber documentado al menos un proyecto"]'),
    (3, '1', '06', 1, 'approved', 260, 'inicial', 10, 'Negocios y Finanzas', 'Gestión de proyectos para equipos chicos',
        'Menos planillas, más acuerdos',
        'Una manera liviana de planificar y terminar proyectos en equipos de dos a diez personas, con plantillas listas para usar.',
        '["Escribir el acta de un proyecto en una página","Estimar con rangos honestos","Conducir reuniones de quince minutos"]', '[]'),
    (4, '1', '06', 1, 'approved', 190, 'inicial', 8, 'Tecnología', 'Planillas que responden preguntas',
        'Tus datos ya saben la respuesta',
        'Dejá de pelearte con las fórmulas. Aprendé a cargar datos prolijos y a resumirlos en segundos.',
        '["Armar tablas que se puedan analizar","Resumir miles de filas con tablas dinámicas"]', '["Saber abrir una planilla"]'),
    (5, '1', '02', 1, 'approved', 120, 'intermedio', 9, 'Arquitectura, Ingeniería y Construcción (AEC)', 'Cómputo y presupuesto',
        'Cuánto lleva y cuánto cuesta',
        'Pasá del plano a la lista de compras y de la lista a un presupuesto que puedas defender.',
        '["Medir cantidades con criterio","Separar costo, precio y margen"]', '["Leer planos"]'),
    (6, '1', '06', 3, 'approved', 90, 'inicial', 2, 'Negocios y Finanzas', 'Comunicación clara en el trabajo',
        'Una hora que ahorra muchas',
        'Un curso corto y gratuito para escribir mensajes que se leen, se entienden y se contestan.',
        '["Pedir algo en una línea","Ordenar un correo difícil"]', '[]'),
    (7, '1', '06', 2, 'approved', 45, 'intermedio', 14, 'Tecnología', 'Introducción al análisis de datos',
        'Del número a la decisión',
        'Hacete buenas preguntas, elegí la medida justa y contá lo que encontraste con un gráfico que se entienda.',
        '["Formular preguntas que se puedan medir","Elegir entre promedio y mediana","Diseñar un gráfico con una sola idea"]', '["Manejar planillas"]'),
    (8, '1', '02', 1, 'pending_review', 12, 'intermedio', 10, 'Arquitectura, Ingeniería y Construcción (AEC)', 'Arquitectura que ahorra energía',
        'Primero el sol, después el equipo', 'Estrategias de diseño para que un edificio necesite menos para ser confortable.',
        '["Orientar y sombrear","Reconocer puentes térmicos"]', '[]'),
    (9, null, '02', null, 'draft', 6, 'inicial', 3, 'Arte y Diseño', 'Maquetas digitales y de cartón', null, 'Taller corto para pasar del modelo a la mesa.', '[]', '[]'),
    (10, null, '13', null, 'draft', 20, 'inicial', 6, 'Arte y Diseño', 'Fotografía de arquitectura', 'La luz manda', 'Cámara, trípode y paciencia.', '[]', '[]'),
    (11, '2', '12', 5, 'approved', 200, 'inicial', 6, 'Tecnología', 'Reparación de computadoras', 'Abrir sin miedo', 'Diagnóstico y mantenimiento de equipos de escritorio.', '["Diagnosticar fallas comunes"]', '[]'))
) c left join pricing_plans p on p.id = 'd1000000-0000-4000-8000-00000000000' || plan;

-- An article with all that a text can hold.
update courses set chapters = json_set(chapters, '$[2].steps[0].config.content_delta', '[{"insert":"Los datos pueden ser ciertos y el dibujo, tramposo. Antes de creerle a un gráfico, mirá de dónde sale cada línea."},
    {"insert":"\n"},
    {"insert":"El eje que no empieza en cero"},
    {"insert":"\n","attributes":{"header":2}},
    {"insert":"Las dos mitades de esta figura muestran "},
    {"insert":"exactamente los mismos números","attributes":{"bold":true}},
    {"insert":". A la izquierda parece que la aprobación se triplicó; a la derecha se ve que subió "},
    {"insert":"cinco puntos","attributes":{"italic":true}},
    {"insert":".\n"},
    {"insert":{"tvlo_image":{"file_id":"f1000000-0000-4000-8000-000000000010","name":"El mismo dato con dos ejes"}}},
    {"insert":"Si la barra mide una cantidad, el eje empieza en cero. Siempre."},
    {"insert":"\n","attributes":{"blockquote":true}},
    {"insert":"La línea que promete de más"},
    {"insert":"\n","attributes":{"header":2}},
    {"insert":"Una tendencia resume a un grupo. No dice qué le va a pasar a "},
    {"insert":"una","attributes":{"underline":true}},
    {"insert":" persona.\n"},
    {"insert":{"tvlo_image":{"file_id":"f1000000-0000-4000-8000-000000000011","name":"Horas de estudio y nota final","width":60}}},
    {"insert":"Antes de compartir un gráfico"},
    {"insert":"\n","attributes":{"header":3}},
    {"insert":"Leé los ejes antes que el título."},
    {"insert":"\n","attributes":{"list":"ordered"}},
    {"insert":"Buscá cuántos casos hay detrás."},
    {"insert":"\n","attributes":{"list":"ordered"}},
    {"insert":"Preguntate qué quedó afuera."},
    {"insert":"\n","attributes":{"list":"ordered"}},
    {"insert":"Para seguir"},
    {"insert":"\n","attributes":{"header":3}},
    {"insert":"Una galería de gráficos bien hechos","attributes":{"link":"https://graficos.example/galeria"}},
    {"insert":"\n","attributes":{"list":"bullet"}},
    {"insert":"El archivo de los que no lo son","attributes":{"link":"http://graficos.example/archivo"}},
    {"insert":"\n","attributes":{"list":"bullet"}},
    {"insert":"La clase anterior, por si querés repasarla, y una charla que la completa:\n"},
    {"insert":{"tvlo_video":{"video_id":"e0070201-0000-4000-8000-000000000000","title":"Un gráfico, una idea","duration_seconds":480}}},
    {"insert":{"external_video":{"provider":"vimeo","video_id":"76979871","embed_url":"https://player.vimeo.com/video/76979871?title=0&byline=0&portrait=0&pip=0&dnt=1","original_url":"https://vimeo.com/76979871"}}},
    {"insert":"Los datos de este artículo son inventados.","attributes":{"size":"small"}},
    {"insert":"\n"}]')
where id = 'c0000000-0000-4000-8000-000000000007';
update live_classes set status = 'ended', recording_url = iif(recording_allowed, 'https://grabaciones.example/graficos', null) where scheduled_at < now();

insert into video_folders (id, instructor_id, name, created_at)
    select distinct printf('e0000000-0000-4000-8000-%012d', substr(c.id, -2)), c.created_by, c.name, c.created_at
    from courses c where c.organization_id is not null;

insert into videos (id, instructor_id, folder_id, file_name, display_name, file_size_bytes, duration_seconds, bunny_video_id, bunny_status,
    thumbnail_url, created_at)
select b.video_id, c.created_by, (select id from video_folders where substr(id, -2) = substr(c.id, -2)), b.title || '.mp4', b.title,
    b.minutes * 11500000, b.minutes * 60, b.video_id, 'ready', c.thumbnail_url, timestamp(c.created_at, '+' || b.lesson || ' minutes')
from built b join courses c on c.id = printf('c0000000-0000-4000-8000-%012d', b.course) where b.type = 'video';

insert into course_videos (course_id, video_id)
    select printf('c0000000-0000-4000-8000-%012d', course), video_id from built where type = 'video';

insert into videos (id, instructor_id, file_name, display_name, file_size_bytes, bunny_status, error_message, created_at) values
    ('e9000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000002', 'recorrido-terraza.mov', null, 184000000, 'processing', null, now('-20 minutes')),
    ('e9000000-0000-4000-8000-000000000002', 'a0000000-0000-4000-8000-000000000002', 'prueba de sonido.mp4', null, 5200000, 'failed', 'El archivo está dañado.', now('-3 days'));

drop table lessons;
drop table documents;
drop table placed;
drop table built;

insert into courses (id, organization_id, created_by, assigned_instructor_id, name, description, origin, created_at) values
    ('c0000000-0000-4000-8000-000000000012', 'b0000000-0000-4000-8000-000000000002', 'a0000000-0000-4000-8000-000000000012',
        'a0000000-0000-4000-8000-000000000013', 'Fotografía de producto', 'Una caja, una lámpara y un teléfono.', 'institution', now('-30 days'));

insert into course_approval_history (course_id, action, performed_by, created_at)
    select id, 'published', 'a0000000-0000-4000-8000-000000000003', timestamp(created_at, '+6 days') from courses where approval_status = 'approved' and organization_id like '%1';

insert into course_assignment_settings (course_id, grading_type, pass_min, correction_min, max_resubmissions) values
    ('c0000000-0000-4000-8000-000000000001', 'states', 80, 40, 3),
    ('c0000000-0000-4000-8000-000000000003', 'numeric', 70, 40, null);

insert into programs (id, organization_id, created_by, name, description, duration_value, duration_unit, instructor_ids, presentation,
    pricing_plan_id, is_published, store_visible, thumbnail_url, poster_url, icon_url, invite_token, created_at) values
    ('d3000000-0000-4000-8000-000000000001', 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000003',
        'Proyecto y documentación digital', 'Tres cursos que van del modelo al presupuesto, con un mismo proyecto como hilo conductor.', 9, 'months',
        '["a0000000-0000-4000-8000-000000000002"]',
        '{"category":"Arquitectura, Ingeniería y Construcción (AEC)","tagline":"Un proyecto, de punta a punta","level":"inicial","duration_hours":39,"learnings":["Modelar","Documentar","Presupuestar"],"requirements":[]}',
        'd1000000-0000-4000-8000-000000000004', true, true, demo_url('programa-1.webp'), demo_url('programa-1-poster.webp'), demo_url('programa-1-icono.webp'),
        'd3900000-0000-4000-8000-000000000001', now('-250 days')),
    ('d3000000-0000-4000-8000-000000000002', 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000003',
        'Datos para decidir', 'Planillas, análisis y comunicación para quienes tienen que tomar decisiones.', 5, 'months',
        '["a0000000-0000-4000-8000-000000000006"]',
        '{"category":"Tecnología","tagline":"Menos intuición, más evidencia","level":"inicial","duration_hours":24,"learnings":["Ordenar datos","Analizarlos","Contarlos"],"requirements":[]}',
        'd1000000-0000-4000-8000-000000000004', true, true, demo_url('programa-2.webp'), demo_url('programa-2-poster.webp'), demo_url('programa-2-icono.webp'),
        'd3900000-0000-4000-8000-000000000002', now('-40 days'));

insert into program_courses (program_id, course_id, prerequisite_course_id, sort_order) values
    ('d3000000-0000-4000-8000-000000000001', 'c0000000-0000-4000-8000-000000000001', null, 0),
    ('d3000000-0000-4000-8000-000000000001', 'c0000000-0000-4000-8000-000000000002', 'c0000000-0000-4000-8000-000000000001', 1),
    ('d3000000-0000-4000-8000-000000000001', 'c0000000-0000-4000-8000-000000000005', null, 2),
    ('d3000000-0000-4000-8000-000000000002', 'c0000000-0000-4000-8000-000000000004', null, 0),
    ('d3000000-0000-4000-8000-000000000002', 'c0000000-0000-4000-8000-000000000007', 'c0000000-0000-4000-8000-000000000004', 1),
    ('d3000000-0000-4000-8000-000000000002', 'c0000000-0000-4000-8000-000000000006', null, 2);

insert into careers (id, organization_id, created_by, name, description, academic_level, career_type, duration_value, duration_unit,
    pricing_plan_id, is_published, store_visible, thumbnail_url, poster_url, icon_url, created_at) values
    ('d4000000-0000-4000-8000-000000000001', 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000004',
        'Diplomatura en Gestión de Obras', 'Un año para dirigir obras con información confiable: proyecto, documentación, costos y datos.',
        'formacion_continua', 'diplomatura', 1, 'years', 'd1000000-0000-4000-8000-000000000004', true, true,
        demo_url('carrera-1.webp'), demo_url('carrera-1-poster.webp'), demo_url('carrera-1-icono.webp'), now('-230 days'));

insert into career_programs (career_id, program_id, sort_order) values
    ('d4000000-0000-4000-8000-000000000001', 'd3000000-0000-4000-8000-000000000001', 0),
    ('d4000000-0000-4000-8000-000000000001', 'd3000000-0000-4000-8000-000000000002', 1);

insert into bundles (id, organization_id, created_by, name, description, presentation, pricing_plan_id, is_published, store_visible,
    thumbnail_url, poster_url, icon_url, created_at) values
    ('d5000000-0000-4000-8000-000000000001', 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000003',
        'Para empezar tu estudio', 'Proyectos, presupuestos y comunicación: lo que no enseñan en la facultad.',
        '{"category":"Negocios y Finanzas","tagline":"Tres cursos para trabajar por tu cuenta","level":"inicial","duration_hours":21}',
        'd1000000-0000-4000-8000-000000000002', true, true, demo_url('bundle-1.webp'), demo_url('bundle-1-poster.webp'), demo_url('bundle-1-icono.webp'), now('-80 days'));

insert into bundle_items (bundle_id, course_id, sort_order) values
    ('d5000000-0000-4000-8000-000000000001', 'c0000000-0000-4000-8000-000000000003', 0),
    ('d5000000-0000-4000-8000-000000000001', 'c0000000-0000-4000-8000-000000000005', 1),
    ('d5000000-0000-4000-8000-000000000001', 'c0000000-0000-4000-8000-000000000006', 2);
