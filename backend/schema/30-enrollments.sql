create table course_enrollments (
    id uuid not null primary key default (new_id()),
    user_id uuid references profiles(id) on delete cascade,
    course_id uuid not null references courses(id) on delete cascade,
    organization_id uuid references organizations(id) on delete cascade,
    pricing_plan_id uuid references pricing_plans(id) on delete set null,
    status text not null default 'awaiting_proof'
        check (status in ('pending', 'awaiting_proof', 'in_review', 'approved', 'suspended', 'expired', 'cancelled')),
    enrolled_at timestamp not null default (now()),
    starts_at timestamp,
    ends_at timestamp,
    approved_at timestamp,
    approved_by uuid references profiles(id) on delete set null,
    expired_at timestamp,
    cancelled_at timestamp,
    cancelled_reason text,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);
create index course_enrollments_user on course_enrollments (user_id);
create index course_enrollments_organization on course_enrollments (organization_id, user_id);
create index course_enrollments_course on course_enrollments (course_id, user_id);

create table program_enrollments (
    id uuid not null primary key default (new_id()),
    user_id uuid references profiles(id) on delete cascade,
    program_id uuid not null references programs(id) on delete cascade,
    organization_id uuid references organizations(id) on delete cascade,
    pricing_plan_id uuid references pricing_plans(id) on delete set null,
    status text not null default 'awaiting_proof'
        check (status in ('pending', 'awaiting_proof', 'in_review', 'approved', 'suspended', 'expired', 'cancelled')),
    enrolled_at timestamp not null default (now()),
    starts_at timestamp,
    ends_at timestamp,
    approved_at timestamp,
    approved_by uuid references profiles(id) on delete set null,
    expired_at timestamp,
    cancelled_at timestamp,
    cancelled_reason text,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);
create index program_enrollments_user on program_enrollments (user_id);
create index program_enrollments_organization on program_enrollments (organization_id, user_id);
create index program_enrollments_program on program_enrollments (program_id, user_id);

create table career_enrollments (
    id uuid not null primary key default (new_id()),
    user_id uuid references profiles(id) on delete cascade,
    career_id uuid not null references careers(id) on delete cascade,
    organization_id uuid references organizations(id) on delete cascade,
    pricing_plan_id uuid references pricing_plans(id) on delete set null,
    status text not null default 'awaiting_proof'
        check (status in ('pending', 'awaiting_proof', 'in_review', 'approved', 'suspended', 'expired', 'cancelled')),
    enrolled_at timestamp not null default (now()),
    starts_at timestamp,
    ends_at timestamp,
    approved_at timestamp,
    approved_by uuid references profiles(id) on delete set null,
    expired_at timestamp,
    cancelled_at timestamp,
    cancelled_reason text,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);
create index career_enrollments_user on career_enrollments (user_id);
create index career_enrollments_organization on career_enrollments (organization_id, user_id);
create index career_enrollments_career on career_enrollments (career_id, user_id);

create table bundle_enrollments (
    id uuid not null primary key default (new_id()),
    user_id uuid references profiles(id) on delete cascade,
    bundle_id uuid not null references bundles(id) on delete cascade,
    organization_id uuid references organizations(id) on delete cascade,
    pricing_plan_id uuid references pricing_plans(id) on delete set null,
    status text not null default 'awaiting_proof'
        check (status in ('pending', 'awaiting_proof', 'in_review', 'approved', 'suspended', 'expired', 'cancelled')),
    enrolled_at timestamp not null default (now()),
    starts_at timestamp,
    ends_at timestamp,
    approved_at timestamp,
    approved_by uuid references profiles(id) on delete set null,
    expired_at timestamp,
    cancelled_at timestamp,
    cancelled_reason text,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);
create index bundle_enrollments_user on bundle_enrollments (user_id);
create index bundle_enrollments_organization on bundle_enrollments (organization_id, user_id);
create index bundle_enrollments_bundle on bundle_enrollments (bundle_id, user_id);

create view enrollments as
    select 'course' kind, id, user_id, course_id product_id, organization_id, pricing_plan_id, status, enrolled_at, starts_at, ends_at from course_enrollments
    union all
    select 'program' kind, id, user_id, program_id product_id, organization_id, pricing_plan_id, status, enrolled_at, starts_at, ends_at from program_enrollments
    union all
    select 'career' kind, id, user_id, career_id product_id, organization_id, pricing_plan_id, status, enrolled_at, starts_at, ends_at from career_enrollments
    union all
    select 'bundle' kind, id, user_id, bundle_id product_id, organization_id, pricing_plan_id, status, enrolled_at, starts_at, ends_at from bundle_enrollments;

create view active_enrollments as
    select * from enrollments where status = 'approved'
        and (starts_at is null or starts_at <= now()) and (ends_at is null or ends_at > now());

-- The courses that a product opens. A retired one opens nothing; a program that a bundle was sold with stays in it.
create view product_courses as select distinct kind, product_id, course_id from product_ways;

-- The same, once for each way that leads from the product to the course: much faster to look one up in.
create view product_ways as
    select 'course' kind, id product_id, id course_id from courses
    union all select 'program', program_id, course_id from program_courses join programs p on p.id = program_id where p.is_active
    union all select 'career', career_id, course_id from career_programs join program_courses using (program_id)
        join careers k on k.id = career_id where k.is_active
    union all select 'bundle', bundle_id, i.course_id from bundle_items i join bundles b on b.id = i.bundle_id where b.is_active and i.course_id is not null
    union all select 'bundle', bundle_id, p.course_id from bundle_items i join bundles b on b.id = i.bundle_id
        join program_courses p on p.program_id = i.program_id where b.is_active;

-- Who may take which course now. One that opens on a later day opens then, also within something else.
create view course_access as select distinct * from course_access_ways;

create view course_access_ways as
    select e.user_id, p.course_id, e.kind, e.product_id, e.organization_id, e.starts_at, e.enrolled_at, e.ends_at
    from active_enrollments e join product_ways p using (kind, product_id) join courses c on c.id = p.course_id
    where not c.master_disabled and not out_of_store(c.organization_id)
        and not exists (select 1 from organization_standing where organization_id = e.organization_id and not is_teaching)
        and not exists (select 1 from student_restrictions where (organization_id, user_id) = (e.organization_id, e.user_id))
        and (e.kind = 'course' or not exists (select 1 from pending_releases r where (r.product_type, r.product_id) = ('course', p.course_id)));

create view my_programs as
    select program_id from program_enrollments where user_id = me()
    union select program_id from career_enrollments join career_programs using (career_id) where user_id = me()
    union select program_id from bundle_enrollments join bundle_items using (bundle_id) where user_id = me() and program_id is not null;

create view visible_programs as
    select id from programs where is_staff(organization_id) or is_operator() or (me() is not null and is_active and is_published)
        or (is_active and id in (select product_id from my_open_orders)) or id in (select program_id from my_programs) or me() in (select value from json_each(instructor_ids));

-- Who has something to learn. Each part comes in order from an index: there may be a hundred thousand.
create view people_learning as
    select user_id from organization_members where is_active and role = 'student'
    union select user_id from course_enrollments union select user_id from program_enrollments
    union select user_id from career_enrollments union select user_id from bundle_enrollments;
-- Who is something else on the platform, and who of them works for an institution or teaches.
create view people_working as
    select user_id, role in ('org_admin', 'coordinator', 'instructor') is_staff from organization_members where is_active and role in ('org_admin', 'coordinator', 'instructor', 'guest')
    union select user_id, true from instructor_profiles union select id, false from profiles where is_master;

insert into row_rules (table_name, action, condition) values
    ('course_enrollments', 'read', 'user_id = me() or is_staff(organization_id) or is_operator()'),
    ('program_enrollments', 'read', 'user_id = me() or is_staff(organization_id) or is_operator()'),
    ('career_enrollments', 'read', 'user_id = me() or is_staff(organization_id) or is_operator()'),
    ('bundle_enrollments', 'read', 'user_id = me() or is_staff(organization_id) or is_operator()'),
    ('course_enrollments', 'read', 'course_id in (select course_id from course_teachers where user_id = me())');

-- What an institution uses of each limit of its plan. Its students are those whom list_org_users calls active.
create view organization_usage as
    select id organization_id,
        (select count(*) from organization_members where organization_id = o.id and is_active and role = 'org_admin') max_admins,
        (select count(*) from organization_members where organization_id = o.id and is_active and role = 'coordinator') max_coordinators,
        (select count(*) from organization_members where organization_id = o.id and is_active and role = 'instructor') max_instructors,
        (select count(distinct user_id) from enrollments where organization_id = o.id and status = 'approved' and (ends_at is null or ends_at > now())
            and user_id not in (select user_id from student_restrictions where organization_id = o.id)) max_students,
        (select count(*) from courses where organization_id = o.id and lifecycle_state <> 'trashed') max_courses,
        (select round(coalesce(sum(file_size_bytes), 0) / 1e9, 2) from videos where id in
            (select video_id from course_videos join courses c on c.id = course_id where c.organization_id = o.id)) max_video_storage_gb,
        (select round(coalesce(sum(size_bytes), 0) / 1e9, 2) from org_storage_files where organization_id = o.id) max_files_storage_gb
    from organizations o;
