-- Why the caller may not change what an institution pays for to a plan (institution, plan, interval); null when all is well.
select case
    when not exists (select 1 from my_administered_organizations where organization_id = ?1) or not is_staff(?1) or lacks_second_factor() then 'forbidden'
    when (select managed_by_contract from organization_billing where organization_id = ?1) then 'managed_by_contract'
    when ?3 not in ('month', 'year') or not exists (select 1 from tvlo_plans where code = ?2 and is_active and is_public and not contact_sales
        and iif(?3 = 'year', annual_price, monthly_price) > 0) then 'plan_not_available'
    when ?3 = 'month' and json_array_length(long_products(?1)) > 0 then 'requires_annual_plan' end
