create table forums (
    id uuid not null primary key default (new_id()),
    course_id uuid unique references courses(id) on delete cascade,
    organization_id uuid references organizations(id) on delete cascade,
    title text,
    is_active boolean not null default true,
    created_at timestamp not null default (now())
);

-- Every question has a category; the general one, which each forum has, is not named to people.
create table forum_categories (
    id uuid not null primary key default (new_id()),
    forum_id uuid not null references forums(id) on delete cascade,
    name text not null check (length(name) <= 40),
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
    body text,
    body_delta json,
    is_deleted boolean not null default false,
    deleted_by uuid references profiles(id) on delete set null,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);
create index forum_posts_topic on forum_posts (topic_id, created_at);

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

create trigger forum_posts_closed before insert on forum_posts
when me() is not null and (select is_locked or is_resolved from forum_topics where id = new.topic_id) begin
    select refuse('question_closed');
end;

create trigger forum_posts_changed after insert on forum_posts begin
    select broadcast('forum:' || forum_id, 'changed') from forum_categories
        where id = (select category_id from forum_topics where id = new.topic_id);
end;
create trigger forum_posts_edited after update on forum_posts begin
    select broadcast('forum:' || forum_id, 'changed') from forum_categories
        where id = (select category_id from forum_topics where id = new.topic_id);
end;
create trigger forum_topics_edited after update on forum_topics begin
    select broadcast('forum:' || forum_id, 'changed') from forum_categories where id = new.category_id;
end;
create trigger forum_topics_deleted after delete on forum_topics begin
    select broadcast('forum:' || forum_id, 'changed') from forum_categories where id = old.category_id;
end;

insert into row_rules (table_name, action, condition) values
    ('forums', 'read', 'edits_course(course_id) or takes_course(course_id) or is_staff(organization_id)'),
    ('forum_categories', 'read', 'sees_forum(forum_id)'),
    ('forum_topics', 'read', 'sees_forum((select forum_id from forum_categories where id = category_id))'),
    ('forum_posts', 'read', 'not is_deleted and sees_forum((select c.forum_id from forum_topics t join forum_categories c on c.id = t.category_id where t.id = topic_id))'),
    ('forum_posts', 'insert', 'author_id = me() and not is_deleted
        and sees_forum((select c.forum_id from forum_topics t join forum_categories c on c.id = t.category_id where t.id = topic_id))');
