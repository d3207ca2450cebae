-- What an institution still has to answer, and what came of its answers.
insert into courses (id, organization_id, created_by, assigned_instructor_id, name, description, origin, approval_status, approval_feedback,
    content_model, chapters, created_at)
select printf('c0000000-0000-4000-8000-%012d', column1), 'b0000000-0000-4000-8000-00000000000' || column2,
    'a0000000-0000-4000-8000-0000000000' || column3, 'a0000000-0000-4000-8000-0000000000' || column4, column5, column6, column7, column8, column9,
    column10, json_array(json_object('title', 'Para empezar', 'steps', json_array(json_object('id', printf('c%03d0101-0000-4000-8000-000000000000', column1),
        'type', 'article', 'title', 'Qué vas a aprender', 'status', 'published', 'prerequisite', json('true'), 'config', json_object('content', column6))))),
    now('-' || column11 || ' days')
from (values
    (13, '1', '03', null, 'Seguridad e higiene en obra', 'Lo que hay que saber antes de entrar a una obra, en una tarde.', 'institution', 'draft', null, 'fixed', 3),
    (14, '1', '03', '06', 'Tableros para seguir un proyecto', 'Cuatro indicadores y un tablero que el equipo mira de verdad.', 'institution', 'changes_requested',
        'Falta una evaluación al final del primer capítulo. ¿La sumamos antes de publicarlo?', 'evolving', 28),
    (15, '1', '13', '13', 'Iluminación de interiores', 'Luz natural, luz artificial y todo lo que hay en el medio.', 'personal_draft_ceded', 'pending_review', null, 'fixed', 9),
    (16, '1', '03', '15', 'Historia de la vivienda colectiva', 'Doce edificios que cambiaron la manera de vivir en una ciudad.', 'institution', 'approved', null, 'fixed', 75),
    (17, '1', '13', '13', 'Retrato con luz natural', 'Una ventana, una persona y una hora de práctica.', 'personal_draft_loaned', 'approved', null, 'fixed', 50),
    (18, '1', '13', '13', 'Edición de fotos de obra', 'Verticales derechas, cielos creíbles y un archivo ordenado.', 'personal_draft_loaned', 'pending_review', null, 'evolving', 5),
    (19, null, '13', null, 'Relevamientos con dron', 'Del plan de vuelo al modelo del terreno.', 'personal_draft', 'draft', null, 'fixed', 14));

insert into resource_folders (id, instructor_id, name, system_kind) values
    ('f3000000-0000-4000-8000-000000000005', 'a0000000-0000-4000-8000-000000000013', 'Vuelos de práctica', 'onedrive');
update courses set chapters = json_insert(chapters, '$[0].steps[#]', json('{"id":"c0190102-0000-4000-8000-000000000000","type":"download",
    "title":"Vuelos para practicar","status":"published","config":{"files":[],"folders":[{"folder_id":"f3000000-0000-4000-8000-000000000005","name":"Vuelos de práctica","mode":"sync"}]}}'))
where id = 'c0000000-0000-4000-8000-000000000019';

insert into course_agreements (course_id, organization_id, instructor_id, initiated_by, agreement_type, status, notes, max_students, expires_at, initiated_at, activated_at)
select printf('c0000000-0000-4000-8000-%012d', column1), 'b0000000-0000-4000-8000-000000000001', 'a0000000-0000-4000-8000-000000000013',
    'a0000000-0000-4000-8000-000000000013', column2, column3, column4, column5, now(column6), now(column7), now(column8)
from (values
    (10, 'loan', 'pending', 'Puedo acompañar la primera cohorte con dos encuentros en vivo.', 40, null, '-2 days', null),
    (19, 'cession', 'pending', null, null, null, '-5 hours', null),
    (15, 'cession', 'active', null, null, null, '-12 days', '-9 days'),
    (17, 'loan', 'active', null, 25, '+130 days', '-52 days', '-50 days'),
    (18, 'loan', 'active', null, null, null, '-7 days', '-5 days'));

insert into course_enrollments (user_id, course_id, organization_id, status, enrolled_at, starts_at, ends_at, approved_at)
select 'a0000000-0000-4000-8000-0000000000' || column1, 'c0000000-0000-4000-8000-000000000017', 'b0000000-0000-4000-8000-000000000001', 'approved',
    now('-20 days'), now('-20 days'), now('+160 days'), now('-20 days')
from (values ('10'), ('11'));

update courses set course_links = '[{"id":"l1","title":"Normas de dibujo técnico","url":"https://normas.example/dibujo","description":""}]',
    course_files = '[{"file_id":"f1000000-0000-4000-8000-000000000002","name":"Rótulo del instituto.pdf"}]'
where id = 'c0000000-0000-4000-8000-000000000002';

insert into course_drafts (course_id, created_by, author, status, feedback, name, description, modality, chapters, course_files, course_links, submitted_at, created_at)
select id, created_by, created_by, column2, column3, name, description, modality, chapters, course_files, course_links, now(column4), now('-8 days')
from courses join (values
    (2, 'pending_review', null, '-3 days'),
    (4, 'changes_requested', 'La clase de tablas dinámicas quedó muy larga. ¿La partimos en dos?', '-2 days'),
    (7, 'pending_review', null, '-1 days'),
    (6, 'pending_review', null, '-4 hours')) on id = printf('c0000000-0000-4000-8000-%012d', column1);

-- Other words and other material, in the same steps.
update course_drafts set
    description = 'Aprendé a decidir qué dibujar, cómo numerarlo y qué detallar, con el caso de una escuela que se terminó en plazo.',
    chapters = json_set(chapters, '$[0].steps[1].title', 'El índice de láminas, paso a paso',
        '$[0].steps[1].config.content', 'El índice es lo primero que abre la persona que va a construir. En esta versión lo armamos juntos, lámina por lámina, con el ejemplo de la escuela.'),
    course_links = '[{"id":"l1","title":"Normas de dibujo técnico","url":"https://normas.example/dibujo-2027","description":""}]', course_files = '[]'
where course_id like '%02';
-- A new name, a chapter more and a step less.
update course_drafts set name = 'Análisis de datos para decidir',
    chapters = json_insert(json_remove(chapters, '$[2].steps[3]'), '$[#]', json('{"title":"Para llevar a tu trabajo","steps":[
        {"id":"c0070401-0000-4000-8000-000000000000","type":"article","title":"Tres preguntas para el lunes","status":"published",
            "config":{"content":"Elegí una decisión que tu equipo tenga que tomar esta semana y escribí qué dato la cambiaría."}},
        {"id":"c0070402-0000-4000-8000-000000000000","type":"assignment","title":"Trabajo práctico: tu informe","status":"published","prerequisite":true,
            "config":{"assignment_title":"Un informe de una página","due_mode":"access_time","due_days_after_access":30,"content":"Contá una sola idea con un solo gráfico."}}]}'))
where course_id like '%07';
-- Its students were promised the steps that there are: this can't be approved.
update course_drafts set chapters = json_remove(chapters, '$[0].steps[1]') where course_id like '%06';
