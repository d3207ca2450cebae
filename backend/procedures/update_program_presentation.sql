-- returns value
select refuse('not_authorized') where not coalesce(edits_product('program', :p_program), false);
update programs set presentation = json(:p_data) where id = :p_program;
select presentation from programs where id = :p_program
