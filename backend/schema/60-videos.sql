create table video_folders (
    id uuid not null primary key default (new_id()),
    instructor_id uuid not null references profiles(id) on delete cascade,
    parent_id uuid references video_folders(id) on delete cascade,
    name text,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);

create table videos (
    id uuid not null primary key default (new_id()),
    instructor_id uuid not null references profiles(id) on delete cascade,
    folder_id uuid references video_folders(id) on delete set null,
    file_name text,
    display_name text,
    file_size_bytes integer,
    duration_seconds integer,
    bunny_video_id text,
    bunny_status text default 'pending_upload',
    bunny_thumbnail_url text,
    bunny_deleted_at timestamp,
    thumbnail_url text,
    error_message text,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);

create table course_videos (
    course_id uuid not null references courses(id) on delete cascade,
    video_id uuid not null references videos(id) on delete cascade,
    created_at timestamp not null default (now()),
    primary key (course_id, video_id)
);

insert into row_rules (table_name, action, condition) values
    ('video_folders', 'read', 'instructor_id = me()'),
    ('video_folders', 'insert', 'instructor_id = me()'),
    ('video_folders', 'update', 'instructor_id = me()'),
    ('video_folders', 'delete', 'instructor_id = me()'),
    ('videos', 'read', 'instructor_id = me() or exists (select 1 from course_videos where video_id = videos.id and edits_course(course_id))'),
    ('videos', 'update', 'instructor_id = me() and (folder_id is null or folder_id in (select id from video_folders where instructor_id = me()))'),
    ('course_videos', 'read', 'edits_course(course_id) or video_id in (select id from videos where instructor_id = me())'),
    ('course_videos', 'insert', 'edits_course(course_id) and video_id in (select id from videos where instructor_id = me())'),
    ('course_videos', 'delete', 'edits_course(course_id)');

-- Each instructor's library at the video service, and whether its settings are in place.
create table video_libraries (
    instructor_id uuid not null primary key references profiles(id) on delete cascade,
    has_key boolean not null default true,
    has_referrers boolean not null default true
);
create trigger instructors_get_a_library after insert on instructor_profiles begin
    insert or ignore into video_libraries (instructor_id) values (new.user_id);
end;

-- What students were sent of an institution's videos, by day. Nobody's is what belongs to no institution.
create table video_deliveries (
    organization_id uuid references organizations(id) on delete cascade,
    day date not null,
    bytes integer not null
);
create index video_deliveries_day on video_deliveries (day, organization_id);
