-- returns row
select refuse('unauthorized', 'Iniciá sesión de nuevo.', 401) where me() is null;
select case when :body ->> 'program_id' is not null then 'program' when :body ->> 'bundle_id' is not null then 'bundle' else 'course' end as target,
    coalesce(:body ->> 'program_id', :body ->> 'bundle_id', :body ->> 'course_id') as product;
select refuse('forbidden', 'No tenés permisos para cambiar estas imágenes.', 403) where not coalesce(edits_product(:target, :product), false);
select case :body ->> 'kind' when 'card' then 'thumbnail_url' when 'poster' then 'poster_url' when 'icon' then 'icon_url'
    when 'logo' then 'title_logo_url' when 'card_video' then 'banner_video_url' when 'chapter' then ''
    when 'program_course' then iif(:target = 'program', 'card_image_url', null) end as place;
select refuse('invalid_kind', 'No se pudo guardar la imagen.') where :place is null;
select refuse('file_too_large', iif(:place = 'banner_video_url', 'El video pesa más de 30 MB.', 'La imagen pesa más de 3 MB.'), 413)
    where :body ->> '$.file.size_bytes' > iif(:place = 'banner_video_url', 30, 3) * 1024 * 1024;

-- One of the instructor's own files can be used instead of a new one.
select coalesce(:body ->> '$.file.id', (select s.id from org_storage_files s where s.id = :body ->> 'resource_file_id' and s.instructor_id = me() and s.status = 'ready')) as file;
select refuse('invalid_image', 'Elegí una imagen PNG, JPG o WEBP.') where :body ->> 'remove' is null and :file is null;
select refuse('invalid_image', 'Elegí una imagen PNG, JPG o WEBP.') where :body ->> '$.file.id' is not null and :place <> 'banner_video_url'
    and coalesce(:body ->> '$.file.content_type', '') not in ('image/png', 'image/jpeg', 'image/webp');
select refuse('invalid_video', 'Elegí un video MP4.') where :body ->> '$.file.id' is not null and :place = 'banner_video_url'
    and coalesce(:body ->> '$.file.content_type', '') <> 'video/mp4';
select iif(:body ->> 'remove' is null, file_url(:file), null) as url;

update courses set thumbnail_url = iif(:place = 'thumbnail_url', :url, thumbnail_url), poster_url = iif(:place = 'poster_url', :url, poster_url),
    icon_url = iif(:place = 'icon_url', :url, icon_url), title_logo_url = iif(:place = 'title_logo_url', :url, title_logo_url),
    banner_video_url = iif(:place = 'banner_video_url', :url, banner_video_url) where :target = 'course' and id = :product and :place <> '';
update programs set thumbnail_url = iif(:place = 'thumbnail_url', :url, thumbnail_url), poster_url = iif(:place = 'poster_url', :url, poster_url),
    icon_url = iif(:place = 'icon_url', :url, icon_url), title_logo_url = iif(:place = 'title_logo_url', :url, title_logo_url),
    banner_video_url = iif(:place = 'banner_video_url', :url, banner_video_url) where :target = 'program' and id = :product and :place <> '';
update bundles set thumbnail_url = iif(:place = 'thumbnail_url', :url, thumbnail_url), poster_url = iif(:place = 'poster_url', :url, poster_url),
    icon_url = iif(:place = 'icon_url', :url, icon_url), title_logo_url = iif(:place = 'title_logo_url', :url, title_logo_url),
    banner_video_url = iif(:place = 'banner_video_url', :url, banner_video_url) where :target = 'bundle' and id = :product and :place <> '';
update program_courses set card_image_url = :url where :place = 'card_image_url' and (program_id, course_id) = (:product, :body ->> 'course_id');
select :url url
