create table organization_support (
    organization_id uuid not null primary key references organizations(id) on delete cascade,
    email text,
    whatsapp text,
    address text check (length(address) <= 200),
    hours text check (length(hours) <= 120)
);

create table support_tickets (
    id uuid not null primary key default (new_id()),
    ref integer not null unique,
    organization_id uuid not null references organizations(id) on delete cascade,
    user_id uuid not null references profiles(id) on delete cascade,
    order_id uuid references orders(id) on delete set null,
    category text not null default 'consulta' check (category in
        ('consulta', 'reclamo', 'pagos', 'tecnico', 'certificado', 'arrepentimiento', 'otro')),
    subject text not null,
    status text not null default 'open' check (status in ('open', 'answered', 'closed')),
    student_unread boolean not null default false,
    staff_unread boolean not null default true,
    last_message_at timestamp not null default (now()),
    created_at timestamp not null default (now())
);

create table support_messages (
    id uuid not null primary key default (new_id()),
    ticket_id uuid not null references support_tickets(id) on delete cascade,
    author_id uuid references profiles(id) on delete set null,
    side text not null check (side in ('student', 'staff')),
    body text not null,
    created_at timestamp not null default (now())
);

insert into row_rules (table_name, action, condition) values
    ('organization_support', 'read', 'is_staff(organization_id)'),
    ('support_tickets', 'read', 'user_id = me() or is_staff(organization_id)'),
    ('support_messages', 'read', 'ticket_id in (select id from support_tickets where user_id = me() or is_staff(organization_id))');
