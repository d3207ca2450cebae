select create_account('00000000-0000-4000-8000-00000000000a', 'ana@library.test', 'secreta1');
select create_account('00000000-0000-4000-8000-00000000000b', 'beto@library.test', 'secreta1');

create table shelves (
    id uuid primary key,
    name text not null unique,
    owner_id uuid not null references auth_users(id),
    keeper_id uuid references auth_users(id)
);
create table books (
    id integer primary key,
    shelf_id uuid references shelves(id) on delete cascade,
    title text not null unique,
    pages integer,
    lent boolean not null default false,
    notes json,
    due_at timestamp
);
create table covers (book_id integer primary key references books(id) on delete cascade, colour text);
create table secrets (id integer primary key);

insert into row_rules values
    ('shelves', 'read', 'owner_id = me()'),
    ('shelves', 'insert', 'owner_id = me()'),
    ('shelves', 'update', 'owner_id = me()'),
    ('shelves', 'delete', 'owner_id = me()'),
    ('books', 'read', 'shelf_id is null'),
    ('books', 'read', 'exists (select 1 from shelves where shelves.id = books.shelf_id and owner_id = me())'),
    ('books', 'insert', 'exists (select 1 from shelves where shelves.id = books.shelf_id and owner_id = me())'),
    ('books', 'update', 'exists (select 1 from shelves where shelves.id = books.shelf_id and owner_id = me())'),
    ('books', 'delete', 'exists (select 1 from shelves where shelves.id = books.shelf_id and owner_id = me())'),
    ('covers', 'read', 'true');

insert into shelves (id, name, owner_id) values
    ('10000000-0000-4000-8000-000000000001', 'Ríos', '00000000-0000-4000-8000-00000000000a'),
    ('10000000-0000-4000-8000-000000000002', 'Montes', '00000000-0000-4000-8000-00000000000b');
insert into books (id, shelf_id, title, pages, lent, notes, due_at) values
    (1, '10000000-0000-4000-8000-000000000001', 'Delta', 120, true, '{"tags":["agua","isla"],"by":{"name":"Ana"}}', timestamp('2026-03-01 10:00')),
    (2, '10000000-0000-4000-8000-000000000001', 'Árbol, "alto"', null, false, null, null),
    (3, '10000000-0000-4000-8000-000000000002', 'Cumbre', 300, false, null, null),
    (4, null, 'Mapa 100%', 12, false, null, null);
insert into covers values (1, 'azul'), (3, 'gris');
