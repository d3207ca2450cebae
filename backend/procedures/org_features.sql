-- returns value
select refuse('not_authorized') where not (is_operator() or :p_org in (select organization_id from my_memberships));
select coalesce((select features from tvlo_plans where code = o.plan_code), '[]') from organizations o where id = :p_org
