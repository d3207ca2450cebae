-- returns value
select refuse('not_authorized') where not coalesce(edits_product('bundle', :p_bundle), false);
update bundles set presentation = json(:p_data) where id = :p_bundle;
select presentation from bundles where id = :p_bundle
