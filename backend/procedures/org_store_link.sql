-- returns value
select refuse('not_authorized') where not coalesce(edits_product(:p_type, :p_id), false);
update courses set invite_token = new_id() where :p_type = 'course' and id = :p_id and is_published and invite_token is null;
update programs set invite_token = new_id() where :p_type = 'program' and id = :p_id and is_published and invite_token is null;
select share_reference from products where (kind, id) = (:p_type, :p_id) and is_published
