-- returns value
select case when me() is null then 'not_authorized'
    when not exists (select 1 from products where (kind, id) = (:p_type, :p_id)) then 'not_found'
    when not exists (select 1 from pending_releases where (product_type, product_id) = (:p_type, :p_id)) then 'not_pending'
    when :p_on and (select count(*) from release_watches where user_id = me()) >= 100 then 'too_many' end refused;
insert or ignore into release_watches (user_id, product_type, product_id) select me(), :p_type, :p_id where :refused is null and :p_on;
delete from release_watches where :refused is null and not :p_on and (user_id, product_type, product_id) = (me(), :p_type, :p_id);
select json_object('ok', bool(:refused is null), 'code', :refused, 'watching', bool(:p_on))
