-- What happens to people's things reaches them as a notification. Rows that the service itself fills in tell nobody.

create view organization_staff as
    select distinct organization_id, user_id from organization_members where is_active and role in ('org_admin', 'coordinator');

create trigger notify_membership_request after insert on organization_membership_requests when me() is not null begin
    insert into notifications (user_id, type, title, body, payload)
        select new.user_id, 'membership_invitation', iif(new.role = 'instructor', 'Te invitaron a dar clases', 'Te invitaron a su equipo'), name,
            json_object('organization_id', id, 'organization_name', name, 'request_id', new.id, 'role', new.role)
        from organizations where id = new.organization_id and new.initiated_by = 'institution'
        union all
        select user_id, 'membership_request_received', 'Un instructor quiere sumarse', (select full_name from profiles where id = new.user_id),
            json_object('organization_id', organization_id, 'request_id', new.id)
        from organization_staff where organization_id = new.organization_id and new.initiated_by = 'instructor';
end;

create trigger notify_membership_answer after update of status on organization_membership_requests
when me() is not null and old.status = 'pending' and new.status in ('approved', 'rejected') and new.initiated_by = 'instructor' begin
    insert into notifications (user_id, type, title, body, payload)
        select new.user_id, 'membership_request_' || new.status, iif(new.status = 'approved', 'Aceptaron tu solicitud', 'No aceptaron tu solicitud'),
            name, json_object('organization_id', id, 'organization_name', name) from organizations where id = new.organization_id;
end;

create trigger notify_contact_invitation after update of invited_at on contacts when me() is not null and new.status = 'invitado' begin
    insert into notifications (user_id, type, title, body, payload)
        select p.id, 'contact_invitation', 'Te invitó una institución', o.name,
            json_object('contact_id', new.id, 'organization_id', o.id, 'organization_name', o.name, 'expires_at', new.invite_expires_at)
        from profiles p join organizations o on o.id = new.organization_id where lower(p.email) = lower(new.email);
end;

create trigger notify_order after update of status on orders when me() is not null and new.status <> old.status begin
    insert into notifications (user_id, type, title, body, payload)
        select iif(new.status = 'payment_reported', s.user_id, new.user_id), 'order_' || new.status,
            case new.status when 'paid' then 'Confirmaron tu compra' when 'cancelled' then 'Se canceló tu compra'
                when 'expired' then 'Venció tu compra' else 'Informaron un pago' end, coalesce(p.name, 'Producto eliminado'),
            json_object('organization_id', o.id, 'organization_name', o.name, 'product_name', p.name, 'product_type', p.kind,
                'extension', json(bool(new.extension_id is not null)), 'payment_method', new.payment_method,
                'starts_at', (select access_from from pending_releases where (product_type, product_id) = (p.kind, p.id)))
        from organizations o left join products p on p.id = coalesce(new.course_id, new.program_id, new.bundle_id)
            left join organization_staff s on s.organization_id = o.id and new.status = 'payment_reported'
        where o.id = new.organization_id
            and (new.status in ('paid', 'expired') or (new.status = 'cancelled' and new.user_id <> me()) or s.user_id is not null);
end;

create trigger notify_courtesy after insert on orders when me() is not null and new.status = 'paid' begin
    insert into notifications (user_id, type, title, body, payload)
        select new.user_id, 'order_paid', 'Tenés un acceso nuevo', p.name,
            json_object('organization_id', o.id, 'organization_name', o.name, 'product_name', p.name, 'product_type', p.kind,
                'extension', json(bool(new.extension_id is not null)), 'payment_method', new.payment_method,
                'starts_at', (select access_from from pending_releases where (product_type, product_id) = (p.kind, p.id)))
        from products p join organizations o on o.id = new.organization_id where p.id = coalesce(new.course_id, new.program_id, new.bundle_id);
end;

create trigger notify_withdrawal after insert on withdrawal_requests when me() is not null begin
    insert into notifications (user_id, type, title, body, payload)
        select user_id, 'withdrawal_requested', 'Pidieron una devolución', (select full_name from profiles where id = new.user_id),
            json_object('organization_id', organization_id) from organization_staff where organization_id = new.organization_id;
end;

create trigger notify_withdrawal_answer after update of status on withdrawal_requests when me() is not null and old.status = 'received' begin
    insert into notifications (user_id, type, title, body, payload) values (new.user_id, 'withdrawal_resolved',
        iif(new.status = 'accepted', 'Aceptaron tu devolución', 'No aceptaron tu devolución'), new.resolution_note,
        json_object('organization_id', new.organization_id));
end;

create trigger notify_submission after update of status on assignment_submissions when me() is not null and new.status <> old.status begin
    insert into notifications (user_id, type, title, body, payload)
        select iif(new.status = 'submitted', teacher_of(c.id), new.user_id),
            case new.status when 'submitted' then 'assignment_submitted' when 'not_accepted' then 'assignment_not_accepted' else 'assignment_graded' end,
            case new.status when 'submitted' then 'Trabajo para corregir' when 'not_accepted' then 'No se pudo recibir tu trabajo' else 'Corrigieron tu trabajo' end,
            a.title, json_object('organization_id', c.organization_id, 'course_name', c.name, 'assignment_title', a.title,
                'status', new.status, 'grade', new.grade, 'detail', new.not_accepted_notes)
        from assignments a join courses c on c.id = a.course_id where a.id = new.assignment_id
            and (new.status in ('not_accepted', 'approved', 'needs_correction', 'failed') or (new.status = 'submitted' and teacher_of(c.id) is not null));
end;

create trigger notify_certificate after insert on certificates when me() is not null begin
    insert into notifications (user_id, type, title, body, payload) values (new.user_id, 'certificate_issued', 'Tenés un certificado nuevo',
        new.title, json_object('organization_id', new.organization_id, 'certificate_title', new.title));
end;

create trigger notify_support_message after insert on support_messages when me() is not null begin
    insert into notifications (user_id, type, title, body, payload)
        select iif(new.side = 'staff', t.user_id, s.user_id),
            case when new.side = 'staff' then 'support_ticket_reply'
                when (select count(*) from support_messages where ticket_id = t.id) = 1 then 'support_ticket_new' else 'support_ticket_message' end,
            case when new.side = 'staff' then 'Respondieron tu ticket' else 'Mensaje de un alumno' end, t.subject,
            json_object('organization_id', t.organization_id, 'ticket_id', t.id, 'ticket_ref', t.ref)
        from support_tickets t left join organization_staff s on s.organization_id = t.organization_id and new.side = 'student'
        where t.id = new.ticket_id;
end;

create trigger notify_support_closed after update of status on support_tickets
when me() is not null and new.status = 'closed' and old.status <> 'closed' and new.user_id <> me() begin
    insert into notifications (user_id, type, title, body, payload) values (new.user_id, 'support_ticket_closed', 'Cerraron tu consulta', new.subject,
        json_object('organization_id', new.organization_id, 'ticket_id', new.id, 'ticket_ref', new.ref));
end;

-- A question reaches the teacher; what is said under it reaches the teacher and whoever asked.
create trigger notify_forum_post after insert on forum_posts when me() is not null begin
    insert into notifications (user_id, type, title, body, payload)
        with post as (
            select t.author_id asker, teacher_of(c.id) teacher, c.id course_id, c.name, c.organization_id,
                (select count(*) from forum_posts where topic_id = t.id) = 1 is_question
            from forum_topics t join forum_categories g on g.id = t.category_id join forums f on f.id = g.forum_id join courses c on c.id = f.course_id
            where t.id = new.topic_id
        ), told as (
            select teacher user_id, iif(is_question, 'forum_question', 'forum_message') type from post
            union select asker, 'forum_reply' from post where asker is not teacher
        )
        select told.user_id, told.type, case told.type when 'forum_question' then 'Consulta nueva en el foro'
                when 'forum_reply' then 'Respondieron tu consulta' else 'Mensaje nuevo en el foro' end, substr(new.body, 1, 200),
            json_object('organization_id', organization_id, 'course_id', course_id, 'course_name', name, 'topic_id', new.topic_id,
                'post_id', new.id, 'count', 1)
        from told, post where told.user_id <> new.author_id;
end;

-- What happens in forums comes by mail too, unless somebody doesn't want that.
create trigger mail_forum_notice after insert on notifications when me() is not null and new.type like 'forum_%' begin
    select send_mail(coalesce(n.notice_email, u.email), new.title || ': ' || (new.payload ->> 'course_name'), new.body)
        from auth_users u left join forum_notice_prefs n on n.user_id = u.id where u.id = new.user_id and not coalesce(n.email_opt_out, false);
end;

create trigger notify_draft after update of status on course_drafts
when me() is not null and old.status = 'pending_review' and new.status in ('approved', 'changes_requested') begin
    insert into notifications (user_id, type, title, body, payload)
        select new.created_by, iif(new.status = 'approved', 'draft_approved', 'draft_rejected'),
            iif(new.status = 'approved', 'Aprobaron tus cambios', 'Pidieron cambios en tu curso'), name,
            json_object('organization_id', organization_id, 'course_id', id, 'course_name', name)
        from courses where id = new.course_id and new.created_by is not null;
end;

create trigger notify_review after update of approval_status on courses
when me() is not null and old.approval_status = 'pending_review' and new.approval_status in ('approved', 'changes_requested')
    and new.created_by is not null and new.created_by <> me() begin
    insert into notifications (user_id, type, title, body, payload) values (new.created_by,
        iif(new.approval_status = 'approved', 'draft_approved', 'draft_rejected'),
        iif(new.approval_status = 'approved', 'Aprobaron tu curso', 'Pidieron cambios en tu curso'), new.name,
        json_object('organization_id', new.organization_id, 'course_id', new.id, 'course_name', new.name));
end;

create trigger notify_agreement after update of status on course_agreements
when me() is not null and old.status = 'pending' and new.status in ('active', 'rejected') begin
    insert into notifications (user_id, type, title, body, payload)
        select new.instructor_id, iif(new.status = 'active', 'draft_approved', 'draft_rejected'),
            iif(new.status = 'active', 'Aceptaron tu curso', 'No aceptaron tu curso'), c.name || ' · ' || o.name,
            json_object('organization_id', o.id, 'organization_name', o.name, 'course_id', c.id, 'course_name', c.name)
        from courses c, organizations o where c.id = new.course_id and o.id = new.organization_id;
end;

create trigger notify_sale after update of status on orders
when me() is not null and new.status = 'paid' and old.status <> 'paid' and new.payment_method in ('mercadopago', 'stripe') begin
    insert into notifications (user_id, type, title, body, payload)
        select s.user_id, 'order_sale', 'Vendiste en línea', p.name, json_object('organization_id', new.organization_id, 'product_name', p.name,
            'product_type', p.kind, 'student_name', (select full_name from profiles where id = new.user_id))
        from organization_staff s, products p where s.organization_id = new.organization_id and p.id in (new.course_id, new.program_id, new.bundle_id);
end;

create trigger notify_extension_request after insert on access_extension_requests when me() is not null and new.status = 'pending' begin
    insert into notifications (user_id, type, title, body, payload)
        select s.user_id, 'access_extension_request', 'Piden más tiempo de acceso', p.name, json_object('organization_id', p.organization_id,
            'product_name', p.name, 'product_type', p.kind, 'student_name', (select full_name from profiles where id = new.user_id))
        from products p join organization_staff s using (organization_id) where (p.kind, p.id) = (new.product_type, new.product_id);
end;

create trigger notify_extension_answer after update of decided_at on access_extension_requests
when me() is not null and old.status = 'pending' and new.status <> 'pending' begin
    insert into notifications (user_id, type, title, body, payload)
        select new.user_id, 'access_extension_decided', iif(new.status = 'approved', 'Aprobaron tu extensión', 'No aprobaron tu extensión'), name,
            json_object('organization_id', organization_id, 'product_name', name, 'product_type', kind, 'product_id', id,
                'approved', json(bool(new.status = 'approved')), 'note', new.decision_note, 'ends_at', (select ends_at_after from access_extension_requests where id = new.id))
        from products where (kind, id) = (new.product_type, new.product_id);
end;
