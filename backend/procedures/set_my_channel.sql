-- returns value
select refuse('not_found') where not exists (select 1 from instructor_profiles where user_id = me());
select refuse('El usuario lleva de 3 a 30 caracteres: letras minúsculas, números, punto o guion bajo.')
    where :p_handle <> '' and (length(:p_handle) not between 3 and 30 or :p_handle glob '*[^a-z0-9._]*');
select refuse('Ese usuario ya lo tiene otra persona.') where exists (select 1 from instructor_profiles where handle = :p_handle and user_id <> me());
select refuse('Los vínculos tienen que empezar con https://.') where exists (select 1 from json_each(:p_social) where value not like 'https://%');
update instructor_profiles set handle = nullif(:p_handle, ''), social_links = coalesce(:p_social, '{}'), updated_at = now() where user_id = me();
select instructor_profile(me())
