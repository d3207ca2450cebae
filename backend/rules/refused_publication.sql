-- Why a product (id) may not be published, or also shown in the store (whether), as it now is; null when all is well.
select case
    when not is_published then 'not_published'
    when kind = 'course' and (select approval_status <> 'approved' from courses where id = ?1) then 'not_approved'
    when refused_sale(?1) is not null then refused_sale(?1)
    when ?2 and not exists (select 1 from organizations where id = organization_id and store_terms_accepted_at is not null
        and store_terms_version = (select version from store_terms where is_active order by created_at desc limit 1)) then 'store_terms_required' end
from products where id = ?1
