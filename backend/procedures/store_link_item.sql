-- returns row
-- A store link (s) names a product that everybody can see, an invitation (i) one that may be sold by link only.
select p.id, p.kind, p.store_visible and o.is_in_store listed
from products p join organization_standing o using (organization_id)
where p.kind = :p_type and p.for_sale and o.is_selling and me() is not null
    and iif(:p_kind = 'i', p.share_reference = :p_ref, p.id = :p_ref and p.store_visible);
select refuse('link_not_found') where :id is null;
select :kind type, json(store_card(:kind, :id)) card, :p_kind share_kind, :p_ref share_ref, bool(:listed) in_store
