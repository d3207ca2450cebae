create table notifications (
    id uuid not null primary key default (new_id()),
    user_id uuid not null references profiles(id) on delete cascade,
    type text not null,
    title text,
    body text,
    payload json,
    read_at timestamp,
    expires_at timestamp,
    created_at timestamp not null default (now())
);
create index notifications_user on notifications (user_id, created_at);

insert into row_rules (table_name, action, condition) values
    ('notifications', 'read', 'user_id = me()'),
    ('notifications', 'update', 'user_id = me()'),
    ('notifications', 'delete', 'user_id = me()');
