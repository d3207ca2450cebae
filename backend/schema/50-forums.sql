create table forums (
    id uuid not null primary key default (new_id()),
    course_id uuid unique references courses(id) on delete cascade,
    organization_id uuid references organizations(id) on delete cascade,
    title text,
    is_active boolean not null default true,
    created_at timestamp not null default (now())
);

create trigger courses_get_a_forum after update of approval_status on courses when new.approval_status = 'approved' begin
    insert or ignore into forums (course_id, organization_id, title) values (new.id, new.organization_id, new.name);
end;

-- Every question has a category; the general one, which each forum has, is not named to people.
create table forum_categories (
    id uuid not null primary key default (new_id()),
    forum_id uuid not null references forums(id) on delete cascade,
    name text not null check (length(name) between 1 and 40),
    is_general boolean not null default false,
    created_at timestamp not null default (now())
);
create unique index forum_categories_general on forum_categories (forum_id) where is_general;

create trigger forums_general_category after insert on forums begin
    insert into forum_categories (forum_id, name, is_general) values (new.id, 'General', true);
end;

create table forum_topics (
    id uuid not null primary key default (new_id()),
    category_id uuid not null references forum_categories(id) on delete cascade,
    author_id uuid not null references profiles(id) on delete cascade,
    title text,
    is_locked boolean not null default false,
    is_resolved boolean not null default false,
    resolved_at timestamp,
    resolved_by uuid references profiles(id) on delete set null,
    created_at timestamp not null default (now())
);

create table forum_posts (
    id uuid not null primary key default (new_id()),
    topic_id uuid not null references forum_topics(id) on delete cascade,
    author_id uuid not null references profiles(id) on delete cascade,
    body text check (length(trim(body)) between 1 and 20000),
    body_delta json,
    is_deleted boolean not null default false,
    deleted_by uuid references profiles(id) on delete set null,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);
create index forum_posts_topic on forum_posts (topic_id, created_at);

-- Who moderates a forum besides those who teach its course.
create table forum_moderators (
    forum_id uuid not null references forums(id) on delete cascade,
    user_id uuid not null references profiles(id) on delete cascade,
    primary key (forum_id, user_id)
);

create table forum_notice_prefs (
    user_id uuid not null primary key references profiles(id) on delete cascade,
    notice_email text,
    email_opt_out boolean not null default false
);

-- The code that proves a new address for notices.
create table forum_notice_codes (
    user_id uuid not null primary key references profiles(id) on delete cascade,
    email text not null,
    code text not null,
    tries integer not null default 0,
    sent_at timestamp not null default (now())
);

-- A question is the first post of its topic. One that its author took back is there only for moderators. What those who
-- teach announce awaits nobody.
create view forum_questions as
    select t.id, c.forum_id, f.course_id, iif(c.is_general, null, c.id) category_id, iif(c.is_general, null, c.name) category,
        t.author_id, t.created_at, t.is_resolved, t.is_resolved or t.is_locked is_closed, p.id post_id, p.body, p.is_deleted,
        (select max(created_at) from forum_posts where topic_id = t.id) last_activity,
        exists (select 1 from forum_posts where topic_id = t.id and author_id <> t.author_id and not is_deleted) is_answered,
        not (t.is_resolved or t.is_locked or teaches_in_forum(t.author_id, f.id)
            or exists (select 1 from forum_posts where topic_id = t.id and author_id <> t.author_id and not is_deleted)) awaits_answer
    from forum_topics t join forum_categories c on c.id = t.category_id join forums f on f.id = c.forum_id
        join forum_posts p on p.id = (select id from forum_posts where topic_id = t.id order by created_at, rowid limit 1)
    where not (p.is_deleted and p.deleted_by is p.author_id) or moderates_forum(f.id);

create view forum_replies as
    select p.*, p.created_at || printf("%09d", p.rowid) written from forum_posts p where exists (select 1 from forum_posts
        where topic_id = p.topic_id and (created_at, rowid) < (p.created_at, p.rowid));

-- Who could moderate a forum: people who are in its institution, take its course or have written in it.
create view forum_candidates as
    select f.id forum_id, p.id user_id, case
        when p.id in (select user_id from organization_members where organization_id = f.organization_id and is_active and role <> 'student') then 'staff'
        when p.id in (select user_id from course_access where course_id = f.course_id) then 'student'
        when p.id in (select author_id from forum_posts where forum_of(topic_id) = f.id) then 'participant' end kind
    from forums f, profiles p where kind is not null and not teaches_in_forum(p.id, f.id)
        and p.id not in (select user_id from forum_moderators where forum_id = f.id);

create trigger forum_posts_closed before insert on forum_posts
when me() is not null and (select is_locked or is_resolved from forum_topics where id = new.topic_id) begin
    select refuse('question_closed');
end;

create trigger forums_edited after update on forums begin
    select broadcast('forum:' || new.id, 'changed');
end;
create trigger forum_categories_added after insert on forum_categories begin
    select broadcast('forum:' || new.forum_id, 'changed');
end;
create trigger forum_categories_edited after update on forum_categories begin
    select broadcast('forum:' || new.forum_id, 'changed');
end;
create trigger forum_topics_edited after update on forum_topics begin
    select broadcast('forum:' || forum_of(new.id), 'changed');
end;
create trigger forum_posts_added after insert on forum_posts begin
    select broadcast('forum:' || forum_of(new.topic_id), 'changed');
end;
create trigger forum_posts_edited after update on forum_posts begin
    select broadcast('forum:' || forum_of(new.topic_id), 'changed');
end;

insert into row_rules (table_name, action, condition) values
    ('forums', 'read', 'sees_forum(id)'),
    ('forum_categories', 'read', 'sees_forum(forum_id)'),
    ('forum_topics', 'read', 'sees_forum(forum_of(id))'),
    ('forum_posts', 'read', 'reads_post(id)'),
    ('forum_posts', 'insert', 'author_id = me() and not is_deleted and body_delta is null and posts_in_forum(forum_of(topic_id))');
