-- returns nothing
select refuse(code) from (select refused_operator() code) where code is not null;
select refuse('organization_not_found') where not exists (select 1 from organizations where id = :p_organization_id);
select refuse('reason_too_short') where :p_disabled and length(trim(coalesce(:p_reason, ''))) < 10;
update organizations set store_disabled_by_master = :p_disabled, store_disabled_reason = iif(:p_disabled, trim(:p_reason), null) where id = :p_organization_id;
insert into recorded_actions (action, organization_id, subject_id, reason)
    values (iif(:p_disabled, 'store_disabled', 'store_enabled'), :p_organization_id, :p_organization_id, trim(:p_reason))
