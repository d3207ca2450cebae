create table step_progress (
    user_id uuid not null references profiles(id) on delete cascade,
    step_id uuid not null references steps(id) on delete cascade,
    course_id uuid not null references courses(id) on delete cascade,
    status text check (status in ('in_progress', 'completed')),
    started_at timestamp,
    completed_at timestamp,
    last_accessed_at timestamp,
    video_position_seconds real,
    video_max_seconds real,
    video_completed boolean not null default false,
    primary key (user_id, step_id)
);

-- Assignments and quizzes are completed by handing them in, not by the client's word.
create trigger step_progress_earned_insert before insert on step_progress
when new.user_id = me() and new.status = 'completed' and not step_is_passed(new.step_id) begin
    select refuse('42501', 'not_authorized', 403);
end;
create trigger step_progress_earned_update before update of status on step_progress
when new.user_id = me() and new.status = 'completed' and old.status is not 'completed' and not step_is_passed(new.step_id) begin
    select refuse('42501', 'not_authorized', 403);
end;

create trigger step_progress_max_insert after insert on step_progress when new.video_position_seconds > 0 begin
    update step_progress set video_max_seconds = max(coalesce(video_max_seconds, 0), video_position_seconds)
        where (user_id, step_id) = (new.user_id, new.step_id);
end;
create trigger step_progress_max_update after update of video_position_seconds on step_progress
when new.video_position_seconds > coalesce(new.video_max_seconds, 0) begin
    update step_progress set video_max_seconds = video_position_seconds where (user_id, step_id) = (new.user_id, new.step_id);
end;

create table assignments (
    id uuid not null primary key default (new_id()),
    course_id uuid not null references courses(id) on delete cascade,
    step_id uuid not null unique references steps(id) on delete cascade,
    title text,
    instructions text,
    due_mode text not null default 'none',
    due_date timestamp,
    due_days_after_access integer,
    certificate_required boolean not null default false
);

create table assignment_submissions (
    id uuid not null primary key default (new_id()),
    assignment_id uuid not null references assignments(id) on delete cascade,
    user_id uuid not null references profiles(id) on delete cascade,
    attempt_number integer not null default 1,
    status text not null default 'draft' check (status in
        ('draft', 'submitted', 'in_review', 'approved', 'failed', 'needs_correction', 'not_accepted')),
    grade real check (grade between 0 and 100),
    review_notes text,
    not_accepted_reason_code text
        check (not_accepted_reason_code in ('wrong_format', 'missing_files', 'unreadable', 'off_topic', 'other')),
    not_accepted_notes text,
    submitted_at timestamp,
    result_at timestamp,
    created_at timestamp not null default (now()),
    unique (assignment_id, user_id, attempt_number)
);

create table quiz_attempts (
    id uuid not null primary key default (new_id()),
    step_id uuid not null references steps(id) on delete cascade,
    user_id uuid not null references profiles(id) on delete cascade,
    number integer not null,
    answers json not null default '{}',
    marks json not null default '{}', -- right or wrong by question
    score real not null,
    total real not null,
    percent real not null,
    passed boolean not null,
    created_at timestamp not null default (now()),
    unique (step_id, user_id, number)
);

-- How far everybody got in what they may take.
create view course_progress as
    select user_id, course_id,
        (select count(*) from assignments a where a.course_id = p.course_id and a.certificate_required) tp_total,
        (select count(*) from assignments a where a.course_id = p.course_id and a.certificate_required
            and exists (select 1 from assignment_submissions where assignment_id = a.id and user_id = p.user_id and status = 'approved')) tp_done,
        (select count(*) from playable_steps s where s.course_id = p.course_id and s.is_owed and s.type <> 'assignment') steps_total,
        (select count(*) from playable_steps s join step_progress d on d.step_id = s.id
            where s.course_id = p.course_id and s.is_owed and s.type <> 'assignment' and d.user_id = p.user_id and d.status = 'completed') steps_done
    from (select distinct user_id, course_id from course_access) p;

-- A quiz that asks nothing is owed by nobody, and counts nowhere.
create view playable_steps as
    select *, is_required and not is_empty is_owed from (
        select s.*, s.type = 'quiz' and coalesce(json_array_length(quiz_of(s.id), '$.questions'), 0) = 0 is_empty
        from steps s join sections x on x.id = s.section_id join modules m on m.id = x.module_id
        where m.is_active and (s.type in ('video', 'text', 'live', 'live_class', 'quiz', 'download')
            or (s.type = 'assignment' and s.id in (select step_id from assignments where title is not null))));

create table playback_sessions (
    id uuid not null primary key default (new_id()),
    user_id uuid not null references profiles(id) on delete cascade,
    login_session_id uuid references login_sessions(id) on delete set null,
    course_id uuid references courses(id) on delete cascade,
    video_id uuid references videos(id) on delete cascade,
    started_at timestamp not null default (now()),
    last_seen timestamp not null default (now()),
    closed_at timestamp
);

insert into row_rules (table_name, action, condition) values
    ('step_progress', 'read', 'user_id = me() or edits_course(course_id)'),
    ('step_progress', 'insert', 'user_id = me() and takes_course(course_id) and step_id in (select id from steps where course_id = step_progress.course_id)'),
    ('step_progress', 'update', 'user_id = me() and takes_course(course_id) and step_id in (select id from steps where course_id = step_progress.course_id)'),
    ('assignments', 'read', 'edits_course(course_id) or (title is not null and takes_course(course_id))'),
    ('assignment_submissions', 'read', 'user_id = me() or (status <> ''draft'' and edits_course((select course_id from assignments where id = assignment_id)))');
