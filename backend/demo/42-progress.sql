-- How far the institute's students got, and what they were given for it.
create temp table learning as
select e.user_id, e.course_id, e.starts_at, e.ends_at, c.name, p.full_name, p.email, substr(e.user_id, 3, 6) + 0 k
from course_enrollments e join courses c on c.id = e.course_id join profiles p on p.id = e.user_id
where e.user_id like 'a2%' and e.starts_at < now() and e.status <> 'cancelled';
insert into step_progress (user_id, step_id, course_id, status, started_at, completed_at, last_accessed_at)
    select user_id, s.id, s.course_id, iif(place < k % 5, 'completed', 'in_progress'), starts_at, iif(place < k % 5, starts_at, null), starts_at
    from learning join (select id, course_id, row_number() over (partition by course_id order by sort_order) place from steps) s using (course_id) where place <= k % 5;

insert into product_certificates (product_type, product_id, mode, criterion)
    select 'course', printf('c0000000-0000-4000-8000-%012d', column1), 'platform', 'completion' from (values (25), (30), (31));
insert into certificates (code, kind, scope, product_id, organization_id, user_id, title, student_name, student_email, issuer_name, issue_reason, issued_at, revoked_at, revoke_reason)
    select printf('LAP-%04X-%04d', 4096 + k * 97, 2100 + k), 'issued', 'course', course_id, 'b0000000-0000-4000-8000-000000000001', user_id, name, full_name, email, 'Instituto Lapacho',
        iif(k % 3, 'completion', 'manual'), timestamp(starts_at, '+25 days'), iif(k in (64, 149, 214), timestamp(starts_at, '+28 days'), null),
        case k when 64 then 'El nombre estaba mal escrito. Emitimos otro.' when 149 then 'Lo emitimos a la persona equivocada.' when 214 then 'Las entregas eran de otra persona.' end
    from learning where k % 5 = 4 and starts_at < now('-26 days') group by k;
insert into certificates (code, kind, scope, organization_id, user_id, title, student_name, student_email, issuer_name, external_url, note, issue_reason, issued_at)
    select printf('LAP-%04X-%04d', 8192 + k * 89, 2600 + k), 'external_link', 'other', 'b0000000-0000-4000-8000-000000000001', user_id, 'Jornada de accesibilidad en la vivienda', full_name, email,
        'Consejo Regional de Capacitación', 'https://consejo.example/certificados/' || (7000 + k), 'Encuentro presencial de seis horas.', 'manual', now('-70 days')
    from learning where k % 40 = 11 group by k;
drop table learning;
