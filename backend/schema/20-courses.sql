create table courses (
    id uuid not null primary key default (new_id()),
    organization_id uuid references organizations(id) on delete cascade,
    created_by uuid references profiles(id) on delete set null,
    assigned_instructor_id uuid references profiles(id) on delete set null,
    name text not null,
    description text,
    origin text not null default 'institution'
        check (origin in ('institution', 'personal_draft', 'personal_draft_loaned', 'personal_draft_ceded')),
    approval_status text not null default 'draft'
        check (approval_status in ('draft', 'pending_review', 'changes_requested', 'approved')),
    approval_feedback text,
    lifecycle_state text not null default 'active' check (lifecycle_state in ('active', 'archived', 'trashed')),
    is_archived boolean not null default false,
    is_published boolean not null default false,
    in_catalog boolean not null default false,
    store_visible boolean not null default false,
    invite_token uuid unique,
    pricing_plan_id uuid references pricing_plans(id) on delete set null,
    price real,
    currency text,
    modality text not null default 'asincronico' check (modality in ('asincronico', 'sincronico', 'hibrido')),
    content_model text not null default 'fixed' check (content_model in ('fixed', 'evolving')),
    progression_mode text not null default 'free' check (progression_mode in ('free', 'linear')),
    video_seek_locked boolean not null default false,
    max_resubmissions integer,
    chapters json not null default '[]',
    course_files json not null default '[]',
    course_links json not null default '[]',
    presentation json not null default '{}',
    thumbnail_url text,
    poster_url text,
    icon_url text,
    title_logo_url text,
    banner_video_url text,
    card_image_url text,
    master_disabled boolean not null default false,
    master_disabled_reason text,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);

create index courses_created_by on courses (created_by);
create index courses_assigned_instructor on courses (assigned_instructor_id);
create index courses_organization on courses (organization_id);

-- Who works on a course as its author or its teacher. What an institution made is its own: who wrote it goes on only as long as they
-- work there, or are in charge of it.
create view course_teachers as
    select id course_id, assigned_instructor_id user_id from courses where assigned_instructor_id is not null
    union all select id, created_by from courses c where created_by <> coalesce(assigned_instructor_id, '') and (organization_id is null
        or (origin <> 'institution' and assigned_instructor_id is null)
        or created_by in (select user_id from organization_members m
            where m.organization_id = c.organization_id and m.is_active and m.role in ('org_admin', 'coordinator', 'instructor')));

create table course_drafts (
    id uuid not null primary key default (new_id()),
    course_id uuid not null references courses(id) on delete cascade,
    created_by uuid default (me()) references profiles(id) on delete set null,
    author uuid references profiles(id) on delete set null,
    status text not null default 'draft'
        check (status in ('draft', 'pending_review', 'changes_requested', 'approved', 'discarded')),
    name text,
    description text,
    modality text,
    chapters json not null default '[]',
    course_files json not null default '[]',
    course_links json not null default '[]',
    feedback text,
    submitted_at timestamp,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);
create unique index course_drafts_active on course_drafts (course_id)
    where status in ('draft', 'pending_review', 'changes_requested');

create table course_approval_history (
    id uuid not null primary key default (new_id()),
    course_id uuid not null references courses(id) on delete cascade,
    action text not null,
    feedback text,
    performed_by uuid references profiles(id) on delete set null,
    created_at timestamp not null default (now())
);

create table course_agreements (
    id uuid not null primary key default (new_id()),
    course_id uuid not null references courses(id) on delete cascade,
    organization_id uuid not null references organizations(id) on delete cascade,
    instructor_id uuid not null references profiles(id) on delete cascade,
    initiated_by uuid references profiles(id) on delete set null,
    agreement_type text not null check (agreement_type in ('loan', 'cession')),
    status text not null default 'pending' check (status in ('pending', 'active', 'rejected', 'revoked', 'ended')),
    max_students integer check (max_students >= 1),
    notes text,
    initiated_at timestamp not null default (now()),
    responded_at timestamp,
    activated_at timestamp,
    expires_at timestamp,
    ended_at timestamp
);

create table course_assignment_settings (
    course_id uuid not null primary key references courses(id) on delete cascade,
    grading_type text not null default 'states',
    pass_min integer not null default 80,
    correction_min integer not null default 40,
    max_resubmissions integer check (max_resubmissions >= 0),
    updated_at timestamp not null default (now()),
    constraint course_assignment_settings_scale_check
        check (pass_min between 1 and 100 and correction_min between 0 and 100 and correction_min < pass_min)
);

create table course_folders (
    id uuid not null primary key default (new_id()),
    instructor_id uuid not null references profiles(id) on delete cascade,
    name text not null,
    sort_order integer not null default 0,
    created_at timestamp not null default (now())
);

-- folder_id may outlive its folder: such a course shows in the main list.
create table course_folder_items (
    instructor_id uuid not null references profiles(id) on delete cascade,
    course_id uuid not null references courses(id) on delete cascade,
    folder_id uuid,
    sort_order integer not null default 0,
    primary key (instructor_id, course_id)
);

-- The chapters as rows, kept from courses.chapters.
create table modules (
    id uuid not null primary key default (new_id()),
    course_id uuid not null references courses(id) on delete cascade,
    name text,
    description text,
    sort_order integer not null default 0,
    is_active boolean not null default true
);

create table sections (
    id uuid not null primary key default (new_id()),
    module_id uuid not null references modules(id) on delete cascade,
    name text,
    sort_order integer not null default 0,
    is_default boolean not null default true
);

create table steps (
    id uuid not null primary key,
    external_id text,
    course_id uuid not null references courses(id) on delete cascade,
    section_id uuid not null references sections(id) on delete cascade,
    name text,
    type text,
    is_required boolean not null default true,
    duration_minutes integer,
    video_id text,
    video_source text,
    video_url text,
    completion_threshold_percent integer not null default 90,
    sort_order integer not null default 0
);

create table live_classes (
    id uuid not null primary key default (new_id()),
    step_id uuid not null unique references steps(id) on delete cascade,
    title text,
    description text,
    scheduled_at timestamp,
    duration_minutes integer,
    status text not null default 'scheduled'
        check (status in ('scheduled', 'open', 'in_progress', 'ended', 'cancelled')),
    recording_allowed boolean not null default false,
    recording_url text,
    livekit_room_name text
);

create trigger courses_new_chapters after insert on courses when new.chapters <> '[]' begin
    update courses set chapters = chapters where id = new.id;
end;

create trigger courses_chapters after update of chapters on courses begin
    delete from modules where course_id = new.id
        and sort_order not in (select key from json_each(new.chapters));
    insert into modules (course_id, sort_order)
        select new.id, key from json_each(new.chapters)
        where key not in (select sort_order from modules where course_id = new.id);
    update modules set name = (select value ->> 'title' from json_each(new.chapters) where key = modules.sort_order)
        where course_id = new.id;
    insert into sections (module_id)
        select id from modules where course_id = new.id
        and id not in (select module_id from sections where is_default);

    insert into steps (id, external_id, course_id, section_id, name, type, is_required, duration_minutes, video_id, video_source, video_url, sort_order)
        select s.value ->> 'id', s.value ->> 'id', new.id,
            (select x.id from sections x join modules m on m.id = x.module_id
                where m.course_id = new.id and m.sort_order = c.key and x.is_default),
            s.value ->> 'title',
            iif(s.value ->> 'type' = 'article', 'text', s.value ->> 'type'),
            coalesce(s.value ->> 'prerequisite', s.value ->> '$.config.is_required', true),
            coalesce(s.value ->> '$.config.duration_minutes', (cast(s.value ->> '$.config.duration_seconds' as integer) + 59) / 60),
            s.value ->> '$.config.video_id', s.value ->> '$.config.video_source', s.value ->> '$.config.link_embed_url',
            c.key * 1000 + s.key
        from json_each(new.chapters) c, json_each(c.value, '$.steps') s
        where s.value ->> 'id' is not null
        on conflict (id) do update set
            section_id = iif((select module_id from sections where id = steps.section_id)
                = (select module_id from sections where id = excluded.section_id), steps.section_id, excluded.section_id),
            name = excluded.name, type = excluded.type, is_required = excluded.is_required,
            duration_minutes = excluded.duration_minutes, video_id = excluded.video_id,
            video_source = excluded.video_source, video_url = excluded.video_url, sort_order = excluded.sort_order
            where steps.course_id = excluded.course_id;
    delete from steps where course_id = new.id and id not in (
        select s.value ->> 'id' from json_each(new.chapters) c, json_each(c.value, '$.steps') s where s.value ->> 'id' is not null);

    insert into assignments (course_id, step_id, title, instructions, due_mode, due_date, due_days_after_access, certificate_required)
        select new.id, s.value ->> 'id', s.value ->> '$.config.assignment_title',
            coalesce(nullif(s.value ->> '$.config.content_delta', ''), s.value ->> '$.config.content'),
            coalesce(s.value ->> '$.config.due_mode', 'none'), s.value ->> '$.config.due_date', s.value ->> '$.config.due_days_after_access',
            coalesce(s.value ->> '$.config.certificate_required', false)
        from json_each(new.chapters) c, json_each(c.value, '$.steps') s
        where s.value ->> 'type' = 'assignment' and trim(s.value ->> '$.config.assignment_title') <> ''
            and s.value ->> 'id' in (select id from steps where course_id = new.id)
        on conflict (step_id) do update set
            title = excluded.title, instructions = excluded.instructions, due_mode = excluded.due_mode,
            due_date = excluded.due_date, due_days_after_access = excluded.due_days_after_access,
            certificate_required = excluded.certificate_required;
    -- Without a title it isn't shown, but what was handed in stays.
    update assignments set title = null, certificate_required = false where course_id = new.id and step_id in (
        select s.value ->> 'id' from json_each(new.chapters) c, json_each(c.value, '$.steps') s
        where coalesce(trim(s.value ->> '$.config.assignment_title'), '') = '');

    insert into live_classes (step_id, title, description, scheduled_at, duration_minutes, recording_allowed)
        select s.value ->> 'id', coalesce(s.value ->> '$.config.title', s.value ->> 'title'), s.value ->> '$.config.description',
            s.value ->> '$.config.scheduled_at', s.value ->> '$.config.duration_minutes', coalesce(s.value ->> '$.config.recording_allowed', false)
        from json_each(new.chapters) c, json_each(c.value, '$.steps') s
        where s.value ->> 'type' = 'live_class' and s.value ->> 'id' in (select id from steps where course_id = new.id)
        on conflict (step_id) do update set
            title = excluded.title, description = excluded.description, scheduled_at = excluded.scheduled_at,
            duration_minutes = excluded.duration_minutes, recording_allowed = excluded.recording_allowed;
end;

-- Who edits a course never approves, sells or moves it to another institution on their own.
create trigger courses_rights before update of
    organization_id, origin, approval_status, is_published, in_catalog, store_visible, pricing_plan_id, price on courses
when me() is not null and not is_operator()
    and not coalesce(is_staff(new.organization_id), false) and not coalesce(is_staff(old.organization_id), false)
    and ((new.organization_id, new.origin, new.is_published, new.in_catalog, new.store_visible, new.pricing_plan_id, new.price)
          is not (old.organization_id, old.origin, old.is_published, old.in_catalog, old.store_visible, old.pricing_plan_id, old.price)
        or (new.approval_status <> old.approval_status and 'approved' in (new.approval_status, old.approval_status)))
begin
    select refuse('42501', 'not_authorized', 403);
end;

create trigger courses_moderated before update of master_disabled, master_disabled_reason on courses
when me() is not null and not is_operator()
    and (new.master_disabled, new.master_disabled_reason) is not (old.master_disabled, old.master_disabled_reason)
begin
    select refuse('42501', 'not_authorized', 403);
end;

-- What students learn from changes with an approved draft. An author may only take a video out that is no more.
create trigger courses_content before update of chapters, course_files, course_links on courses
when me() is not null and old.approval_status in ('approved', 'pending_review') and old.origin <> 'personal_draft'
    and not exists (select 1 from course_drafts where course_id = new.id and status = 'pending_review' and is_staff(new.organization_id)
        and (chapters, course_files, course_links) = (new.chapters, new.course_files, new.course_links))
    and ((new.course_files, new.course_links) <> (old.course_files, old.course_links)
        or exists (select fullkey, atom from json_tree(new.chapters) except select fullkey, atom from json_tree(old.chapters))
        or exists (select 1 from (select fullkey from json_tree(old.chapters) except select fullkey from json_tree(new.chapters))
            where old.chapters ->> (substr(fullkey, 1, instr(fullkey, '].config.')) || '.type') is not 'video'))
begin
    select refuse('42501', 'not_authorized', 403);
end;

create trigger course_drafts_content before update of chapters, course_files, course_links on course_drafts
when me() is not null and old.status not in ('draft', 'changes_requested') begin
    select refuse('Draft is not in editable state');
end;

create trigger course_drafts_new before insert on course_drafts when me() is not null begin
    select refuse('Course is not approved') from courses where id = new.course_id and approval_status <> 'approved';
    select refuse('Course already has an active draft') from course_drafts
        where course_id = new.course_id and status in ('draft', 'pending_review', 'changes_requested');
end;

create trigger course_drafts_sent after update of status on course_drafts
when me() is not null and new.status in ('pending_review', 'discarded') begin
    select refuse('Draft is not in editable state') where old.status not in ('draft', 'changes_requested');
    select refuse('Fixed course with students: no structural changes') where new.status = 'pending_review' and refused_structure(new.id);
end;

create trigger courses_limit before insert on courses
when me() is not null and new.organization_id is not null
    and (select count(*) from courses where organization_id = new.organization_id and lifecycle_state <> 'trashed')
        >= (select max_courses from tvlo_plans where code = (select plan_code from organizations where id = new.organization_id))
begin
    select refuse('PT402', json_object('message', 'plan_limit', 'details', 'max_courses'));
end;

create trigger course_agreements_new before insert on course_agreements
when me() is not null and exists (select 1 from course_agreements
    where course_id = new.course_id and status in ('pending', 'active'))
begin
    select refuse((select iif(status = 'pending', 'agreement_already_sent', 'agreement_already_active')
        from course_agreements where course_id = new.course_id and status in ('pending', 'active')));
end;

create trigger course_drafts_rights before update of status on course_drafts
when me() is not null and new.status = 'approved' and old.status <> 'approved'
    and not coalesce((select is_staff(organization_id) from courses where id = new.course_id), false)
begin
    select refuse('42501', 'not_authorized', 403);
end;

-- What was offered is accepted as it is, and only while it is offered.
create trigger course_agreements_rights before update on course_agreements
when me() is not null
    and ((new.course_id, new.organization_id, new.instructor_id, new.agreement_type, new.max_students, new.expires_at)
          is not (old.course_id, old.organization_id, old.instructor_id, old.agreement_type, old.max_students, old.expires_at)
        or (new.status in ('pending', 'active') and new.status <> old.status
            and not (old.status = 'pending' and is_staff(new.organization_id))))
begin
    select refuse('42501', 'not_authorized', 403);
end;

insert into row_rules (table_name, action, condition) values
    ('courses', 'read', 'is_operator() or (is_open_to_team(organization_id)
        and (id in (select course_id from course_teachers where user_id = me()) or is_staff(organization_id)))'),
    ('courses', 'read', 'takes_course(id)'),
    ('courses', 'read', 'id in (select course_id from course_agreements where status = ''pending'' and is_staff(organization_id))'),
    ('courses', 'insert', 'is_open_to_team(organization_id) and created_by = me() and approval_status = ''draft'' and not is_published and not in_catalog and not store_visible
        and (organization_id is null or organization_id in (select organization_id from my_memberships where role <> ''student''))'),
    ('courses', 'update', 'edits_course(id)'),
    ('courses', 'delete', 'created_by = me() and organization_id is null'),
    ('course_drafts', 'read', 'edits_course(course_id)'),
    ('course_drafts', 'insert', 'edits_course(course_id) and status in (''draft'', ''pending_review'')'),
    ('course_drafts', 'update', 'edits_course(course_id)'),
    ('course_drafts', 'delete', 'edits_course(course_id)'),
    ('course_approval_history', 'read', 'edits_course(course_id)'),
    ('course_approval_history', 'insert', 'performed_by = me() and edits_course(course_id)'),
    ('course_agreements', 'read', 'instructor_id = me() or is_staff(organization_id)'),
    ('course_agreements', 'insert', 'instructor_id = me() and status = ''pending'' and course_id in (select id from courses where created_by = me())'),
    ('course_agreements', 'update', 'instructor_id = me() or is_staff(organization_id)'),
    ('course_assignment_settings', 'read', 'edits_course(course_id) or takes_course(course_id)'),
    ('course_assignment_settings', 'insert', 'edits_course(course_id)'),
    ('course_assignment_settings', 'update', 'edits_course(course_id)'),
    ('course_folders', 'read', 'instructor_id = me()'),
    ('course_folders', 'insert', 'instructor_id = me()'),
    ('course_folders', 'update', 'instructor_id = me()'),
    ('course_folders', 'delete', 'instructor_id = me()'),
    ('course_folder_items', 'read', 'instructor_id = me()'),
    ('course_folder_items', 'insert', 'instructor_id = me()'),
    ('course_folder_items', 'update', 'instructor_id = me()'),
    ('course_folder_items', 'delete', 'instructor_id = me()'),
    ('modules', 'read', 'edits_course(course_id) or takes_course(course_id)'),
    ('sections', 'read', 'module_id in (select id from modules where edits_course(course_id) or takes_course(course_id))'),
    ('steps', 'read', 'edits_course(course_id) or takes_course(course_id)'),
    ('live_classes', 'read', 'step_id in (select id from steps where edits_course(course_id) or takes_course(course_id))');

-- Nobody reads a quiz's right answers before answering it.
insert into column_rules (table_name, column_name, shown) values
    ('courses', 'chapters', 'iif(edits_course(id) or is_operator(), chapters, without_answers(chapters))');
