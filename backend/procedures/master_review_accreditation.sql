-- returns nothing
select refuse(code) from (select refused_operator() code) where code is not null;
select refuse('not_found') where not exists (select 1 from organization_accreditations where id = :p_id);
select refuse('invalid_status') where coalesce(:p_status, '') not in ('pending', 'verified', 'rejected');
update organization_accreditations set review_status = :p_status, review_note = nullif(trim(:p_note), '') where id = :p_id;
insert into recorded_actions (action, organization_id, subject_id, reason)
    select 'accreditation_' || :p_status, organization_id, id, review_note from organization_accreditations where id = :p_id
