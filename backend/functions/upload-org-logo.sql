-- returns row
select coalesce(nullif(:body ->> 'organization_id', ''), my_organization()) org, :body ->> 'variant' variant;
select refuse('No tenés permiso sobre esta institución.', null, 403) where refused_staff(:org) is not null;
select refuse('Tipo de imagen inválido.') where coalesce(:variant, '') not in ('light', 'dark', 'certificate_template', 'accreditation', 'accreditation_delete');
select refuse('Elegí una imagen PNG o JPG.') where :variant <> 'accreditation_delete'
    and coalesce(:body ->> '$.file.content_type', '') not in ('image/png', 'image/jpeg', 'image/webp');
select refuse('La imagen pesa más de 5 MB.', null, 413) where :body ->> '$.file.size_bytes' > 5 * 1024 * 1024;
-- What certificates were given with stays; what else was replaced goes.
select delete_file(file_id) from organization_images where organization_id = :org
    and ((variant = :variant and variant in ('light', 'dark')) or (:variant = 'accreditation_delete' and variant = 'accreditation' and url = :body ->> 'url'));
insert into organization_images (file_id, organization_id, variant, url)
    select :body ->> '$.file.id', :org, :variant, file_url(:body ->> '$.file.id') where :variant <> 'accreditation_delete';
select url from organization_images where file_id = :body ->> '$.file.id';
update organizations set logo_light_url = iif(:variant = 'light', :url, logo_light_url), logo_dark_url = iif(:variant = 'dark', :url, logo_dark_url)
    where id = :org and :variant in ('light', 'dark');
select iif(:variant = 'accreditation_delete', null, :url) url
