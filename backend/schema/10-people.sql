create table profiles (
    id uuid not null primary key references auth_users(id) on delete cascade,
    email text,
    first_name text,
    last_name text,
    full_name text,
    phone text,
    avatar_url text,
    birth_date date,
    default_role text check (default_role in ('student', 'instructor', 'coordinator', 'org_admin', 'master')),
    intended_role text check (intended_role in ('student', 'instructor', 'org_admin')),
    student_role_enabled boolean,
    instructor_role_enabled boolean,
    onboarding_completed boolean,
    is_master boolean not null default false,
    subscription_type text,
    password_change_required boolean not null default false,
    ui_prefs json not null default '{}',
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);

create table instructor_profiles (
    user_id uuid not null primary key references profiles(id) on delete cascade,
    bio text,
    experience text,
    expertise_categories json,
    expertise_subareas json,
    handle text unique,
    avatar_url text,
    window_title text,
    window_title_verified boolean not null default false,
    window_title_status text not null default 'pending' check (window_title_status in ('pending', 'verified', 'rejected')),
    window_title_review_note text,
    degree_title text,
    instructor_title text,
    instructor_license text,
    badges json not null default '[]',
    social_links json not null default '{}',
    registered_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);

-- The institution whose data a person looks at in each role.
create table viewed_organizations (
    user_id uuid not null references profiles(id) on delete cascade,
    role text not null check (role in ('student', 'teacher')),
    organization_id uuid references organizations(id) on delete cascade,
    primary key (user_id, role)
);

create table login_sessions (
    id uuid not null primary key default (new_id()),
    user_id uuid not null references profiles(id) on delete cascade,
    install_id uuid,
    device_name text,
    device_platform text,
    app_version text,
    os_version text,
    screen_resolution text,
    city text,
    country text,
    started_at timestamp not null default (now()),
    last_seen timestamp not null default (now()),
    closed_at timestamp,
    evicted_reason text
);

create index login_sessions_user on login_sessions (user_id, last_seen);
create index login_sessions_open on login_sessions (user_id, last_seen) where closed_at is null;
create index profiles_name on profiles (full_name collate nocase, id);
create index profiles_operators on profiles (id) where is_master;

create view people_online as select distinct user_id from login_sessions where closed_at is null and last_seen > now('-3 minutes');

create trigger profiles_full_name after update of first_name, last_name on profiles begin
    update profiles set full_name = nullif(trim(coalesce(first_name, '') || ' ' || coalesce(last_name, '')), '') where id = new.id;
end;
create trigger profiles_new_full_name after insert on profiles when new.full_name is null begin
    update profiles set first_name = first_name where id = new.id;
end;

-- Names and addresses as they are looked for, by the row of profiles: a hundred thousand are read for each search.
create table searched_people (profile integer not null primary key, words text not null);
create trigger profiles_searched after update of full_name, email on profiles begin
    update searched_people set words = folded(coalesce(new.full_name, '') || ' ' || coalesce(new.email, '')) where profile = new.rowid;
end;
create trigger profiles_new_searched after insert on profiles begin
    insert into searched_people select rowid, folded(coalesce(full_name, '') || ' ' || coalesce(email, '')) from profiles where id = new.id;
end;
create trigger profiles_no_longer_searched after delete on profiles begin
    delete from searched_people where profile = old.rowid;
end;

create trigger profiles_rights before update of is_master, subscription_type, email on profiles
when me() is not null and not is_operator()
    and (new.is_master, new.subscription_type, new.email) is not (old.is_master, old.subscription_type, old.email)
begin
    select refuse('42501', 'not_authorized', 403);
end;

create trigger profiles_birth_date before update of birth_date on profiles
when me() is not null and old.birth_date is not null and new.birth_date is not old.birth_date
begin
    select refuse('birth_date_locked');
end;

create trigger instructor_profiles_title before update of window_title, window_title_verified, window_title_status on instructor_profiles
when me() is not null and not is_operator() and (new.window_title_verified or new.window_title_status = 'verified')
    and (new.window_title, new.window_title_verified, new.window_title_status) is not (old.window_title, old.window_title_verified, old.window_title_status)
begin
    select refuse('42501', 'not_authorized', 403);
end;

create trigger profiles_new_password after update of password_hash on auth_users when me() = new.id begin
    update profiles set password_change_required = false where id = new.id;
end;

insert into row_rules (table_name, action, condition) values
    ('profiles', 'read', 'id = me() or is_operator()'),
    ('profiles', 'read', 'knows(id)'),
    ('profiles', 'update', 'id = me()'),
    ('instructor_profiles', 'read', 'me() is not null'),
    ('instructor_profiles', 'insert', 'user_id = me() and window_title is null and not window_title_verified and window_title_status = ''pending'''),
    ('instructor_profiles', 'update', 'user_id = me()'),
    ('viewed_organizations', 'read', 'user_id = me()'),
    ('login_sessions', 'read', 'user_id = me()');
