-- Until when an institution has paid, and what follows when it doesn't go on.
create view organization_payments as
    select *, timestamp(grace_ends_at, '+30 days') students_access_until, timestamp(grace_ends_at, '+90 days') archive_at,
        timestamp(grace_ends_at, '+270 days') decision_at
    from (select *, iif(status = 'unpaid', due_at, timestamp(due_at, '+7 days')) grace_ends_at
        from (select *, coalesce(timestamp(paid_through || 'T00:00:00+00:00', '+1 days'), current_period_end) paid_until, coalesce(status in ('active', 'trialing', 'past_due', 'unpaid'), false) is_live, case
                when status in ('active', 'trialing') or (managed_by_contract and paid_through is null) then null
                when status is null or managed_by_contract then timestamp(paid_through || 'T00:00:00+00:00', '+1 days')
                else current_period_end end due_at
            from organization_billing));

-- How an institution stands, and what it may then still do: its staff come in, its team opens courses, it sells, is in the store,
-- and its students learn. Whoever has to know asks here.
create view organization_standing as
    select id organization_id, state, is_monthly, state <> 'closed' is_entered, state not in ('closed', 'archived', 'suspended') is_working,
        state in ('open', 'overdue') is_selling,
        state in ('open', 'overdue') and store_terms_accepted_at is not null and not store_disabled_by_master is_in_store,
        state <> 'closed' and (state not in ('archived', 'suspended') or students_access_until > now()) is_teaching
    from (select o.id, o.store_terms_accepted_at, o.store_disabled_by_master, p.students_access_until, coalesce(p.interval = 'month', false) is_monthly, case
            when not o.is_active then 'closed'
            when p.archive_at <= now() then 'archived'
            when p.grace_ends_at <= now() then 'suspended'
            when o.plan_code is null or (p.status = 'canceled' and p.due_at <= now()) then 'without_plan'
            when p.due_at <= now() then 'overdue'
            else 'open' end state
        from organizations o left join organization_payments p on p.organization_id = o.id);

create view organizations_in_store as select organization_id from organization_standing where is_in_store;
create view organizations_selling as select organization_id from organization_standing where is_selling;

-- Who did what, to whom or what, and why.
create table recorded_actions (
    id uuid not null primary key default (new_id()),
    action text not null,
    organization_id uuid references organizations(id) on delete set null,
    subject_id uuid,
    reason text,
    details json,
    actor_id uuid default (me()) references profiles(id) on delete set null,
    created_at timestamp not null default (now())
);
create index recorded_actions_subject on recorded_actions (subject_id, created_at);

create trigger organization_members_recorded after update of is_active on organization_members
when me() is not null and new.user_id <> me() and new.is_active <> old.is_active begin
    insert into recorded_actions (action, organization_id, subject_id, details)
        values (iif(new.is_active, 'member_added', 'member_removed'), new.organization_id, new.user_id, json_object('role', new.role));
end;
create trigger organization_members_added after insert on organization_members when me() is not null and new.user_id <> me() begin
    insert into recorded_actions (action, organization_id, subject_id, details)
        values ('member_added', new.organization_id, new.user_id, json_object('role', new.role));
end;
create trigger organization_plans_recorded after update of plan_code on organizations when me() is not null and new.plan_code is not old.plan_code begin
    insert into recorded_actions (action, organization_id, details)
        values ('plan_changed', new.id, json_object('before', old.plan_code, 'plan', new.plan_code));
end;

-- A student whom an institution has blocked, or removed from its people.
create table student_restrictions (
    organization_id uuid not null references organizations(id) on delete cascade,
    user_id uuid not null references profiles(id) on delete cascade,
    kind text not null check (kind in ('blocked', 'removed')),
    reason text not null,
    created_by uuid default (me()) references profiles(id) on delete set null,
    created_at timestamp not null default (now()),
    primary key (organization_id, user_id)
);
create index student_restrictions_user on student_restrictions (user_id);

-- An account that the operator has suspended can do nothing anywhere.
create table suspended_accounts (
    user_id uuid not null primary key references auth_users(id) on delete cascade,
    since timestamp not null default (now())
);

create trigger accounts_suspended after insert on suspended_accounts begin
    update login_sessions set closed_at = now() where user_id = new.user_id and closed_at is null;
    update playback_sessions set closed_at = now() where user_id = new.user_id and closed_at is null;
end;
-- Until then an open program is told why its sign-in is refused.
create trigger accounts_reactivated after delete on suspended_accounts begin
    delete from auth_sessions where user_id = old.user_id;
end;
