-- A week at the institute's help desk.
create temp table asked as
select column1 n, printf('f9000000-0000-4000-8000-%012d', column1) id, printf('a2%06d-0000-4000-8000-0000000000aa', column2) user_id, column3 category, column4 status, column5 hours,
    column6 subject, column7 question, column8 answer
from (values
    (11, 14, 'tecnico', 'open', 2, 'El curso se queda cargando', 'Desde ayer abro "Diseño accesible" y veo solo el círculo que gira. Ya reinicié la computadora.', null),
    (12, 33, 'pagos', 'open', 9, '¿Les llegó mi transferencia?', 'Transferí el lunes a la cuenta en pesos y sigue pendiente. El titular de la cuenta soy yo.', null),
    (13, 61, 'reclamo', 'open', 27, 'Me cobraron dos veces', 'En el resumen de la tarjeta aparecen dos pagos iguales, del mismo día. ¿Me devuelven uno?', null),
    (14, 22, 'consulta', 'answered', 31, '¿El certificado sirve para el colegio profesional?', 'Necesito presentar horas de capacitación antes de marzo. ¿Este curso cuenta?',
        'Hola. Sí: en el certificado figuran las horas y el código para verificarlo. Si el colegio te pide el programa, te lo mandamos.'),
    (15, 75, 'arrepentimiento', 'answered', 50, 'Quiero devolver el curso', 'Lo compré el viernes y me di cuenta de que ya lo había hecho en otra institución.',
        'Recibimos tu pedido. Te devolvemos el pago por el mismo medio dentro de los próximos días hábiles.'),
    (16, 90, 'certificado', 'answered', 74, 'Mi nombre sale sin tilde', 'En el certificado dice "Nestor" y soy Néstor.', 'Corregilo en tu perfil y avisanos por acá: lo emitimos de nuevo.'),
    (17, 118, 'tecnico', 'closed', 120, 'No me llega el código', 'Pedí tres veces el código para entrar y no aparece en el correo.', 'Estaba en correo no deseado, ¿verdad? Marcalo como seguro y los próximos llegan a la bandeja de entrada.'),
    (18, 131, 'otro', 'closed', 200, '¿Tienen estacionamiento?', 'Voy al taller del sábado y llego en auto.', 'En la sede no, pero a media cuadra hay uno con descuento para alumnos.'),
    (19, 160, 'pagos', 'closed', 340, 'Factura a nombre de mi empresa', '¿Pueden hacer la factura con el CUIT de la empresa?', 'Sí. Te la mandamos hoy a este correo.'));
insert into support_tickets (id, ref, organization_id, user_id, order_id, category, subject, status, student_unread, staff_unread, last_message_at, created_at)
    select id, 1040 + n, 'b0000000-0000-4000-8000-000000000001', user_id, iif(category in ('reclamo', 'arrepentimiento'),
            (select id from orders o where o.user_id = asked.user_id order by created_at desc limit 1), null),
        category, subject, status, status = 'answered', status = 'open', now('-' || iif(answer is null, hours, hours / 2) || ' hours'), now('-' || hours || ' hours') from asked;
insert into support_messages (ticket_id, author_id, side, body, created_at)
    select id, user_id, 'student', question, now('-' || hours || ' hours') from asked;
insert into support_messages (ticket_id, author_id, side, body, created_at)
    select id, 'a0000000-0000-4000-8000-000000000017', 'staff', answer, now('-' || (hours / 2) || ' hours') from asked where answer is not null;
drop table asked;
