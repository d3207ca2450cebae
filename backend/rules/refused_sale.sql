-- Why a product (id) can't be published or sold as it is; null when all is well.
select case
    when s.state in ('closed', 'archived', 'suspended') then 'org_suspended'
    when not s.is_selling then 'org_cannot_sell'
    when p.id is null or p.organization_id <> t.organization_id then 'pricing_plan_required'
    when p.access_unit = 'lifetime' then 'lifetime_not_allowed'
    when s.is_monthly and lasts_too_long(t.id) then 'requires_annual_plan' end
from products t join organization_standing s using (organization_id) left join pricing_plans p on p.id = t.pricing_plan_id
where t.id = ?1
