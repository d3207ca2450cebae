-- returns value
select refuse('not_found') where not exists (select 1 from instructor_profiles where user_id = me());
select refuse('too_many_badges', 'Podés mostrar hasta 10 badges.') where json_array_length(:p_badges) > 10;
update instructor_profiles set degree_title = nullif(trim(:p_degree_title), ''), instructor_title = nullif(trim(:p_instructor_title), ''),
    instructor_license = nullif(trim(:p_instructor_license), ''), experience = nullif(trim(:p_experience), ''),
    badges = coalesce(:p_badges, '[]'), updated_at = now()
    where user_id = me();
select instructor_profile(me())
