insert into organization_support (organization_id, email, whatsapp, address, hours) values
    ('b0000000-0000-4000-8000-000000000001', 'alumnos@institutolapacho.example', '5491155500100', 'Av. de los Incas 3140, Buenos Aires', 'Lunes a viernes de 9 a 18');

insert into support_tickets (id, ref, organization_id, user_id, category, subject, status, student_unread, staff_unread, last_message_at, created_at)
select 'f9000000-0000-4000-8000-00000000000' || column1, 1040 + column1, 'b0000000-0000-4000-8000-000000000001',
    'a0000000-0000-4000-8000-0000000000' || column2, column3, column4, column5, column6, column7, now(column8), now(column9)
from (values
    (1, '01', 'certificado', 'Mi segundo apellido en el certificado', 'answered', true, false, '-5 hours', '-2 days'),
    (2, '01', 'tecnico', 'No escucho una de las clases', 'closed', false, false, '-25 days', '-27 days'),
    (3, '09', 'pagos', 'Transferí desde otra cuenta', 'open', false, true, '-3 hours', '-3 hours'),
    (4, '10', 'consulta', '¿Puedo pausar el programa dos semanas?', 'open', false, true, '-1 days', '-1 days'));

insert into support_messages (ticket_id, author_id, side, body, created_at)
select 'f9000000-0000-4000-8000-00000000000' || column1, 'a0000000-0000-4000-8000-0000000000' || column2, iif(column2 in ('03', '04'), 'staff', 'student'), column3, now(column4)
from (values
    (1, '01', 'Hola, ¿se puede agregar mi segundo apellido al certificado de Comunicación clara? Es Fernández Rey.', '-2 days'),
    (1, '03', 'Hola, Lucía. Sí, claro. Actualizá tu apellido en el perfil y avisame por acá: lo emitimos de nuevo.', '-5 hours'),
    (2, '01', 'En "Muros por capas" veo la imagen pero no hay sonido.', '-27 days'),
    (2, '03', 'Gracias por avisar. Era un problema de la grabación y ya está corregido.', '-26 days'),
    (2, '01', 'Perfecto, ahora se escucha.', '-25 days'),
    (3, '09', 'Hice la transferencia desde la cuenta de mi hermana. El comprobante es TR-55093.', '-3 hours'),
    (4, '10', 'Viajo por trabajo y no voy a poder entrar. ¿Se puede pausar el acceso?', '-1 days'));

insert into notifications (user_id, type, title, body, payload, read_at, created_at)
select 'a0000000-0000-4000-8000-0000000000' || column1, column2, column3, column4,
    json_patch(column5, '{"organization_id":"b0000000-0000-4000-8000-000000000001"}'), iif(column7, now(column6), null), now(column6)
from (values
    ('01', 'support_ticket_reply', 'Respondieron tu ticket', 'Mi segundo apellido en el certificado',
        '{"ticket_id":"f9000000-0000-4000-8000-000000000001","ticket_ref":1041}', '-5 hours', false),
    ('10', 'access_expiring', 'Tu acceso está por vencer', 'Comunicación clara en el trabajo',
        json_object('product_name', 'Comunicación clara en el trabajo', 'ends_at', now('+32 days'), 'can_extend', json('true'),
            'product_type', 'course', 'product_id', 'c0000000-0000-4000-8000-000000000006'), '-1 days', false),
    ('01', 'assignment_graded', 'Corrigieron tu trabajo', 'Planta de la casa patio',
        '{"course_name":"Modelado de edificios desde cero","assignment_title":"Planta de la casa patio","status":"needs_correction"}', '-6 days', true),
    ('01', 'certificate_issued', 'Tenés un certificado nuevo', 'Gestión de proyectos para equipos chicos',
        '{"certificate_title":"Gestión de proyectos para equipos chicos"}', '-15 days', true),
    ('02', 'assignment_submitted', 'Trabajo para corregir', 'Lucía Fernández entregó Planta de la casa patio',
        '{"course_name":"Modelado de edificios desde cero","assignment_title":"Planta de la casa patio"}', '-1 days', false),
    ('02', 'forum_question', 'Consulta nueva en el foro', 'En el encuentro del patio me queda una línea que cruza el revoque.',
        '{"course_id":"c0000000-0000-4000-8000-000000000001","course_name":"Modelado de edificios desde cero","topic_id":"f7000000-0000-4000-8000-000000000004","post_id":"f8000000-0000-4000-8000-000000000011","count":1}', '-6 hours', false),
    ('03', 'support_ticket_new', 'Consulta nueva', 'Transferí desde otra cuenta', '{"ticket_id":"f9000000-0000-4000-8000-000000000003","ticket_ref":1043}', '-3 hours', false),
    ('04', 'order_payment_reported', 'Informaron un pago', 'Federico Luna · Modelado de edificios desde cero',
        '{"product_name":"Modelado de edificios desde cero"}', '-1 days', false),
    ('04', 'membership_request_received', 'Un instructor quiere sumarse', 'Bruno Castro', '{}', '-2 days', false),
    ('04', 'withdrawal_requested', 'Pidieron una devolución', 'Camila Ortiz', '{}', '-1 days', false));

insert into notifications (user_id, type, title, body, payload, created_at)
    select r.user_id, 'membership_invitation', 'Te invitaron a dar clases', o.name,
        json_object('organization_id', o.id, 'organization_name', o.name, 'request_id', r.id, 'role', r.role), r.requested_at
    from organization_membership_requests r join organizations o on o.id = r.organization_id where r.initiated_by = 'institution';
