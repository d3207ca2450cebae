-- returns nothing
select refuse(edits_post(:p_post_id)) where edits_post(:p_post_id) is not null;
-- Pictures that were in the text and aren't any more go with it.
select json_group_array(f.id) left_out from org_storage_files f join forum_posts p on p.id = f.assignment_key
    where p.id = :p_post_id and :p_keep_images is not null and f.id not in (select value from json_each(:p_keep_images))
        and f.id in (select value ->> '$.insert.tvlo_image.file_id' from json_each(p.body_delta));
select delete_file(value) from json_each(:left_out);
delete from org_storage_files where id in (select value from json_each(:left_out));
-- The formatted text comes after this one.
update forum_posts set body = trim(:p_body), body_delta = null where id = :p_post_id
