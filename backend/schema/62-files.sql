create table resource_folders (
    id uuid not null primary key default (new_id()),
    instructor_id uuid not null references profiles(id) on delete cascade,
    parent_id uuid references resource_folders(id) on delete cascade,
    course_id uuid references courses(id) on delete set null,
    name text not null check (length(name) <= 120),
    system_kind text check (system_kind in ('courses_root', 'onedrive_root', 'onedrive')),
    onedrive_item_id text,
    created_at timestamp not null default (now())
);

create table org_storage_files (
    id uuid not null primary key default (new_id()),
    instructor_id uuid references profiles(id) on delete cascade,
    organization_id uuid references organizations(id) on delete set null,
    course_id uuid references courses(id) on delete set null,
    folder_id uuid references resource_folders(id) on delete set null,
    file_type text not null check (file_type in
        ('resource', 'assignment_material', 'assignment', 'assignment_correction', 'forum_attachment', 'certificate')),
    assignment_key text,
    original_name text,
    size_bytes integer,
    status text not null default 'ready' check (status in ('pending', 'uploaded', 'scanning', 'rejected', 'ready', 'deleting')),
    onedrive_item_id text,
    created_at timestamp not null default (now())
);
create index org_storage_files_key on org_storage_files (assignment_key);

create trigger forum_files_stored after insert on org_storage_files when new.file_type = 'forum_attachment' and new.status = 'ready' begin
    select broadcast('forum:' || forum_of(topic_id), 'changed') from forum_posts where id = new.assignment_key;
end;
create trigger forum_files_ready after update of status on org_storage_files when new.file_type = 'forum_attachment' and new.status = 'ready' begin
    select broadcast('forum:' || forum_of(topic_id), 'changed') from forum_posts where id = new.assignment_key;
end;

-- The parts of an upload that still runs, each stored as a file of its own.
create table org_storage_parts (
    file_id uuid not null references org_storage_files(id) on delete cascade,
    part_number integer not null,
    part_id uuid not null default (new_id()),
    primary key (file_id, part_number)
);

-- Pictures of people's profiles.
create table profile_images (
    file_id uuid not null primary key references files(id) on delete cascade,
    user_id uuid not null references profiles(id) on delete cascade,
    kind text not null check (kind in ('avatar', 'badge'))
);

-- Where the files and folders that a course shows its students are named.
create view course_materials as
    select id course_id, organization_id, created_by, assigned_instructor_id, chapters || course_files
        || coalesce(thumbnail_url, '') || coalesce(poster_url, '') || coalesce(icon_url, '') || coalesce(title_logo_url, '') named
    from courses;

create table onedrive_connections (
    user_id uuid not null primary key references profiles(id) on delete cascade,
    status text not null default 'connected',
    account_name text,
    account_kind text,
    root_item_id text,
    root_name text,
    last_error text,
    connected_at timestamp not null default (now()),
    last_sync_at timestamp,
    sync_requested_at timestamp
);

-- The cloud drive itself, the same for whoever signs in. What has no sample is a folder.
create table drive_items (
    id text not null primary key,
    parent_id text references drive_items(id) on delete cascade,
    name text not null,
    sample text,
    size_bytes integer
);
insert into drive_items (id, name) values ('root', 'OneDrive');

create table onedrive_items (
    id uuid not null primary key default (new_id()),
    user_id uuid not null references profiles(id) on delete cascade,
    item_id text references drive_items(id) on delete cascade,
    name text,
    size_bytes integer,
    state text not null default 'pending' check (state in
        ('pending', 'copying', 'ready', 'detach', 'not_allowed', 'too_large', 'quota', 'held', 'error'))
);

-- A file that a course uses stays when its folder goes, but what a course shows as a folder would be gone.
create trigger resource_folders_in_use before delete on resource_folders
when me() is not null and old.system_kind is null and is_in_course(old.id) begin
    select refuse('folder_in_use');
end;

insert into row_rules (table_name, action, condition) values
    ('resource_folders', 'read', 'instructor_id = me()'),
    ('resource_folders', 'insert', 'is_own_folder(id)'),
    ('resource_folders', 'update', 'is_own_folder(id)'),
    ('resource_folders', 'delete', 'is_own_folder(id)'),
    ('org_storage_files', 'read', 'instructor_id = me() or reads_file(id)'),
    ('onedrive_connections', 'read', 'user_id = me()'),
    ('onedrive_items', 'read', 'user_id = me()');

-- What the operator has agreed with an instructor, in place of what everybody may keep.
create table instructor_quotas (instructor_id uuid not null primary key references profiles(id) on delete cascade, bytes integer not null);

-- What instructors keep in their library, and how much they may: publishing a course raises it.
create view instructors_storage as
    select id instructor_id, used_bytes, video_bytes, published, override_bytes, default_bytes, coalesce(override_bytes, default_bytes) quota_bytes
    from (select *, iif(published, 50000000000, 5000000000) default_bytes from (
        select id, (select coalesce(sum(size_bytes), 0) from org_storage_files where instructor_id = p.id) used_bytes,
            (select coalesce(sum(file_size_bytes), 0) from videos where instructor_id = p.id and bunny_deleted_at is null) video_bytes,
            (select bytes from instructor_quotas where instructor_id = p.id) override_bytes,
            exists (select 1 from courses where p.id in (created_by, assigned_instructor_id) and is_published) published
        from profiles p));
create view instructor_storage as select used_bytes, video_bytes, published, quota_bytes from instructors_storage where instructor_id = me();

-- Pictures that institutions have uploaded: logos, templates of certificates, logos of accreditations.
create table organization_images (
    file_id uuid not null primary key references files(id) on delete cascade,
    organization_id uuid not null references organizations(id) on delete cascade,
    variant text not null,
    url text not null unique
);
