-- returns nothing
select refuse('invitation_not_found') where not exists (select 1 from my_membership_invitations where id = :p_request_id);
insert into organization_members (organization_id, user_id, role)
    select organization_id, me(), role from my_membership_invitations where id = :p_request_id
    on conflict (organization_id, user_id, role) do update set is_active = true;
update organization_membership_requests set status = 'approved', resolved_at = now(), resolved_by = me() where id = :p_request_id;
