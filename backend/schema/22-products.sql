create table pricing_plans (
    id uuid not null primary key default (new_id()),
    organization_id uuid not null references organizations(id) on delete cascade,
    created_by uuid references profiles(id) on delete set null,
    name text not null,
    description text,
    modality text not null check (modality in ('live', 'elearning', 'hybrid', 'presencial', 'online')),
    price real not null,
    currency text not null,
    access_value integer not null,
    access_unit text not null check (access_unit in ('days', 'weeks', 'months', 'years', 'lifetime')),
    extension_enabled boolean not null default false,
    extension_free_mode text not null default 'approval' check (extension_free_mode in ('approval', 'direct')),
    extension_free_limit integer default 1 check (extension_free_limit between 1 and 50),
    extension_days_before integer not null default 30 check (extension_days_before between 0 and 180),
    extension_days_after integer not null default 7 check (extension_days_after between 0 and 180),
    is_active boolean not null default true,
    sort_order integer default 0,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now()),
    constraint valid_price check (price >= 0),
    constraint valid_access_value check (access_value between 1 and 1200),
    constraint valid_currency check (currency in ('USD', 'ARS', 'BRL', 'EUR', 'GBP', 'UYU', 'CLP', 'COP', 'MXN', 'PEN'))
);
create unique index idx_pricing_plans_org_name_unique on pricing_plans (organization_id, (name || '')) where is_active;

create table pricing_plan_extensions (
    id uuid not null primary key default (new_id()),
    plan_id uuid not null references pricing_plans(id) on delete cascade,
    access_value integer not null default 1 check (access_value between 1 and 1200),
    access_unit text not null default 'months' check (access_unit in ('days', 'weeks', 'months', 'years')),
    price real not null default 0 check (price >= 0),
    sort_order integer
);

create table programs (
    id uuid not null primary key default (new_id()),
    organization_id uuid not null references organizations(id) on delete cascade,
    created_by uuid references profiles(id) on delete set null,
    name text not null,
    description text,
    duration_value integer not null default 1,
    duration_unit text not null default 'years' check (duration_unit in ('years', 'semesters', 'quarters', 'months', 'weeks')),
    content_model text not null default 'fixed' check (content_model in ('fixed', 'evolving')),
    instructor_ids json not null default '[]',
    presentation json not null default '{}',
    pricing_plan_id uuid references pricing_plans(id) on delete set null,
    is_active boolean not null default true,
    is_published boolean not null default false,
    store_visible boolean not null default false,
    invite_token uuid unique,
    thumbnail_url text,
    poster_url text,
    icon_url text,
    title_logo_url text,
    banner_video_url text,
    sort_order integer default 0,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now()),
    constraint valid_program_duration_value check (duration_value between 1 and 240)
);
create unique index idx_programs_org_name_unique on programs (organization_id, (name || '')) where is_active;

create table program_courses (
    program_id uuid not null references programs(id) on delete cascade,
    course_id uuid not null references courses(id) on delete cascade,
    prerequisite_course_id uuid references courses(id) on delete set null,
    card_image_url text,
    created_by uuid references profiles(id) on delete set null,
    sort_order integer not null default 0,
    primary key (program_id, course_id)
);

create table careers (
    id uuid not null primary key default (new_id()),
    organization_id uuid not null references organizations(id) on delete cascade,
    created_by uuid references profiles(id) on delete set null,
    name text not null,
    description text,
    academic_level text not null,
    career_type text not null,
    duration_value integer not null,
    duration_unit text not null check (duration_unit in ('years', 'semesters', 'quarters', 'months')),
    content_model text not null default 'fixed' check (content_model in ('fixed', 'evolving')),
    presentation json not null default '{}',
    pricing_plan_id uuid references pricing_plans(id) on delete set null,
    is_active boolean not null default true,
    is_published boolean not null default false,
    store_visible boolean not null default false,
    invite_token uuid unique,
    thumbnail_url text,
    poster_url text,
    icon_url text,
    title_logo_url text,
    banner_video_url text,
    sort_order integer default 0,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now()),
    constraint valid_duration_value check (duration_value between 1 and 240),
    constraint valid_level_type_combo check (
        (academic_level = 'grado' and career_type in ('licenciatura', 'ingenieria', 'profesorado', 'tecnicatura'))
        or (academic_level = 'postgrado' and career_type in ('especializacion', 'maestria', 'doctorado'))
        or (academic_level = 'formacion_continua' and career_type in ('diplomatura', 'curso_posgrado'))
        or (academic_level = 'certificacion' and career_type = 'certificacion_profesional'))
);
create unique index idx_careers_org_name_unique on careers (organization_id, (name || '')) where is_active;

create table career_programs (
    career_id uuid not null references careers(id) on delete cascade,
    program_id uuid not null references programs(id) on delete cascade,
    created_by uuid references profiles(id) on delete set null,
    sort_order integer not null default 0,
    primary key (career_id, program_id)
);

create table bundles (
    id uuid not null primary key default (new_id()),
    organization_id uuid not null references organizations(id) on delete cascade,
    created_by uuid references profiles(id) on delete set null,
    name text not null,
    description text,
    content_model text not null default 'fixed' check (content_model in ('fixed', 'evolving')),
    presentation json not null default '{}',
    pricing_plan_id uuid references pricing_plans(id) on delete set null,
    is_active boolean not null default true,
    is_published boolean not null default false,
    store_visible boolean not null default false,
    thumbnail_url text,
    poster_url text,
    icon_url text,
    title_logo_url text,
    banner_video_url text,
    sort_order integer default 0,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);

create table bundle_items (
    id uuid not null primary key default (new_id()),
    bundle_id uuid not null references bundles(id) on delete cascade,
    course_id uuid references courses(id) on delete cascade,
    program_id uuid references programs(id) on delete cascade,
    created_by uuid references profiles(id) on delete set null,
    sort_order integer not null default 0,
    check ((course_id is null) <> (program_id is null)),
    unique (bundle_id, course_id),
    unique (bundle_id, program_id)
);

-- Everything that can be sold or taken: whether it opens to those who have it, and whether others can buy it. Each part stands for
-- itself, or a look into it would read all products.
create view products as
    select 'course' kind, id, organization_id, name, pricing_plan_id, store_visible, invite_token share_reference, is_published,
        not master_disabled and not out_of_store(organization_id) is_open,
        is_published and lifecycle_state = 'active' and not master_disabled and not out_of_store(organization_id) for_sale from courses
    union all select 'program', id, organization_id, name, pricing_plan_id, store_visible, invite_token, is_published,
        is_active and not out_of_store(organization_id), is_published and is_active and not out_of_store(organization_id) from programs
    union all select 'career', id, organization_id, name, pricing_plan_id, store_visible, invite_token, is_published,
        is_active and not out_of_store(organization_id), is_published and is_active and not out_of_store(organization_id) from careers
    union all select 'bundle', id, organization_id, name, pricing_plan_id, store_visible, id, is_published,
        is_active and not out_of_store(organization_id), is_published and is_active and not out_of_store(organization_id) from bundles;

create index program_courses_course on program_courses (course_id);
create index career_programs_program on career_programs (program_id);
create index bundle_items_course on bundle_items (course_id);
create index bundle_items_program on bundle_items (program_id);

create trigger bundle_items_owner before insert on bundle_items
when (select organization_id from bundles where id = new.bundle_id)
    is not coalesce((select organization_id from courses where id = new.course_id), (select organization_id from programs where id = new.program_id))
begin
    select refuse('bundle_item_other_org');
end;

create trigger bundle_items_fixed_insert before insert on bundle_items
when me() is not null and (select is_published and content_model = 'fixed' from bundles where id = new.bundle_id)
begin
    select refuse((select 'El bundle "' || name || '" es Fijo: su contenido no cambia una vez publicado.' from bundles where id = new.bundle_id));
end;
create trigger bundle_items_fixed_delete before delete on bundle_items
when me() is not null and (select is_published and content_model = 'fixed' from bundles where id = old.bundle_id)
begin
    select refuse((select 'El bundle "' || name || '" es Fijo: su contenido no cambia una vez publicado.' from bundles where id = old.bundle_id));
end;

create trigger bundles_content_model before update of content_model on bundles
when new.content_model <> old.content_model and exists (select 1 from bundle_enrollments where bundle_id = new.id)
begin
    select refuse('bundle_content_model_locked');
end;

-- What is published can be sold as it is. What can't any more may still be withdrawn.
create trigger courses_published after update of is_published, store_visible, pricing_plan_id on courses
when me() is not null and ((new.is_published and not old.is_published) or (new.store_visible and not old.store_visible)
    or (new.is_published and new.pricing_plan_id is not old.pricing_plan_id)) begin
    select refuse(code) from (select refused_publication(new.id, new.store_visible and not old.store_visible) code) where code is not null;
end;
create trigger programs_published after update of is_published, store_visible, pricing_plan_id on programs
when me() is not null and ((new.is_published and not old.is_published) or (new.store_visible and not old.store_visible)
    or (new.is_published and new.pricing_plan_id is not old.pricing_plan_id)) begin
    select refuse(code) from (select refused_publication(new.id, new.store_visible and not old.store_visible) code) where code is not null;
end;
create trigger careers_published after update of is_published, store_visible, pricing_plan_id on careers
when me() is not null and ((new.is_published and not old.is_published) or (new.store_visible and not old.store_visible)
    or (new.is_published and new.pricing_plan_id is not old.pricing_plan_id)) begin
    select refuse(code) from (select refused_publication(new.id, new.store_visible and not old.store_visible) code) where code is not null;
end;
create trigger bundles_published after update of is_published, store_visible, pricing_plan_id on bundles
when me() is not null and ((new.is_published and not old.is_published) or (new.store_visible and not old.store_visible)
    or (new.is_published and new.pricing_plan_id is not old.pricing_plan_id)) begin
    select refuse(code) from (select refused_publication(new.id, new.store_visible and not old.store_visible) code) where code is not null;
end;
create trigger careers_lasting after update of duration_value, duration_unit on careers
when me() is not null and (new.duration_value, new.duration_unit) is not (old.duration_value, old.duration_unit) begin
    select refuse('requires_annual_plan') from organization_standing where organization_id = new.organization_id and is_monthly and lasts_too_long(new.id);
end;
create trigger careers_lasting_new after insert on careers when me() is not null begin
    select refuse('requires_annual_plan') from organization_standing where organization_id = new.organization_id and is_monthly and lasts_too_long(new.id);
end;

-- Nobody can be enrolled for life. An old plan that says so stays until it is changed.
create trigger pricing_plans_lifetime_insert before insert on pricing_plans when me() is not null and new.access_unit = 'lifetime' begin
    select refuse('lifetime_not_allowed');
end;
create trigger pricing_plans_changed after update of access_value, access_unit on pricing_plans
when me() is not null and (new.access_value, new.access_unit) is not (old.access_value, old.access_unit) begin
    select refuse('lifetime_not_allowed') where new.access_unit = 'lifetime';
    select refuse('requires_annual_plan') from products join organization_standing using (organization_id)
        where pricing_plan_id = new.id and for_sale and is_monthly and lasts_too_long(id);
end;

-- A retired product leaves the store and whatever it was part of.
create trigger programs_retired after update of is_active on programs when old.is_active and not new.is_active begin
    update programs set is_published = false, store_visible = false where id = new.id;
    delete from career_programs where program_id = new.id;
end;
create trigger careers_retired after update of is_active on careers when old.is_active and not new.is_active begin
    update careers set is_published = false, store_visible = false where id = new.id;
end;
create trigger bundles_retired after update of is_active on bundles when old.is_active and not new.is_active begin
    update bundles set is_published = false, store_visible = false where id = new.id;
end;
create trigger program_courses_taken_out after delete on program_courses begin
    update program_courses set prerequisite_course_id = null
        where program_id = old.program_id and prerequisite_course_id = old.course_id;
end;

insert into row_rules (table_name, action, condition) values
    ('pricing_plans', 'read', 'me() is not null'),
    ('pricing_plans', 'insert', 'is_staff(organization_id)'),
    ('pricing_plans', 'update', 'is_staff(organization_id)'),
    ('pricing_plan_extensions', 'read', 'me() is not null'),
    ('programs', 'read', 'is_staff(organization_id) or is_operator() or (me() is not null and is_active and is_published and organization_id in (select organization_id from organizations_selling))'),
    ('programs', 'read', 'is_active and id in (select product_id from my_open_orders)'),
    ('programs', 'read', 'id in (select program_id from my_programs) or me() in (select value from json_each(instructor_ids))'),
    ('programs', 'insert', 'is_staff(organization_id)'),
    ('programs', 'update', 'is_staff(organization_id)'),
    ('program_courses', 'read', 'program_id in (select id from visible_programs)'),
    ('program_courses', 'insert', 'program_id in (select id from programs where keeps_products(organization_id))
        and course_id in (select id from courses where keeps_products(organization_id))'),
    ('program_courses', 'update', 'program_id in (select id from programs where keeps_products(organization_id))'),
    ('program_courses', 'delete', 'program_id in (select id from programs where keeps_products(organization_id))'),
    ('careers', 'read', 'is_staff(organization_id) or is_operator() or (me() is not null and is_active and store_visible and organization_id in (select organization_id from organizations_in_store))'),
    ('careers', 'read', 'id in (select career_id from career_enrollments where user_id = me())'),
    ('careers', 'insert', 'is_staff(organization_id)'),
    ('careers', 'update', 'is_staff(organization_id)'),
    ('career_programs', 'read', 'program_id in (select id from visible_programs)'),
    ('career_programs', 'insert', 'career_id in (select id from careers where keeps_products(organization_id))
        and program_id in (select id from programs where keeps_products(organization_id))'),
    ('career_programs', 'update', 'career_id in (select id from careers where keeps_products(organization_id))'),
    ('career_programs', 'delete', 'career_id in (select id from careers where keeps_products(organization_id))'),
    ('bundles', 'read', 'is_staff(organization_id) or is_operator() or (me() is not null and is_active and is_published and organization_id in (select organization_id from organizations_selling))'),
    ('bundles', 'read', 'is_active and id in (select product_id from my_open_orders)'),
    ('bundles', 'read', 'id in (select bundle_id from bundle_enrollments where user_id = me())'),
    ('bundles', 'insert', 'is_staff(organization_id)'),
    ('bundles', 'update', 'is_staff(organization_id)'),
    ('bundle_items', 'read', 'bundle_id in (select id from bundles where is_staff(organization_id) or (me() is not null and is_active and is_published
            and organization_id in (select organization_id from organizations_selling)))
        or bundle_id in (select bundle_id from bundle_enrollments where user_id = me())'),
    ('bundle_items', 'insert', 'bundle_id in (select id from bundles where keeps_products(organization_id))'),
    ('bundle_items', 'update', 'bundle_id in (select id from bundles where keeps_products(organization_id))'),
    ('bundle_items', 'delete', 'bundle_id in (select id from bundles where keeps_products(organization_id))');
