-- Everybody has done the first steps of what they take, each a different part of it: one every so many days, the last one so many days ago.
insert into step_progress (user_id, step_id, course_id, status, started_at, completed_at, last_accessed_at, video_position_seconds, video_completed)
with pace (student, course, done, last, every) as (values
    ('01', '01', 8, 10, 3), ('01', '03', 6, 30, 20), ('01', '06', 3, 30, 3), ('01', '04', 2, 5, 3), ('07', '01', 11, 50, 4), ('07', '02', 3, 5, 3),
    ('08', '01', 11, 95, 2), ('08', '03', 4, 20, 10), ('09', '02', 2, 15, 3), ('09', '03', 1, 20, 5), ('10', '07', 2, 8, 3), ('10', '06', 3, 40, 3),
    ('11', '06', 0, 5, 3)
), ordered as (
    select *, row_number() over (partition by course_id order by sort_order) n from playable_steps
), reached as (
    select 'a0000000-0000-4000-8000-0000000000' || student user_id, s.*, n <= done complete, now('-' || (last + (done - n) * every) || ' days') at
    from pace join ordered s on s.course_id = 'c0000000-0000-4000-8000-0000000000' || course and n <= done + 1
    where type not in ('quiz', 'assignment')
)
select user_id, id, course_id, iif(complete, 'completed', 'in_progress'), timestamp(at, '-40 minutes'), iif(complete, at, null), at,
    iif(type = 'video', duration_minutes * iif(complete, 60, 25), null), complete from reached;

insert into assignment_submissions (id, assignment_id, user_id, attempt_number, status, grade, review_notes, not_accepted_reason_code,
    not_accepted_notes, submitted_at, result_at, created_at)
select 'c5000000-0000-4000-8000-0000000000' || column1, (select id from assignments where step_id = column2),
    'a0000000-0000-4000-8000-0000000000' || column3, column4, column5, column6, column7, column8, column9, now(column10), now(column11), now(column10)
from (values
    ('01', 'c0010205-0000-4000-8000-000000000000', '01', 1, 'needs_correction', null, 'Muy buen orden. Revisá el encuentro del patio: hay dos muros que no llegan a tocarse.', null, null, '-9 days', '-6 days'),
    ('02', 'c0010205-0000-4000-8000-000000000000', '01', 2, 'submitted', null, null, null, null, '-1 days', null),
    ('03', 'c0010205-0000-4000-8000-000000000000', '07', 1, 'approved', null, 'Impecable. Se nota que trabajaste con los niveles desde el principio.', null, null, '-60 days', '-57 days'),
    ('04', 'c0010303-0000-4000-8000-000000000000', '07', 1, 'in_review', null, null, null, null, '-3 days', null),
    ('05', 'c0010205-0000-4000-8000-000000000000', '08', 1, 'approved', null, 'Aprobado. Para la próxima, acotá también los vanos.', null, null, '-100 days', '-96 days'),
    ('06', 'c0010303-0000-4000-8000-000000000000', '08', 1, 'approved', null, 'Un juego de planos muy claro. ¡Felicitaciones!', null, null, '-70 days', '-66 days'),
    ('07', 'c0030302-0000-4000-8000-000000000000', '01', 1, 'approved', 88, 'El acta es un ejemplo para el resto. Ajustaría el rango de la segunda etapa.', null, null, '-20 days', '-15 days'),
    ('08', 'c0030302-0000-4000-8000-000000000000', '08', 1, 'submitted', null, null, null, null, '-2 days', null),
    ('09', 'c0020202-0000-4000-8000-000000000000', '09', 1, 'not_accepted', null, null, 'missing_files', 'Llegó un solo detalle. Volvé a enviar los tres en un PDF.', '-12 days', '-11 days'),
    ('10', 'c0020202-0000-4000-8000-000000000000', '01', 1, 'needs_correction', null, 'Los dos primeros están muy bien. Al tercero le faltan las cotas.', null, null, '-5 days', '-3 days'),
    ('11', 'c0030302-0000-4000-8000-000000000000', '09', 1, 'failed', 30, 'El cronograma es el de la plantilla, sin cambios.', null, null, '-30 days', '-27 days'));
insert into assignment_submissions (id, assignment_id, user_id, created_at)
    select 'c5000000-0000-4000-8000-000000000012', id, 'a0000000-0000-4000-8000-000000000001', now('-1 days')
    from assignments where step_id = 'c0050202-0000-4000-8000-000000000000';

insert into quiz_attempts (step_id, user_id, number, answers, marks, score, total, percent, passed, created_at)
with given (step, student, number, days, answers) as (values
    ('c0010204', '01', 1, 15, '{"q1":["b"],"q2":["a"],"q3":"14"}'),
    ('c0010204', '01', 2, 14, '{"q1":["b"],"q2":["a","c"],"q3":"16"}'),
    ('c0010204', '07', 1, 66, '{"q1":["b"],"q2":["a","c"],"q3":"16"}'),
    ('c0010204', '08', 1, 103, '{"q1":["b"],"q2":["a","c"],"q3":"15"}'),
    ('c0010204', '08', 2, 102, '{"q1":["b"],"q2":["a","c"],"q3":"16"}'),
    ('c0030103', '01', 1, 90, '{"q1":["a"],"q2":"La mudanza de la oficina."}'),
    ('c0030103', '08', 1, 30, '{"q1":["a"]}'),
    ('c0030303', '01', 1, 22, '{"q1":["a","c"],"q2":"2"}'),
    ('c0030303', '01', 2, 21, '{"q1":["a","b","c"],"q2":"2"}'),
    ('c0060103', '01', 1, 30, '{"q1":["a"]}'),
    ('c0060103', '10', 1, 40, '{"q1":["a"]}'),
    ('c0070303', '01', 1, 4, '{"q1":["b"],"q2":"5"}')
), marked as materialized (
    select step || '-0000-4000-8000-000000000000' step_id, 'a0000000-0000-4000-8000-0000000000' || student user_id, number, days, answers,
        quiz_marks(quiz_of(step || '-0000-4000-8000-000000000000'), answers) marks from given
), scored as materialized (
    select *, (select sum(value) from json_each(marks)) score, (select count(*) from json_each(marks)) total from marked
)
select step_id, user_id, number, answers, marks, score, total, round(100.0 * score / total),
    round(100.0 * score / total) >= coalesce(quiz_of(step_id) ->> 'passing_grade', 70), now('-' || days || ' days') from scored;

-- Quizzes and assignments are done as their procedures do them: by passing, and by handing in.
insert into step_progress (user_id, step_id, course_id, status, started_at, completed_at, last_accessed_at)
select user_id, step_id, course_id, 'completed', min(at), min(at), max(at) from (
    select user_id, step_id, created_at at from quiz_attempts where passed
    union all select user_id, step_id, submitted_at from assignment_submissions s join assignments a on a.id = s.assignment_id where status <> 'draft')
join steps on steps.id = step_id group by user_id, step_id;

insert into product_certificates (product_type, product_id, mode, criterion, external_url, external_instructions, issuer_company, issuer_kind, issuer_text) values
    ('course', 'c0000000-0000-4000-8000-000000000001', 'platform', 'completion', null, null, null, null, null),
    ('course', 'c0000000-0000-4000-8000-000000000003', 'platform', 'tps', null, null, null, null, null),
    ('course', 'c0000000-0000-4000-8000-000000000006', 'platform', 'completion', null, null, null, null, null),
    ('course', 'c0000000-0000-4000-8000-000000000002', 'external', 'completion', 'https://consejo.example/certificados',
        'Entrá con tu número de documento y pedí el certificado del curso.', 'Consejo Regional de Capacitación', 'Centro de formación acreditado', 'Certifica el Consejo Regional de Capacitación.'),
    ('program', 'd3000000-0000-4000-8000-000000000002', 'platform', 'completion', null, null, null, null, null),
    ('career', 'd4000000-0000-4000-8000-000000000001', 'platform', 'completion', null, null, null, null, null);

insert into certificates (code, kind, scope, product_id, organization_id, user_id, title, student_name, student_email, issuer_name, external_url,
    note, issued_at, revoked_at, revoke_reason)
select column1, column2, column3, column4, 'b0000000-0000-4000-8000-000000000001', p.id, column6, p.full_name, p.email, column7, column8, column9,
    now(column10), now(column11), column12
from (values
    ('LAP-7F3K-2024', 'issued', 'course', 'c0000000-0000-4000-8000-000000000006', '01', 'Comunicación clara en el trabajo', 'Instituto Lapacho', null, null, '-29 days', null, null),
    ('LAP-9Q2M-2031', 'issued', 'course', 'c0000000-0000-4000-8000-000000000003', '01', 'Gestión de proyectos para equipos chicos', 'Instituto Lapacho', null, null, '-15 days', null, null),
    ('LAP-1B8T-2038', 'external_link', 'other', null, '01', 'Taller de seguridad en obra', 'Consejo Regional de Capacitación',
        'https://consejo.example/certificados/1b8t', 'Encuentro presencial de ocho horas.', '-60 days', null, null),
    ('LAP-4H6V-1987', 'issued', 'course', 'c0000000-0000-4000-8000-000000000001', '08', 'Modelado de edificios desde cero', 'Instituto Lapacho', null, null, '-65 days', null, null),
    ('LAP-3C5N-1990', 'issued', 'course', 'c0000000-0000-4000-8000-000000000006', '10', 'Comunicación clara en el trabajo', 'Instituto Lapacho', null, null, '-39 days', '-38 days', 'El nombre estaba mal escrito.'))
join profiles p on p.id = 'a0000000-0000-4000-8000-0000000000' || column5;
