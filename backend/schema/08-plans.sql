create table tvlo_plan_features (
    code text not null primary key,
    label text not null default '',
    description text not null default '',
    section text not null default '',
    is_active boolean not null default true,
    sort_order integer not null default 0
);

create table tvlo_plans (
    code text not null primary key,
    label text not null default '',
    description text not null default '',
    monthly_price real not null default 0 check (monthly_price >= 0),
    annual_price real not null default 0 check (annual_price >= 0),
    currency text not null default 'USD',
    features json not null default '[]',
    marketing json,
    max_admins integer,
    max_coordinators integer,
    max_instructors integer,
    max_students integer,
    max_courses integer,
    max_video_storage_gb integer,
    max_files_storage_gb integer,
    max_video_delivery_gb integer,
    contact_sales boolean not null default false,
    is_active boolean not null default true,
    is_public boolean not null default true,
    sort_order integer not null default 0
);

create table organization_billing (
    organization_id uuid not null primary key references organizations(id) on delete cascade,
    subscription_plan text references tvlo_plans(code),
    status text check (status in ('active', 'trialing', 'past_due', 'unpaid', 'canceled')),
    interval text check (interval in ('month', 'year')),
    current_period_end timestamp,
    cancel_at_period_end boolean not null default false,
    managed_by_contract boolean not null default false,
    paid_through date
);

create table app_releases (
    id uuid not null primary key default (new_id()),
    channel text not null default 'stable',
    version text not null,
    minimum_version text,
    download_url text,
    sha256 text,
    notes text,
    created_at timestamp not null default (now()),
    unique (channel, version)
);

insert into row_rules (table_name, action, condition) values
    ('tvlo_plan_features', 'read', 'true'),
    ('tvlo_plan_features', 'update', 'is_operator()'),
    ('tvlo_plans', 'read', 'is_operator() or (is_active and is_public)'),
    ('tvlo_plans', 'read', 'code in (select plan_code from organizations where is_staff(id))'),
    ('tvlo_plans', 'update', 'is_operator()'),
    ('organization_billing', 'read', 'is_staff(organization_id) or is_operator()'),
    ('app_releases', 'read', 'true');
