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

insert into row_rules (table_name, action, condition) values
    ('certificates', 'read', 'user_id = me() or is_staff(organization_id)');
