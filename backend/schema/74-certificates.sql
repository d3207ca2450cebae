-- How a product certifies; products without a row don't.
create table product_certificates (
    product_type text not null check (product_type in ('course', 'program', 'career', 'bundle')),
    product_id uuid not null,
    mode text not null check (mode in ('platform', 'external')),
    criterion text check (criterion in ('tps', 'completion')),
    external_url text,
    external_instructions text check (length(external_instructions) <= 500),
    issuer_company text,
    issuer_kind text,
    issuer_text text check (length(issuer_text) <= 200),
    primary key (product_type, product_id)
);

create table certificates (
    id uuid not null primary key default (new_id()),
    code text not null unique,
    kind text not null check (kind in ('issued', 'uploaded', 'external_link')),
    scope text not null check (scope in ('course', 'program', 'career', 'bundle', 'other')),
    product_id uuid,
    organization_id uuid not null references organizations(id) on delete cascade,
    user_id uuid not null references profiles(id) on delete cascade,
    title text not null,
    student_name text,
    student_email text,
    issuer_name text,
    template_url text,
    file_id uuid references org_storage_files(id) on delete set null,
    external_url text,
    note text,
    issue_reason text,
    issued_at timestamp not null default (now()),
    revoked_at timestamp,
    revoke_reason text
);
create index certificates_owner on certificates (user_id, product_id);
create index certificates_organization on certificates (organization_id);

insert into row_rules (table_name, action, condition) values
    ('certificates', 'read', 'user_id = me() or is_staff(organization_id)');

-- Somebody has got on with a course: what they have earned by that is given at once. What was taken back doesn't come again.
create view course_advances as select user_id, course_id from step_progress where false;
create trigger certificates_earned instead of insert on course_advances begin
    insert into certificates (code, kind, scope, product_id, organization_id, user_id, title, student_name, student_email, issuer_name, template_url, external_url, note,
            issue_reason)
        select certificate_code(), iif(c.mode = 'platform', 'issued', 'external_link'), s.kind, s.id, o.id, p.id, s.name, p.full_name, p.email,
            iif(c.mode = 'platform', o.name, coalesce(c.issuer_company, o.name)), iif(c.mode = 'platform', o.certificate_template_url, null), c.external_url, c.external_instructions, 'completion'
        from (select distinct kind, product_id from product_ways where course_id = new.course_id) w
            join product_certificates c on (c.product_type, c.product_id) = (w.kind, w.product_id)
            join products s on (s.kind, s.id) = (w.kind, w.product_id) join organizations o on o.id = s.organization_id join profiles p on p.id = new.user_id
        where (s.kind = 'course' or exists (select 1 from active_enrollments where (kind, product_id, user_id) = (s.kind, s.id, new.user_id)))
            and not exists (select 1 from certificates where (user_id, scope, product_id) = (new.user_id, s.kind, s.id))
            and certificate_earned(new.user_id, s.kind, s.id);
end;
create trigger certificates_by_new_steps after insert on step_progress when me() is not null and new.status = 'completed' begin
    insert into course_advances values (new.user_id, new.course_id);
end;
create trigger certificates_by_steps after update of status on step_progress
when me() is not null and new.status = 'completed' and old.status is not 'completed' begin
    insert into course_advances values (new.user_id, new.course_id);
end;
create trigger certificates_by_assignments after update of status on assignment_submissions when me() is not null and new.status = 'approved' begin
    insert into course_advances select new.user_id, course_id from assignments where id = new.assignment_id;
end;
