-- Why a product (id) opens to somebody (user) no more, whatever they pay for it; null when it does.
select case
    when p.organization_id is null or not p.is_open then 'product_not_found'
    when s.state in ('closed', 'archived', 'suspended') then 'org_suspended'
    when exists (select 1 from student_restrictions where (organization_id, user_id) = (p.organization_id, ?1)) then 'access_blocked' end
from (select 1) left join products p on p.id = ?2 left join organization_standing s using (organization_id)
