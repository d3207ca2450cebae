insert into forums (id, course_id, organization_id, title, created_at)
    select printf('f5000000-0000-4000-8000-%012d', substr(id, -2)), id, organization_id, name, created_at
    from courses where approval_status = 'approved';

insert into forum_categories (id, forum_id, name) values
    ('f6000000-0000-4000-8000-000000000001', 'f5000000-0000-4000-8000-000000000001', 'Muros y niveles'),
    ('f6000000-0000-4000-8000-000000000002', 'f5000000-0000-4000-8000-000000000001', 'Trabajos prácticos'),
    ('f6000000-0000-4000-8000-000000000003', 'f5000000-0000-4000-8000-000000000003', 'Cronogramas'),
    ('f6000000-0000-4000-8000-000000000004', 'f5000000-0000-4000-8000-000000000007', 'Gráficos');

-- A row with a forum is a question, which is open, resolved or closed; the others reply to the one above. What is said is
-- plain text or a formatted document.
create temp table said (topic, forum, category, author, hours, state, body);
insert into said values
    (1, 1, 1, '07', 410, 'resolved', 'Cuando subo el nivel del primer piso, los muros de abajo quedan cortos. ¿Los tengo que editar uno por uno?'),
    (1, null, null, '02', 402, null, '[{"insert":"No hace falta, se hace una sola vez:\n"},{"insert":"Seleccioná todos los muros del piso."},{"insert":"\n","attributes":{"list":"ordered"}},
        {"insert":"Cambiá la "},{"insert":"restricción superior","attributes":{"bold":true}},{"insert":" para que lleguen hasta el nivel."},{"insert":"\n","attributes":{"list":"ordered"}},
        {"insert":"Desde ahora se estiran solos cuando el nivel sube o baja.\n"}]'),
    (1, null, null, '07', 400, null, '¡Funcionó! Eran cuarenta muros, me salvaste la tarde.'),
    (2, 1, 2, '01', 31, 'open', 'Para el trabajo práctico 1, ¿la planta acotada puede ir en una hoja A3 o tiene que ser A4?'),
    (2, null, null, '01', 30, null, 'Agrego: en A4 entra en escala 1:200, pero las cotas no se leen.'),
    (3, 1, null, '08', 75, 'open', '¿Alguien probó abrir el modelo en una computadora con poca memoria? La mía tarda bastante en cargar las vistas 3D.'),
    (3, null, null, '07', 70, null, 'A mí me ayudó cerrar las vistas que no uso y trabajar en modo alámbrico.'),
    (3, null, null, '01', 66, null, 'Perdón, esto era para el foro de otro curso.'),
    (3, null, null, '02', 52, null, 'Buen consejo. Además, desactivá las sombras: solo hacen falta para presentar.'),
    (3, null, null, '08', 49, null, 'Con las dos cosas juntas abre en menos de un minuto. ¡Gracias!'),
    (4, 1, 1, '01', 6, 'open', '[{"insert":"En el encuentro del patio me queda una línea que cruza el revoque. ¿Está mal la unión o es la escala de la vista?\n"},
        {"insert":{"tvlo_image":{"file_id":"f1000000-0000-4000-8000-000000000021","name":"encuentro-patio.png","width":80}}},{"insert":"\n"}]'),
    (5, 3, 3, '08', 50, 'open', '¿Cómo muestran en el cronograma una tarea que depende de otra empresa? No quiero prometer una fecha que no manejo.'),
    (5, null, null, '06', 44, null, 'Poné un rango y marcá quién confirma. Si no te responden antes de la primera fecha, ya sabés que tenés que reprogramar.'),
    (6, 3, null, '01', 200, 'resolved', '¿El acta la firma también el cliente?'),
    (6, null, null, '06', 190, null, 'Si participa de las decisiones, sí. No es un contrato: es una foto de lo que acordamos.'),
    (7, 7, 4, '10', 28, 'open', 'Mi gráfico tiene seis líneas y no se entiende nada. ¿Conviene hacer seis gráficos chicos?'),
    (7, null, null, '01', 25, null, 'Yo dejé solo dos líneas y el resto lo puse en una tabla. No sé si es lo mejor.'),
    (7, null, null, '06', 22, null, 'Nota de voz'),
    (7, null, null, '06', 21, null, '[{"insert":"Así quedaría","attributes":{"bold":true}},{"insert":" con tus datos:\n"},
        {"insert":{"tvlo_image":{"file_id":"f1000000-0000-4000-8000-000000000023","name":"seis-graficos.png"}}},{"insert":"\n"}]'),
    (8, 2, null, '09', 90, 'open', 'En el índice, ¿las láminas anuladas se borran o se dejan tachadas?'),
    (8, null, null, '02', 84, null, '[{"insert":"Se dejan. Quien tiene una copia impresa necesita saber "},{"insert":"qué lámina la reemplaza","attributes":{"italic":true}},{"insert":". Te adjunto un índice de ejemplo.\n"}]'),
    (9, 1, null, '08', 700, 'closed', '¿La clase en vivo de esta semana se pasa al jueves?'),
    (9, null, null, '03', 698, null, 'Sí, Valentina. Es el jueves a las 18 y queda grabada para quienes no puedan conectarse.'),
    (10, 6, null, '11', 140, 'resolved', '¿Cómo le digo que no a un cliente sin sonar cortante?'),
    (10, null, null, '10', 131, null, 'A mí me sirve empezar por lo que sí puedo hacer, y recién después decir lo que no.'),
    (10, null, null, '06', 118, null, '[{"insert":"Coincido con Camila. Una fórmula que funciona:\n"},{"insert":"Para el viernes puedo entregarte la primera parte. El informe completo necesita una semana más."},
        {"insert":"\n","attributes":{"blockquote":true}},{"insert":"No pide disculpas ni da vueltas, y la otra persona ya puede decidir.\n"}]'),
    (10, null, null, '11', 117, null, 'La usé hoy mismo y me contestaron "perfecto". Gracias a las dos.');

insert into forum_topics (id, category_id, author_id, title, is_locked, is_resolved, resolved_at, resolved_by, created_at)
select printf('f7000000-0000-4000-8000-%012d', s.topic), c.id, 'a0000000-0000-4000-8000-0000000000' || s.author, substr(s.body, 1, 80),
    s.state = 'closed', s.state = 'resolved', iif(s.state = 'resolved', now('-' || (s.hours - 24) || ' hours'), null),
    iif(s.state = 'resolved', 'a0000000-0000-4000-8000-0000000000' || s.author, null), now('-' || s.hours || ' hours')
from said s join forum_categories c on c.forum_id = 'f5000000-0000-4000-8000-00000000000' || s.forum
    and iif(s.category is null, c.is_general, c.id = 'f6000000-0000-4000-8000-00000000000' || s.category);

insert into forum_posts (id, topic_id, author_id, body, body_delta, created_at, updated_at)
    select printf('f8000000-0000-4000-8000-%012d', rowid), printf('f7000000-0000-4000-8000-%012d', topic),
        'a0000000-0000-4000-8000-0000000000' || author, iif(body like '[{%', (select trim(group_concat(iif(json_type(value, '$.insert') = 'text',
            value ->> '$.insert', '[imagen]'), ''), char(10)) from json_each(body)), body), iif(body like '[{%', json(body), null),
        now('-' || hours || ' hours'), now('-' || hours || ' hours') from said;
drop table said;
update forum_topics set title = (select substr(body, 1, 80) from forum_posts where topic_id = forum_topics.id order by created_at limit 1);

insert into forum_moderators (forum_id, user_id) values ('f5000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000007');
update forum_posts set is_deleted = true, deleted_by = 'a0000000-0000-4000-8000-000000000007' where body like 'Perdón%';

-- What goes with a post: its topic, who wrote it and how they begin.
insert into org_storage_files (id, instructor_id, course_id, file_type, assignment_key, original_name, created_at)
select 'f1000000-0000-4000-8000-0000000000' || column1, p.author_id, f.course_id, 'forum_attachment', p.id, column4, p.created_at
from (values
    ('21', 4, 'En el encuentro', 'encuentro-patio.png'),
    ('22', 7, 'Mi gráfico', 'seis-lineas.png'),
    ('23', 7, 'Así quedaría', 'seis-graficos.png'),
    ('24', 7, 'Nota de voz', 'nota-de-voz.m4a'),
    ('25', 8, 'Se dejan', 'indice-de-laminas.csv'))
    join forum_posts p on p.topic_id = printf('f7000000-0000-4000-8000-%012d', column2) and p.body like column3 || '%'
    join forums f on f.id = forum_of(p.topic_id);
select import_demo_file(id, original_name, original_name) from org_storage_files where file_type = 'forum_attachment';
