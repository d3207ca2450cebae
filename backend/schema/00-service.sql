create table row_rules (
    table_name text not null,
    action text not null check (action in ('read', 'insert', 'update', 'delete')),
    condition text not null
);

-- What a request reads in place of a column, as an SQL expression over the row.
create table column_rules (table_name text not null, column_name text not null, shown text not null);

create table service_settings (name text primary key, value text not null);

create table auth_users (
    id uuid primary key default (new_id()),
    email text not null collate nocase unique,
    password_hash text,
    app_metadata json not null default '{}',
    user_metadata json not null default '{}',
    email_confirmed_at timestamp,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);

create table auth_identities (
    provider text not null,
    user_id uuid not null references auth_users(id) on delete cascade,
    primary key (provider, user_id)
);

create table auth_sessions (
    id uuid primary key default (new_id()),
    user_id uuid not null references auth_users(id) on delete cascade,
    aal text not null default 'aal1',
    created_at timestamp not null default (now())
);
create index auth_sessions_user on auth_sessions(user_id);

create table auth_refresh_tokens (
    token_hash text primary key,
    session_id uuid not null references auth_sessions(id) on delete cascade,
    used_at timestamp
);
create index auth_refresh_tokens_session on auth_refresh_tokens(session_id);

-- The newest code of a person and type is the only one that counts.
create table auth_codes (
    user_id uuid not null references auth_users(id) on delete cascade,
    type text not null,
    code_hash text not null,
    wrong integer not null default 0,
    expires_at timestamp not null,
    primary key (user_id, type)
);

create table auth_grants (
    code_hash text primary key,
    user_id uuid not null references auth_users(id) on delete cascade,
    code_challenge text not null,
    expires_at timestamp not null
);

create table auth_factors (
    id uuid primary key default (new_id()),
    user_id uuid not null references auth_users(id) on delete cascade,
    friendly_name text,
    factor_type text not null default 'totp',
    status text not null default 'unverified',
    secret text not null,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);
create index auth_factors_user on auth_factors(user_id);

create table auth_challenges (
    id uuid primary key default (new_id()),
    factor_id uuid not null references auth_factors(id) on delete cascade,
    expires_at timestamp not null
);

create table mails (
    id integer primary key,
    recipient text not null,
    subject text not null,
    text text not null,
    code text,
    sent_at timestamp not null default (now())
);

create table files (
    id uuid primary key,
    name text not null,
    content_type text not null,
    size_bytes integer not null,
    created_at timestamp not null default (now())
);
