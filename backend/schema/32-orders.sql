create table payment_destinations (
    id uuid not null primary key default (new_id()),
    organization_id uuid not null references organizations(id) on delete cascade,
    type text not null check (type in ('bank_local', 'bank_intl', 'wallet')),
    country_code text not null check (country_code in ('AR', 'BR', 'US', 'ES', 'INTL')),
    currency text not null check (currency in ('ARS', 'USD', 'EUR', 'BRL', 'GBP')),
    account_holder text not null,
    holder_tax_id text,
    details json not null default '{}',
    notes text,
    is_primary boolean not null default false,
    is_active boolean not null default true,
    sort_order integer,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now()),
    unique (organization_id, type, currency, account_holder, details)
);

create trigger payment_destinations_primary after update of is_primary on payment_destinations when new.is_primary begin
    update payment_destinations set is_primary = false
        where organization_id = new.organization_id and id <> new.id and is_primary;
end;
create trigger payment_destinations_new_primary after insert on payment_destinations when new.is_primary begin
    update payment_destinations set is_primary = false
        where organization_id = new.organization_id and id <> new.id and is_primary;
end;

create table payment_gateways (
    id uuid not null primary key default (new_id()),
    organization_id uuid not null references organizations(id) on delete cascade,
    type text not null,
    display_name text,
    external_account_id text,
    currency text,
    is_active boolean not null default true,
    is_test_mode boolean not null default false,
    connected_at timestamp not null default (now()),
    unique (organization_id, type)
);

create table orders (
    id uuid not null primary key default (new_id()),
    user_id uuid not null references profiles(id) on delete cascade,
    organization_id uuid not null references organizations(id) on delete cascade,
    course_id uuid references courses(id) on delete set null,
    program_id uuid references programs(id) on delete set null,
    bundle_id uuid references bundles(id) on delete set null,
    extension_id uuid, -- it stays an extension when its option is gone
    -- What was bought: the plan may say something else by the time it is paid.
    pricing_plan_id uuid references pricing_plans(id) on delete set null,
    access_value integer,
    access_unit text,
    amount real not null default 0 check (amount >= 0),
    currency text not null default 'USD',
    status text not null default 'pending'
        check (status in ('pending', 'payment_reported', 'paid', 'expired', 'cancelled', 'refunded')),
    payment_method text not null default 'bank_transfer'
        check (payment_method in ('bank_transfer', 'in_person', 'mercadopago', 'stripe', 'courtesy', 'manual')),
    payment_reference text,
    payment_destination_id uuid references payment_destinations(id),
    gateway_status text,
    gateway_issue text,
    confirmed_at timestamp,
    expires_at timestamp,
    hidden_by_owner_at timestamp,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);
create index orders_organization on orders (organization_id, created_at);
create index orders_user on orders (user_id, organization_id);
create unique index orders_open_course on orders (user_id, course_id) where status in ('pending', 'payment_reported');
create unique index orders_open_program on orders (user_id, program_id) where status in ('pending', 'payment_reported');
create unique index orders_open_bundle on orders (user_id, bundle_id) where status in ('pending', 'payment_reported');

-- Whoever has ordered something still sees it, though it isn't on sale any more.
create view my_open_orders as select coalesce(course_id, program_id, bundle_id) product_id from orders
    where user_id = me() and status in ('pending', 'payment_reported');

create trigger orders_count before insert on orders
when (new.course_id is not null) + (new.program_id is not null) + (new.bundle_id is not null) <> 1 begin
    select refuse('exactly_one_product');
end;

create trigger orders_seller before insert on orders when new.user_id = me() begin
    select refuse('product_not_found') where not exists (
        select 1 from products where id = coalesce(new.course_id, new.program_id, new.bundle_id) and organization_id = new.organization_id);
    select refuse('extension_free') from pricing_plan_extensions where id = new.extension_id and price = 0;
    select refuse(code, iif(code = 'not_released', 'Todavía no está a la venta: se habilita en su fecha de acceso.', null))
        from (select refused_purchase(me(), coalesce(new.course_id, new.program_id, new.bundle_id), new.extension_id) code) where code is not null;
end;

-- What a product or its extension is sold for now.
create view terms_of_sale as
    select s.id product_id, null extension_id, p.id plan_id, p.access_value, p.access_unit, coalesce(r.presale_price, p.price) price, p.currency
    from products s join pricing_plans p on p.id = s.pricing_plan_id
        left join pending_releases r on (r.product_type, r.product_id) = (s.kind, s.id) and r.presale_enabled
    union all
    select s.id, x.id, p.id, x.access_value, x.access_unit, x.price, p.currency
    from products s, pricing_plan_extensions x join pricing_plans p on p.id = x.plan_id;

create trigger orders_terms after insert on orders begin
    update orders set (pricing_plan_id, access_value, access_unit) = (select plan_id, access_value, access_unit from terms_of_sale
            where product_id = coalesce(new.course_id, new.program_id, new.bundle_id) and extension_id is new.extension_id)
        where id = new.id;
end;

-- The buyer's client proposes the price; the plan decides it.
create trigger orders_price after insert on orders when new.user_id = me() begin
    update orders set expires_at = now('+7 days'), (amount, currency) = (select price, currency from terms_of_sale
            where product_id = coalesce(new.course_id, new.program_id, new.bundle_id) and extension_id is new.extension_id)
        where id = new.id;
end;

create table withdrawal_requests (
    id uuid not null primary key default (new_id()),
    code text not null unique,
    order_id uuid not null references orders(id) on delete cascade,
    organization_id uuid not null references organizations(id) on delete cascade,
    user_id uuid not null references profiles(id) on delete cascade,
    user_email text,
    channel text not null default 'app' check (channel in ('app', 'web')),
    reason text,
    status text not null default 'received' check (status in ('received', 'accepted', 'rejected')),
    access_revoked boolean not null default false,
    resolution_note text,
    requested_at timestamp not null default (now()),
    resolved_at timestamp
);

insert into row_rules (table_name, action, condition) values
    ('payment_destinations', 'read', 'is_staff(organization_id) or (me() is not null and is_active)'),
    ('payment_destinations', 'insert', 'is_staff(organization_id)'),
    ('payment_destinations', 'update', 'is_staff(organization_id)'),
    ('payment_destinations', 'delete', 'is_staff(organization_id)'),
    ('payment_gateways', 'read', 'is_staff(organization_id)'),
    ('orders', 'read', 'user_id = me() or is_staff(organization_id) or is_operator()'),
    ('orders', 'insert', 'user_id = me() and status = ''pending'' and confirmed_at is null and gateway_status is null
        and payment_method in (''bank_transfer'', ''in_person'', ''mercadopago'', ''stripe'')'),
    ('withdrawal_requests', 'read', 'user_id = me() or is_staff(organization_id) or is_operator()');
