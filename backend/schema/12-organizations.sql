create table organizations (
    id uuid not null primary key default (new_id()),
    public_id text unique,
    name text not null check (trim(name) <> ''),
    slug text unique,
    description text,
    website text,
    website_url text,
    email text,
    phone text,
    address text,
    logo_url text,
    logo_light_url text,
    logo_dark_url text,
    plan text,
    plan_code text references tvlo_plans(code),
    plan_tier text,
    is_active boolean not null default true,
    accepts_in_person_payment boolean not null default false,
    allow_synced_folders boolean not null default true,
    certificate_template_url text,
    store_terms_accepted_at timestamp,
    store_terms_version text,
    store_disabled_by_master boolean not null default false,
    store_disabled_reason text,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);

create table organization_legal_data (
    organization_id uuid not null primary key references organizations(id) on delete cascade,
    legal_name text,
    tax_id text,
    country text,
    responsible_name text,
    responsible_id text
);

create table organization_members (
    id uuid not null primary key default (new_id()),
    organization_id uuid not null references organizations(id) on delete cascade,
    user_id uuid not null references profiles(id) on delete cascade,
    role text not null check (role in ('student', 'instructor', 'coordinator', 'org_admin', 'guest')),
    is_active boolean not null default true,
    is_role_active boolean not null default true,
    joined_at timestamp not null default (now()),
    unique (organization_id, user_id, role)
);
create index organization_members_user on organization_members (user_id);
create index organization_members_active on organization_members (user_id) where is_active;
create index organization_members_role on organization_members (role, user_id) where is_active;

create table organization_membership_requests (
    id uuid not null primary key default (new_id()),
    organization_id uuid not null references organizations(id) on delete cascade,
    user_id uuid not null references profiles(id) on delete cascade,
    role text not null default 'instructor' check (role in ('instructor', 'coordinator', 'org_admin')),
    initiated_by text not null default 'instructor' check (initiated_by in ('instructor', 'institution')),
    status text not null default 'pending' check (status in ('pending', 'approved', 'rejected', 'cancelled')),
    message text,
    rejection_reason text,
    requested_at timestamp not null default (now()),
    resolved_at timestamp,
    resolved_by uuid references profiles(id)
);
create index organization_membership_requests_user on organization_membership_requests (user_id);
create unique index organization_membership_requests_pending
    on organization_membership_requests (organization_id, user_id, role) where status = 'pending';

create table contacts (
    id uuid not null primary key default (new_id()),
    organization_id uuid not null references organizations(id) on delete cascade,
    email text,
    first_name text,
    last_name text,
    phone text,
    whatsapp_phone text,
    identification_type text,
    identification_number text,
    address text,
    city text,
    province text,
    postal_code text,
    status text,
    registered_user_id uuid references profiles(id) on delete set null,
    registered_at timestamp,
    invite_token uuid unique,
    invited_at timestamp,
    invite_expires_at timestamp,
    created_at timestamp not null default (now()),
    updated_at timestamp not null default (now())
);
create unique index contacts_email on contacts (organization_id, lower(email));
create index contacts_registered on contacts (registered_user_id);

create table organization_accreditations (
    id uuid not null primary key default (new_id()),
    organization_id uuid not null references organizations(id) on delete cascade,
    company text,
    kind text,
    code text,
    logo_light_url text,
    logo_dark_url text,
    verify_url text,
    review_status text not null default 'pending' check (review_status in ('pending', 'verified', 'rejected')),
    review_note text,
    sort_order integer
);

create view my_memberships as
    select organization_id, role from organization_members where user_id = me() and is_active;

create trigger organizations_rights before update of
    plan, plan_code, plan_tier, is_active, store_disabled_by_master, store_disabled_reason, public_id on organizations
when me() is not null and not is_operator() and (
    (new.is_active, new.store_disabled_by_master, new.store_disabled_reason, new.public_id)
      is not (old.is_active, old.store_disabled_by_master, old.store_disabled_reason, old.public_id)
    -- A plan that was paid for may be put in force by its buyer's own call.
    or ((new.plan, new.plan_code, new.plan_tier) is not (old.plan, old.plan_code, old.plan_tier)
        and not exists (select 1 from organization_billing where organization_id = new.id and status in ('active', 'trialing')
            and subscription_plan = new.plan_code and new.plan_code is not old.plan_code)))
begin
    select refuse('42501', 'not_authorized', 403);
end;

create trigger organization_accreditations_reviewed before update of review_status on organization_accreditations
when me() is not null and not is_operator() and new.review_status = 'verified' and old.review_status <> 'verified'
begin
    select refuse('42501', 'not_authorized', 403);
end;

create trigger organization_members_rights before update on organization_members
when me() is not null and (
    (new.organization_id, new.user_id, new.role) is not (old.organization_id, old.user_id, old.role)
    or (new.is_active and not old.is_active and new.user_id = me() and not is_operator()
        and not exists (select 1 from my_membership_invitations i where (i.organization_id, i.role) = (new.organization_id, new.role))))
begin
    select refuse('42501', 'not_authorized', 403);
end;

create trigger organization_members_limit before insert on organization_members
when me() is not null and new.is_active and new.role <> 'student' and not is_operator()
    and limit_reached(new.organization_id, 'max_' || replace(new.role, 'org_', '') || 's')
begin
    select refuse('PT402', json_object('message', 'plan_limit', 'details', 'max_' || replace(new.role, 'org_', '') || 's'));
end;

create trigger organization_members_return before update of is_active on organization_members
when me() is not null and new.is_active and not old.is_active and new.role <> 'student' and not is_operator()
    and limit_reached(new.organization_id, 'max_' || replace(new.role, 'org_', '') || 's')
begin
    select refuse('PT402', json_object('message', 'plan_limit', 'details', 'max_' || replace(new.role, 'org_', '') || 's'));
end;

-- An institution keeps an administrator, unless the operator decides otherwise; the operator's own always does.
create trigger organization_members_last before update of is_active on organization_members
when me() is not null and new.role = 'org_admin' and old.is_active and not new.is_active
    and not exists (select 1 from organization_members where organization_id = new.organization_id and role = 'org_admin' and is_active and id <> new.id)
    and (not is_operator() or (select plan_code = 'MW_OP' from organizations where id = new.organization_id))
begin
    select refuse('last_admin');
end;

-- Only the side that was asked can approve.
create trigger organization_membership_requests_rights before update on organization_membership_requests
when me() is not null and (
    (new.organization_id, new.user_id, new.role, new.initiated_by) is not (old.organization_id, old.user_id, old.role, old.initiated_by)
    or (new.status = 'approved' and old.status <> 'approved'
        and not (old.status = 'pending' and iif(old.initiated_by = 'institution', old.user_id = me(), is_staff(old.organization_id)))))
begin
    select refuse('42501', 'not_authorized', 403);
end;

create view my_membership_invitations as
    select id, organization_id, role from organization_membership_requests
    where user_id = me() and initiated_by = 'institution' and status = 'pending';

create view my_open_contact_invitations as
    select id, organization_id from contacts
    where status = 'invitado' and registered_user_id is null and (invite_expires_at is null or invite_expires_at > now())
        and lower(email) = (select lower(email) from auth_users where id = me() and email_confirmed_at is not null);

create view my_administered_organizations as
    select organization_id from my_memberships where role = 'org_admin';

insert into row_rules (table_name, action, condition) values
    ('organizations', 'read', 'me() is not null and is_active'),
    ('organizations', 'read', 'is_operator() or id in (select organization_id from my_memberships)'),
    ('organizations', 'read', 'id in (select organization_id from enrollments where user_id = me())'),
    ('organizations', 'update', 'is_staff(id) or is_operator()'),
    ('organization_members', 'read', 'user_id = me() or is_staff(organization_id) or is_operator()'),
    -- An insert is checked with the new row in place, so nobody's own row may speak for itself.
    ('organization_members', 'insert', 'is_operator() or (user_id <> me() and organization_id in (select organization_id from my_administered_organizations))'),
    ('organization_members', 'insert', 'is_staff(organization_id) and role in (''student'', ''instructor'')'),
    ('organization_members', 'insert', 'user_id = me() and (organization_id, role) in (select organization_id, role from my_membership_invitations)'),
    ('organization_members', 'update', 'is_operator() or user_id = me() or organization_id in (select organization_id from my_administered_organizations)'),
    ('organization_members', 'update', 'is_staff(organization_id) and role in (''student'', ''instructor'')'),
    ('organization_membership_requests', 'read', 'user_id = me() or is_staff(organization_id) or is_operator()'),
    ('organization_membership_requests', 'insert', 'user_id = me() and initiated_by = ''instructor'' and role = ''instructor'' and status = ''pending'''),
    ('organization_membership_requests', 'insert', 'is_staff(organization_id) and role = ''instructor'' and initiated_by = ''institution'' and status = ''pending'''),
    ('organization_membership_requests', 'insert', 'organization_id in (select organization_id from my_administered_organizations) and role = ''coordinator'' and initiated_by = ''institution'' and status = ''pending'''),
    ('organization_membership_requests', 'update', 'user_id = me() or is_staff(organization_id)'),
    ('contacts', 'read', 'is_staff(organization_id)'),
    ('contacts', 'insert', 'is_staff(organization_id)'),
    ('contacts', 'update', 'is_staff(organization_id)'),
    ('organization_accreditations', 'read', 'is_staff(organization_id) or is_operator() or (me() is not null and review_status = ''verified'')');
