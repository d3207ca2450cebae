insert into forums (id, course_id, organization_id, title, created_at)
    select printf('f5000000-0000-4000-8000-%012d', substr(id, -2)), id, organization_id, name, created_at
    from courses where approval_status = 'approved';

insert into forum_categories (id, forum_id, name) values
    ('f6000000-0000-4000-8000-000000000001', 'f5000000-0000-4000-8000-000000000001', 'Muros y niveles'),
    ('f6000000-0000-4000-8000-000000000002', 'f5000000-0000-4000-8000-000000000001', 'Trabajos prácticos'),
    ('f6000000-0000-4000-8000-000000000003', 'f5000000-0000-4000-8000-000000000003', 'Cronogramas');

-- A row without a category number goes on with the question above it.
create temp table said (topic, forum, category, author, hours, resolved, body);
insert into said values
    (1, 1, 1, '07', 410, true, 'Cuando subo el nivel del primer piso, los muros de abajo quedan cortos. ¿Los tengo que editar uno por uno?'),
    (1, null, null, '02', 402, null, 'No hace falta. Cambiá la restricción superior del muro para que llegue hasta el nivel, en lugar de darle una altura fija. Seleccionalos todos juntos y hacelo una sola vez.'),
    (1, null, null, '07', 400, null, '¡Funcionó! Eran cuarenta muros, me salvaste la tarde.'),
    (2, 1, 2, '01', 31, false, 'Para el trabajo práctico 1, ¿la planta acotada puede ir en una hoja A3 o tiene que ser A4?'),
    (3, 1, null, '08', 75, false, '¿Alguien probó abrir el modelo en una computadora con poca memoria? La mía tarda bastante en cargar las vistas 3D.'),
    (3, null, null, '07', 70, null, 'A mí me ayudó cerrar las vistas que no uso y trabajar en modo alámbrico.'),
    (3, null, null, '02', 52, null, 'Buen consejo. Además, desactivá las sombras: solo hacen falta para presentar.'),
    (4, 1, 1, '01', 6, false, 'En el encuentro del patio me queda una línea que cruza el revoque. ¿Está mal la unión o es la escala de la vista?'),
    (5, 3, 3, '08', 50, false, '¿Cómo muestran en el cronograma una tarea que depende de otra empresa? No quiero prometer una fecha que no manejo.'),
    (5, null, null, '06', 44, null, 'Poné un rango y marcá quién confirma. Si no te responden antes de la primera fecha, ya sabés que tenés que reprogramar.'),
    (6, 3, null, '01', 200, true, '¿El acta la firma también el cliente?'),
    (6, null, null, '06', 190, null, 'Si participa de las decisiones, sí. No es un contrato: es una foto de lo que acordamos.'),
    (7, 7, null, '10', 28, false, 'Mi gráfico tiene seis líneas y no se entiende nada. ¿Conviene hacer seis gráficos chicos?'),
    (8, 2, null, '09', 90, false, 'En el índice, ¿las láminas anuladas se borran o se dejan tachadas?');

insert into forum_topics (id, category_id, author_id, title, is_resolved, resolved_at, resolved_by, created_at)
select printf('f7000000-0000-4000-8000-%012d', s.topic), c.id, 'a0000000-0000-4000-8000-0000000000' || s.author, substr(s.body, 1, 80), s.resolved,
    iif(s.resolved, now('-' || (s.hours - 12) || ' hours'), null), iif(s.resolved, 'a0000000-0000-4000-8000-0000000000' || s.author, null), now('-' || s.hours || ' hours')
from said s join forum_categories c on c.forum_id = 'f5000000-0000-4000-8000-00000000000' || s.forum
    and iif(s.category is null, c.is_general, c.id = 'f6000000-0000-4000-8000-00000000000' || s.category);

insert into forum_posts (id, topic_id, author_id, body, created_at)
    select printf('f8000000-0000-4000-8000-%012d', rowid), printf('f7000000-0000-4000-8000-%012d', topic),
        'a0000000-0000-4000-8000-0000000000' || author, body, now('-' || hours || ' hours') from said;
drop table said;

insert into forum_moderators (forum_id, user_id) values ('f5000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000007');
