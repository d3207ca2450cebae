-- returns nothing
select refuse('not_authenticated') where me() is null;
select refuse('invitation_not_found') where :p_contact_id not in (select id from my_open_contact_invitations);
update contacts set status = 'expirado', invite_token = null, invite_expires_at = now() where id = :p_contact_id;
