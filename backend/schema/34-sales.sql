-- A product that opens later, and what it costs until then.
create table product_releases (
    product_type text not null check (product_type in ('course', 'program', 'bundle')),
    product_id uuid not null,
    access_from timestamp not null,
    presale_enabled boolean not null default false,
    presale_price real check (presale_price >= 0),
    show_price boolean not null default true,
    primary key (product_type, product_id)
);

create table release_watches (
    user_id uuid not null references profiles(id) on delete cascade,
    product_type text not null,
    product_id uuid not null,
    primary key (user_id, product_type, product_id)
);

create view pending_releases as select * from product_releases where access_from > now();

-- What an institution wants to know of its buyers, as its security settings say it.
create table organization_data_requests (
    organization_id uuid not null primary key references organizations(id) on delete cascade,
    wanted json not null default '{}'
);

create table access_extension_requests (
    id uuid not null primary key default (new_id()),
    user_id uuid not null references profiles(id) on delete cascade,
    product_type text not null,
    product_id uuid not null,
    -- The option as it was when it was asked for: the plan may have lost or changed it since.
    extension_id uuid not null,
    access_value integer not null,
    access_unit text not null,
    price real not null,
    status text not null default 'pending' check (status in ('pending', 'approved', 'rejected')),
    ends_at_before timestamp,
    ends_at_after timestamp,
    decision_note text,
    created_at timestamp not null default (now()),
    decided_at timestamp
);
create unique index access_extension_requests_open on access_extension_requests (user_id, product_type, product_id) where status = 'pending';

-- The newest access to a product, also one that has ended, with what its plan says of longer ones.
create view extendable_access as
    select e.id, e.kind, e.user_id, e.product_id, e.organization_id, e.ends_at, p.id plan_id, p.currency,
        p.extension_free_mode free_mode, p.extension_free_limit free_limit,
        timestamp(e.ends_at, '-' || p.extension_days_before || ' days') opens_at,
        timestamp(e.ends_at, '+' || p.extension_days_after || ' days') closes_at,
        p.extension_enabled and exists (select 1 from pricing_plan_extensions where plan_id = p.id) is_offered,
        (select count(*) from access_extension_requests r
            where r.user_id = e.user_id and r.product_id = e.product_id and r.status = 'approved' and r.price = 0) free_used
    from enrollments e join pricing_plans p on p.id = e.pricing_plan_id
    where e.status in ('approved', 'expired') and e.ends_at is not null
        and not exists (select 1 from enrollments later where later.user_id = e.user_id and later.product_id = e.product_id
            and later.status in ('approved', 'expired') and later.id <> e.id
            and (later.ends_at is null or (later.ends_at, later.id) > (e.ends_at, e.id)));

-- Access begins when it is paid, or with the product's own date, and lasts as long as was bought: its plan may be gone by then.
create trigger orders_paid after update of status on orders
when new.status = 'paid' and old.status in ('pending', 'payment_reported') and new.extension_id is null begin
    insert into given_access select kind, new.user_id, id, new.organization_id, new.pricing_plan_id, starts_at,
            access_end(starts_at, new.access_value, new.access_unit)
        from (select s.kind, s.id, coalesce(r.access_from, now()) starts_at
            from products s left join pending_releases r on (r.product_type, r.product_id) = (s.kind, s.id))
        where id = coalesce(new.course_id, new.program_id, new.bundle_id);
end;

-- Written to, never read: an enrolment of each kind has its own table.
create view given_access as
    select kind, user_id, product_id, organization_id, pricing_plan_id, starts_at, ends_at from enrollments where false;
create trigger given_access_added instead of insert on given_access begin
    insert into course_enrollments (user_id, course_id, organization_id, pricing_plan_id, status, starts_at, ends_at, approved_at, approved_by)
        select new.user_id, new.product_id, new.organization_id, new.pricing_plan_id, 'approved', new.starts_at, new.ends_at, now(), me() where new.kind = 'course';
    insert into program_enrollments (user_id, program_id, organization_id, pricing_plan_id, status, starts_at, ends_at, approved_at, approved_by)
        select new.user_id, new.product_id, new.organization_id, new.pricing_plan_id, 'approved', new.starts_at, new.ends_at, now(), me() where new.kind = 'program';
    insert into bundle_enrollments (user_id, bundle_id, organization_id, pricing_plan_id, status, starts_at, ends_at, approved_at, approved_by)
        select new.user_id, new.product_id, new.organization_id, new.pricing_plan_id, 'approved', new.starts_at, new.ends_at, now(), me() where new.kind = 'bundle';
end;

create view sold_access as
    select s.kind, s.id product_id, s.organization_id, p.id plan_id, p.access_value, p.access_unit, coalesce(r.access_from, now()) starts_at
    from products s join pricing_plans p on p.id = s.pricing_plan_id
        left join pending_releases r on (r.product_type, r.product_id) = (s.kind, s.id);

create trigger orders_extension_paid after update of status on orders
when new.status = 'paid' and old.status in ('pending', 'payment_reported') and new.extension_id is not null begin
    insert into access_extension_requests (user_id, product_type, product_id, extension_id, access_value, access_unit, price, status, ends_at_before, decided_at)
        select user_id, kind, product_id, new.extension_id, new.access_value, new.access_unit, new.amount, 'approved', ends_at, now() from extendable_access
        where user_id = new.user_id and product_id = coalesce(new.course_id, new.program_id, new.bundle_id);
end;

-- However it was decided, an approved request moves the end of the access.
create trigger extension_approved after insert on access_extension_requests when new.status = 'approved' begin
    update access_extension_requests set ends_at_after = (select access_end(max(ends_at, now()), new.access_value, new.access_unit)
            from extendable_access where user_id = new.user_id and product_id = new.product_id)
        where id = new.id;
end;
create trigger extension_decided after update of status on access_extension_requests when new.status = 'approved' and old.status = 'pending' begin
    update access_extension_requests set ends_at_after = (select access_end(max(ends_at, now()), new.access_value, new.access_unit)
            from extendable_access where user_id = new.user_id and product_id = new.product_id)
        where id = new.id;
end;
create trigger extension_applied after update of ends_at_after on access_extension_requests when new.ends_at_after is not null begin
    update course_enrollments set (status, ends_at) = ('approved', new.ends_at_after)
        where id = (select id from extendable_access where user_id = new.user_id and product_id = new.product_id);
    update program_enrollments set (status, ends_at) = ('approved', new.ends_at_after)
        where id = (select id from extendable_access where user_id = new.user_id and product_id = new.product_id);
    update bundle_enrollments set (status, ends_at) = ('approved', new.ends_at_after)
        where id = (select id from extendable_access where user_id = new.user_id and product_id = new.product_id);
end;
