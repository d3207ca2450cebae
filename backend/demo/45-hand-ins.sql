-- More students, and what they have handed in to the first instructor. Each letter of `states` is one of them: - nothing yet, d a draft,
-- s handed in, r in review, a approved, c to be corrected, n not accepted, f failed, and in capitals the same at the second attempt.
create temp table class as
    select value ->> 0 first_name, value ->> 1 last_name, key + 1 n, printf('a1000000-0000-4000-8000-0000000000%02d', key + 21) id,
        lower(value ->> 2) || '@demo.test' email, 20 + (key * 37) % 70 started
    from json_each('[["Abril","Domínguez","abril.dominguez"],["Agustín","Ferreyra","agustin.ferreyra"],["Bautista","Molina","bautista.molina"],
        ["Candela","Ibarra","candela.ibarra"],["Delfina","Quiroga","delfina.quiroga"],["Emilia","Paz","emilia.paz"],["Facundo","Ledesma","facundo.ledesma"],
        ["Guadalupe","Rivas","guadalupe.rivas"],["Hernán","Bustos","hernan.bustos"],["Ignacio","Correa","ignacio.correa"],["Jazmín","Toledo","jazmin.toledo"],
        ["Kevin","Maldonado","kevin.maldonado"],["Lautaro","Nieto","lautaro.nieto"],["Malena","Ojeda","malena.ojeda"],["Nahuel","Peralta","nahuel.peralta"],
        ["Olivia","Roldán","olivia.roldan"],["Pilar","Saavedra","pilar.saavedra"],["Ramiro","Godoy","ramiro.godoy"],["Sol","Villalba","sol.villalba"],
        ["Tobías","Zárate","tobias.zarate"]]');

select create_account(id, email, 'Aprender2027') from class;
insert into profiles (id, email, first_name, last_name, default_role, intended_role, onboarding_completed, created_at)
    select id, email, first_name, last_name, 'student', 'student', true, now('-' || (started + 2) || ' days') from class;
insert into organization_members (organization_id, user_id, role, joined_at)
    select 'b0000000-0000-4000-8000-000000000001', id, 'student', now('-' || started || ' days') from class;
insert into contacts (organization_id, email, first_name, last_name, status, registered_user_id, registered_at, created_at)
    select 'b0000000-0000-4000-8000-000000000001', email, first_name, last_name, 'registrado', id, now('-' || started || ' days'), now('-' || started || ' days') from class;

create temp table answered (step_id, days, states);
insert into answered values
    ('c0010205-0000-4000-8000-000000000000', 6, 'srsaSsca-srSdsnasrCa'),
    ('c0010303-0000-4000-8000-000000000000', 2, '---s---r--------a--s'),
    ('c0020202-0000-4000-8000-000000000000', 4, 'ssrsa-srscssrs-sasf-'),
    ('c0050202-0000-4000-8000-000000000000', 3, 'srssSr-sasrs-fssrsca');
insert into course_assignment_settings (course_id, grading_type, pass_min, correction_min, max_resubmissions)
    values ('c0000000-0000-4000-8000-000000000005', 'numeric', 70, 40, 2);

create temp table work as
    select c.*, a.id assignment_id, a.course_id, a.title, a.step_id, days, substr(states, n, 1) letter,
        days * 24 - (n * 29) % (days * 20) hours
    from class c, answered join assignments a using (step_id) where substr(states, n, 1) <> '-';

insert into course_enrollments (user_id, course_id, organization_id, pricing_plan_id, status, enrolled_at, starts_at, ends_at, approved_at)
    select class.id, c.id, c.organization_id, c.pricing_plan_id, 'approved', now('-' || started || ' days'), now('-' || started || ' days'),
        now((365 - started) || ' days'), now('-' || started || ' days')
    from class, courses c where c.id in (select a.course_id from answered join assignments a using (step_id));

-- Whoever came to an assignment has done what stands before it.
create temp table passed as
    select distinct w.id user_id, s.id step_id, s.course_id, s.type, now('-' || (days + 3) || ' days') at
    from work w join steps t on t.id = w.step_id join playable_steps s on s.course_id = t.course_id and s.sort_order < t.sort_order
    where s.type <> 'assignment' group by w.id, s.id;
insert into quiz_attempts (step_id, user_id, number, answers, marks, score, total, percent, passed, created_at)
    with solution as (select '{"q1":["b"],"q2":["a","c"],"q3":"16"}' answers)
    select step_id, user_id, 1, answers, quiz_marks(quiz_of(step_id), answers), 3, 3, 100, true, at from passed, solution where type = 'quiz';
insert into step_progress (user_id, step_id, course_id, status, started_at, completed_at, last_accessed_at, video_completed)
    select user_id, step_id, course_id, 'completed', at, at, at, type = 'video' from passed;

insert into assignment_submissions (assignment_id, user_id, attempt_number, status, grade, review_notes, submitted_at, result_at, created_at)
    select assignment_id, id, 1, 'needs_correction', iif(course_id like '%5', 55, null), 'Vas bien. Falta resolver lo que te marqué en el archivo.',
        now('-' || (days + 8) || ' days'), now('-' || (days + 5) || ' days'), now('-' || (days + 9) || ' days')
    from work where letter between 'A' and 'Z';
insert into assignment_submissions (assignment_id, user_id, attempt_number, status, grade, review_notes, not_accepted_reason_code, not_accepted_notes,
        submitted_at, result_at, created_at)
    select assignment_id, id, iif(letter between 'A' and 'Z', 2, 1),
        case lower(letter) when 'd' then 'draft' when 's' then 'submitted' when 'r' then 'in_review' when 'a' then 'approved'
            when 'c' then 'needs_correction' when 'n' then 'not_accepted' else 'failed' end,
        iif(course_id like '%5', case lower(letter) when 'a' then 70 + n when 'c' then 52 when 'f' then 25 end, null),
        case lower(letter) when 'a' then 'Muy buen trabajo, claro y completo.' when 'c' then 'Revisá las medidas: hay tres que no cierran.'
            when 'f' then 'No responde a la consigna y es la última entrega.' end,
        iif(letter = 'n', 'unreadable', null), iif(letter = 'n', 'El archivo no abre. Volvé a exportarlo en PDF.', null),
        iif(letter = 'd', null, now('-' || hours || ' hours')), iif(lower(letter) in ('d', 's', 'r'), null, now('-' || (hours / 2) || ' hours')),
        now('-' || (hours + 5) || ' hours')
    from work;

insert into org_storage_files (instructor_id, organization_id, course_id, file_type, assignment_key, original_name, created_at)
    select s.user_id, 'b0000000-0000-4000-8000-000000000001', w.course_id, 'assignment', s.id,
        title || ', ' || last_name || iif(attempt_number > 1, ', corregido', '') || '.pdf', s.created_at
    from assignment_submissions s join work w on (w.assignment_id, w.id) = (s.assignment_id, s.user_id);
insert into step_progress (user_id, step_id, course_id, status, started_at, completed_at, last_accessed_at)
    select w.id, w.step_id, w.course_id, 'completed', min(submitted_at), min(submitted_at), max(submitted_at)
    from assignment_submissions s join work w on (w.assignment_id, w.id) = (s.assignment_id, s.user_id) where status <> 'draft' group by w.id, w.step_id;

drop table class;
drop table answered;
drop table work;
drop table passed;
