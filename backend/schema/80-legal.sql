create table legal_documents (
    id uuid not null primary key default (new_id()),
    document_type text not null,
    language text,
    version text not null,
    title text not null,
    content text,
    is_active boolean not null default true,
    sort_order integer not null default 0,
    created_at timestamp not null default (now()),
    unique (document_type, language, version)
);

create table legal_acceptances (
    id uuid not null primary key default (new_id()),
    user_id uuid not null references profiles(id) on delete cascade,
    organization_id uuid references organizations(id) on delete set null,
    document_id uuid references legal_documents(id),
    document_type text not null,
    version text not null,
    text text,
    accepted boolean not null default true,
    accepted_at timestamp not null default (now()),
    device text,
    channel text,
    language text,
    context json
);

create table store_terms (
    id uuid not null primary key default (new_id()),
    version text not null unique,
    content text not null,
    is_active boolean not null default true,
    created_at timestamp not null default (now())
);

insert into row_rules (table_name, action, condition) values
    ('legal_documents', 'read', 'is_active'),
    ('legal_acceptances', 'read', 'user_id = me() or is_staff(organization_id)'),
    ('store_terms', 'read', 'is_active');
