-- returns row
select refuse('unauthorized', 'Iniciá sesión de nuevo.', 401) where me() is null;
select refuse('invalid_kind', 'No se pudo guardar la imagen.') where coalesce(:body ->> 'kind', '') not in ('avatar', 'badge');
select refuse('invalid_image', 'Elegí una imagen PNG, JPG o WEBP.') where :body ->> 'remove' is null
    and coalesce(:body ->> '$.file.content_type', '') not in ('image/png', 'image/jpeg', 'image/webp');
select refuse('file_too_large', 'La imagen pesa más de 5 MB. Elegí una más liviana.', 413) where :body ->> '$.file.size_bytes' > 5 * 1024 * 1024;

select delete_file(file_id) from profile_images where user_id = me() and kind = :body ->> 'kind'
    and (kind = 'avatar' or (:body ->> 'remove' is not null and file_url(file_id) = :body ->> 'url'));
insert into profile_images (file_id, user_id, kind)
    select :body ->> '$.file.id', me(), :body ->> 'kind' where :body ->> 'remove' is null;
update profiles set avatar_url = file_url(:body ->> '$.file.id') where id = me() and :body ->> 'kind' = 'avatar';
select file_url(:body ->> '$.file.id') url
