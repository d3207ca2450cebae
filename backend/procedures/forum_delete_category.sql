-- returns nothing
select refuse('not_found') where not exists (select 1 from forum_categories where id = :p_category_id and not is_general);
select refuse('not_authorized') from forum_categories where id = :p_category_id and not moderates_forum(forum_id);
update forum_topics set category_id = (select id from forum_categories where is_general
    and forum_id = (select forum_id from forum_categories where id = :p_category_id)) where category_id = :p_category_id;
delete from forum_categories where id = :p_category_id
