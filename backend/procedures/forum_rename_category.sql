-- returns nothing
select refuse('not_found') where not exists (select 1 from forum_categories where id = :p_category_id and not is_general);
select refuse('not_authorized') from forum_categories where id = :p_category_id and not moderates_forum(forum_id);
update forum_categories set name = trim(:p_name) where id = :p_category_id
