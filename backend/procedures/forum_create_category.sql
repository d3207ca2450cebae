-- returns row
select refuse('not_authorized') where not coalesce(moderates_forum(:p_forum_id), false);
insert into forum_categories (forum_id, name) values (:p_forum_id, trim(:p_name)) returning id, name
